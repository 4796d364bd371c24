import { apiConstants } from '#/shell/configuration'
import { HIDE_HEADER_FOOTER } from '#/theme/web-links'

/** The site lies under its domain with or without "www". */
export const ALLOWED_WEB_DOMAINS: readonly string[] = [
  new URL(apiConstants.domainUrl).hostname.replace(/^www\./, ''),
]

/** Whether the address is a page of the portal's own site, which may know who is signed in. */
export function isAllowedUrl(address: string): boolean {
  const host = URL.canParse(address) ? new URL(address).hostname : ''
  return ALLOWED_WEB_DOMAINS.some((domain) => host === domain || host.endsWith(`.${domain}`))
}

/** The address under which the site leaves out its own header and footer. */
export function getUrlWithQueryParams(address: string): string {
  const [page = '', ...anchor] = address.split('#')
  const parameter = HIDE_HEADER_FOOTER.slice(1)
  if (!isAllowedUrl(address) || page.includes(parameter)) return address
  const bare = page + (page.includes('?') ? `&${parameter}` : HIDE_HEADER_FOOTER)
  return [bare, ...anchor].join('#')
}
