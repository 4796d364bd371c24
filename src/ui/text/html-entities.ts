/** Quotes and the hard blank become the plain characters that the rest of the texts use. */
const characters = new Map(
  Object.entries({
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    nbsp: ' ',
    ldquo: '"',
    rdquo: '"',
    lsquo: "'",
    rsquo: "'",
    cent: '¢',
    pound: '£',
    yen: '¥',
    euro: '€',
    dollar: '$',
    plus: '+',
    minus: '−',
    times: '×',
    divide: '÷',
    equals: '=',
    ne: '≠',
    le: '≤',
    ge: '≥',
    ndash: '–',
    mdash: '—',
    laquo: '«',
    raquo: '»',
    bull: '•',
    hellip: '…',
    copy: '©',
    reg: '®',
    trade: '™',
    para: '¶',
    sect: '§',
    deg: '°',
    dagger: '†',
    Dagger: '‡',
    permil: '‰',
    micro: 'µ',
    at: '@',
    num: '#',
    ast: '*',
    commat: '@',
    excl: '!',
    quest: '?',
    percnt: '%',
    Hat: '^',
    lowbar: '_',
    verbar: '|',
    bsol: '\\',
    lbrace: '{',
    rbrace: '}',
    lbrack: '[',
    rbrack: ']',
    lparen: '(',
    rparen: ')',
    Agrave: 'À',
    agrave: 'à',
    Aacute: 'Á',
    aacute: 'á',
    Egrave: 'È',
    egrave: 'è',
    Eacute: 'É',
    eacute: 'é',
    Igrave: 'Ì',
    igrave: 'ì',
    Iacute: 'Í',
    iacute: 'í',
    Ograve: 'Ò',
    ograve: 'ò',
    Oacute: 'Ó',
    oacute: 'ó',
    Ugrave: 'Ù',
    ugrave: 'ù',
    Uacute: 'Ú',
    uacute: 'ú',
  }),
)

const character = (reference: string, codePoint: number) =>
  codePoint <= 0x10ffff ? String.fromCodePoint(codePoint) : reference

/**
 * The back end escapes some texts twice: ampersands come first, so that what they reveal is decoded
 * as well.
 */
export function decodeHtmlEntities(value: unknown): string {
  const text = String(value ?? '')
  if (!text.includes('&')) return text
  return text
    .replaceAll('&amp;', '&')
    .replace(/&([A-Za-z]+);/g, (reference, name) => characters.get(name) ?? reference)
    .replace(/&#(\d+);/g, (reference, digits) => character(reference, Number(digits)))
    .replace(/&#[xX]([\dA-Fa-f]+);/g, (reference, digits) =>
      character(reference, Number.parseInt(digits, 16)),
    )
}
