import { apiConstants } from '#/shell/configuration'

const start = /^https?:\/\/(?:www\.)?/
const host = apiConstants.domainUrl.replace(start, '')

/**
 * The path of a link to the portal's own site: the back end sends some as whole web addresses.
 * Those of other sites stay whole, and so name none of its pages.
 */
export function pathOnSite(link: string): string {
  const address = link.replace(start, '')
  return address !== link && address.startsWith(`${host}/`) ? address.slice(host.length) : link
}
