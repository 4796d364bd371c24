/** What a page's query tells of the campaign that led to it, as a query of its own. */
export function extractReferralQueryParams(query: string): string {
  const pairs = readForm(query)
  const names = [...pairs.keys()]
  if (names.find((name) => name.includes('gclid')) === 'gclid') {
    return writeForm([
      ['utm_campaign', 'google-ad'],
      ['utm_source', 'gclid'],
      ['utm_id', pairs.get('gclid') ?? ''],
    ])
  }
  return writeForm([...pairs].filter(([name]) => name.includes('utm_')))
}

export const getUtmString = (url: string) => extractReferralQueryParams(url.split('?')[1] ?? '')

// The phones' own reader of queries lacks some of its operations.
function readForm(query: string): Map<string, string> {
  const pieces = query.replace(/^\?/, '').split('&').filter(Boolean)
  return new Map(
    pieces.map((piece) => {
      const [name = '', ...value] = piece.split('=')
      return [decode(name), decode(value.join('='))]
    }),
  )
}

const writeForm = (pairs: [name: string, value: string][]) =>
  pairs.map((pair) => pair.map(encode).join('=')).join('&')

function decode(text: string): string {
  const spaced = text.replace(/\+/g, ' ')
  try {
    return decodeURIComponent(spaced)
  } catch {
    return spaced
  }
}

const encode = (text: string) =>
  encodeURIComponent(text)
    .replace(/%20/g, '+')
    .replace(/[!'()~]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)
