import { pathOnSite } from './own-site'
import { decodeUrlText, encodeUrl } from './percent-encoding'

export type QueryParams = Record<string, string | undefined>

/** Splits at every "?": what stands after a second one belongs to neither part. */
export function splitUrl(url: string): { path: string; query: string | undefined } {
  const [path = '', query] = pathOnSite(url).split('?')
  return { path, query }
}

/** A link must not be able to replace what every object inherits, "__proto__" above all. */
export const isSafeKey = (key: string) => !(key in Object.prototype)

const isEmptyValue = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === '' ||
  Number.isNaN(value) ||
  (Array.isArray(value) && value.length === 0)

/** Cleans the given record itself. Lists keep their length: an empty entry leaves a hole. */
export function removeEmptyValues<T extends object>(record: T): T {
  for (const key of Object.keys(record) as (keyof T)[]) {
    const value = record[key]
    if (isEmptyValue(value)) delete record[key]
    else if (typeof value === 'object' && value !== null) removeEmptyValues(value)
  }
  return record
}

/** For lists read from a link, before `removeEmptyValues` can leave holes in them. */
export function withoutEmptyEntries<T>(list: readonly T[]): T[] {
  return list.filter((entry) => !isEmptyValue(entry))
}

export function decodeQueryParams(query: string | null | undefined): QueryParams | undefined {
  if (!query) return undefined
  const decoded = query
    .replace(/^\?/, '')
    .split('&')
    .map(decodeUrlText)
    .filter((piece) => piece !== undefined)
  if (decoded.length === 0) return undefined

  const params: QueryParams = {}
  // An encoded "&" separates like a plain one, hence the second split.
  for (const piece of decoded.join('&').split('&')) {
    const [key = '', value] = piece.split('=')
    if (isSafeKey(key)) params[key] = value
  }
  return Object.keys(params).length > 0 ? params : undefined
}

export function encodeQueryParams(record: Readonly<Record<string, unknown>>): string {
  const pieces = Object.entries(record).flatMap(([key, value]) =>
    (Array.isArray(value) ? value : [value])
      .filter((entry) => entry !== undefined && entry !== null)
      .map((entry) => `${key}=${encodeUrl(String(entry))}`),
  )
  return pieces.length > 0 ? `?${pieces.join('&')}` : ''
}
