/** Every word with a capital, the rest in small letters; words are what blanks separate. */
export const toTitleCase = (text: string): string => text.split(' ').map(withCapital).join(' ')

/** As above, with a word after every other character too: "O'Brien Street". */
export const capitalizeEachWord = (text: string | undefined): string =>
  (text ?? '').toLowerCase().replace(/\b\w/g, (letter) => letter.toUpperCase())

/** Rewrites the words of a name but for those like "McKinnon", which somebody has written with care. */
export const rewriteName = (name: string, rewrite: (word: string) => string): string =>
  name
    .split(' ')
    .map((word) => mendCapitals(isInOneCase(word) ? rewrite(word) : word))
    .join(' ')

const isInOneCase = (word: string) => word === word.toLowerCase() || word === word.toUpperCase()

/** "O'Shea'S" becomes "O'Shea's", "Mckinnon" becomes "McKinnon", and "Ku-Ring-Gai" becomes "Ku-ring-gai". */
const mendCapitals = (name: string) =>
  name
    .replace(/(?<=['’;])S$/, 's')
    .replace(/\bMc[a-z]/g, (start) => `Mc${start.slice(2).toUpperCase()}`)
    .replace(/\bKu[- ]Ring[- ]Gai\b/g, 'Ku-ring-gai')

/** How the name of a place or street is shown. */
export const placeName = (name: string | null | undefined): string =>
  rewriteName(name ?? '', capitalizeEachWord)

export const capitalizeFirstLetter = (text: unknown): string | null =>
  typeof text === 'string' && text ? withCapital(text) : null

/** The words for a confidence code: "LOW_MEDIUM" is "Low to Medium", as is "LOW-MEDIUM". */
export const getConfidenceText = (code: unknown): string | null =>
  typeof code === 'string' && code
    ? code.split(/[_-]/).slice(0, 2).map(withCapital).join(' to ')
    : null

const withCapital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()
