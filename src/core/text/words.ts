import { CommonHelpers } from '#/urls'

export const slugify = (text: string) => CommonHelpers.slugify(text)

export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

/** "o'brien st-kilda" becomes "O'Brien St-Kilda". */
export const capitalizeEachWord = (text?: string | null) =>
  text ? text.toLowerCase().replace(/\b\w/g, (first) => first.toUpperCase()) : ''

export const formatStringToDashedLowercase = (text?: string | null) =>
  text ? text.toLowerCase().replace(/\s+/g, '-') : ''

export const addPlural = (count: number, word: string) => `${count} ${word}${count > 1 ? 's' : ''}`

/** "Houses, Units and Townhouses" */
export const getMultiplePropertyTypesWithComma = (names: readonly string[]) =>
  `${names.join('s, ')}s`.replace(/, ([^,]*)$/, ' and $1')

/** The file name of a picture's path. */
export const getImageSrc = (path: string) => path.slice(path.lastIndexOf('/') + 1)
