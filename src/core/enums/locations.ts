/** The group of a chosen search location. A council is "lga" here and "lgaName" in `ELocationTypes`. */
export const ELocationGroupId = {
  STATE: 'state',
  CITY: 'city',
  SUBURB: 'suburb',
  LGA: 'lga',
  STREET: 'street',
  PROPERTY: 'property',
  PROJECT: 'project',
  SCHOOL: 'school',
} as const
export type ELocationGroupId = (typeof ELocationGroupId)[keyof typeof ELocationGroupId]

/** The type of a location in a search request or answer. */
export const ELocationTypes = {
  suburb: 'suburb',
  lgaName: 'lgaName',
  city: 'city',
  state: 'state',
  street: 'street',
} as const
export type ELocationTypes = (typeof ELocationTypes)[keyof typeof ELocationTypes]

export const EGroupIcon = {
  locationPin: 'LOCATION_PIN',
  property: 'PROPERTY',
  street: 'STREET',
  building: 'BUILDING',
  none: 'NONE',
  project: 'PROJECT',
  school: 'SCHOOL',
} as const
export type EGroupIcon = (typeof EGroupIcon)[keyof typeof EGroupIcon]

export const EGroupLabel = {
  suburb: 'Suburb',
  property: 'Property',
  street: 'Street',
  recentSearch: 'Recent Searches',
  project: 'Projects',
  lga: 'Local Council Area',
  state: 'State',
  city: 'City',
  school: 'School',
} as const
export type EGroupLabel = (typeof EGroupLabel)[keyof typeof EGroupLabel]

export const EStates = {
  act: 'act',
  nsw: 'nsw',
  nt: 'nt',
  qld: 'qld',
  sa: 'sa',
  tas: 'tas',
  vic: 'vic',
  wa: 'wa',
  ot: 'ot',
} as const
export type EStates = (typeof EStates)[keyof typeof EStates]
