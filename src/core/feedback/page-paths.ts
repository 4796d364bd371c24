import { UrlService } from '#/urls'

/** A pattern names one page, or with a last segment "*" a page and everything below it. */
export function matchesPath(pattern: string, path: string): boolean {
  if (pattern === path) return true
  if (!pattern.endsWith('/*')) return false
  const base = pattern.slice(0, -2)
  return path === base || path.startsWith(`${base}/`)
}

export const extractPageTypeFromConfigPath = (pattern: string): string | null =>
  pattern.split('/').findLast(Boolean) ?? null

/** The pages of single homes share one root, and only their whole path tells them apart. */
export function identifyPropertyPageType(path: string) {
  if (path === '/property/') return 'orbel-home'
  try {
    if (UrlService.ListingDetail.getDataFromListingDetailUrl(path)) return 'listing-detail'
    return UrlService.PriceEstimator.getDataFromUrl(path) ? 'orbel-detail' : null
  } catch {
    return null
  }
}

export function matchesPropertyPath(pattern: string, path: string): boolean {
  const pageType = path.startsWith('/property') ? identifyPropertyPageType(path) : null
  return pageType !== null && extractPageTypeFromConfigPath(pattern) === pageType
}

export const matchesPage = (pattern: string, path: string): boolean =>
  path.startsWith('/property') && pattern.includes('/property')
    ? matchesPropertyPath(pattern, path)
    : matchesPath(pattern, path)
