/** Every word with a capital, the rest in small letters; words are what blanks separate. */
export const toTitleCase = (text: string): string => text.split(' ').map(withCapital).join(' ')

/** As above, with a word after every other character too: "O'Brien Street". */
export const capitalizeEachWord = (text: string | undefined): string =>
  (text ?? '').toLowerCase().replace(/\b\w/g, (letter) => letter.toUpperCase())

export const capitalizeFirstLetter = (text: unknown): string | null =>
  typeof text === 'string' && text ? withCapital(text) : null

/** The words for a confidence code: "LOW_MEDIUM" is "Low to Medium", as is "LOW-MEDIUM". */
export const getConfidenceText = (code: unknown): string | null =>
  typeof code === 'string' && code
    ? code.split(/[_-]/).slice(0, 2).map(withCapital).join(' to ')
    : null

const withCapital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()
