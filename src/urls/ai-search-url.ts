/*
 * Writes and reads the URL of a free-text search. The words are percent-encoded, put into Base64
 * and percent-encoded again for the query; reading undoes these steps in reverse. Missing or
 * unreadable parts give undefined.
 */
import { ESaleMethod } from './enums'
import { decodeUrlText, encodeUrlComponent } from './percent-encoding'
import { splitUrl } from './query-params'
import { UrlType } from './url-type'

export type AiSearchData = { queryString: string; saleMethod: string }

const baseUrl = '/ai-search/results'

/**
 * atob throws on text that is not Base64; a mangled link thus counts as one without words.
 */
function decodeBase64(text: string): string | undefined {
  try {
    return atob(text)
  } catch {
    return undefined
  }
}

function readFormValue(query: string, key: string): string | undefined {
  const pair = query.split('&').find((piece) => piece.startsWith(`${key}=`))
  // Plus signs become spaces before the percent escapes are decoded, so an escaped "%2B" remains a
  // plus.
  return pair && decodeUrlText(pair.slice(key.length + 1).replaceAll('+', ' '))
}

/** Results of a search in the user's own words. */
export const AiSearchResultUrl = {
  baseUrl,

  getUrlFromAiSearchData({ queryString, saleMethod }: Partial<AiSearchData>): string | undefined {
    if (!queryString || !saleMethod) return undefined
    // Base64 takes single bytes only, hence the escapes first.
    const query = encodeUrlComponent(btoa(encodeUrlComponent(queryString)))
    return `${baseUrl}?q=${query}&saleMethod=${encodeUrlComponent(saleMethod)}`
  },

  getDataFromAiSearchUrl(url: string): AiSearchData | undefined {
    const { query } = splitUrl(url)
    if (!UrlType.isAiSearchResultUrl(url) || !query) return undefined
    const saleMethod = readFormValue(query, 'saleMethod')
    // Reading takes just these two methods, though the writer accepts any text that isn't empty.
    if (saleMethod !== ESaleMethod.sale && saleMethod !== ESaleMethod.lease) return undefined
    const queryString = decodeUrlText(decodeBase64(readFormValue(query, 'q') ?? '') ?? '')
    return queryString ? { queryString, saleMethod } : undefined
  },
}
