export const PHONE_NUMBER_CONFIG = {
  MIN_LENGTH: 8,
  MAX_LENGTH: 15,
  /** Fields have to take the blanks as well: a number that they cut short may still pass for one. */
  ROOM_FOR_BLANKS: 4,
} as const

/** Each is matched against a whole text, in time that grows with its length only. */
export const REGEX = {
  EMAIL: /^[a-zA-Z0-9]+(?:[._-][a-zA-Z0-9]+)*@(?:[a-zA-Z0-9-]+\.)+[a-zA-Z]{2,}$/,
  PHONE_NUMBER: /^\+?\d{8,15}$/,
  YEAR: /^[0-9]{4}$/,
} as const

export const MAX_LENGTH_FOR_SEARCH = 300
/** Streets that a list shows before it is expanded. */
export const MAX_STREET_LENGTH = 8

export const EducationTabs = [
  { name: 'Primary', value: 'primary' },
  { name: 'Secondary', value: 'secondary' },
  { name: 'TAFE', value: 'TAFE' },
  { name: 'University', value: 'university' },
] as const
