import { openLink } from './links'

/**
 * What an address from a page, an agent or a partner may lead to: a web page, or a mail or call
 * that the user has yet to start. Any other scheme could run a script or command an app, this one
 * included.
 */
export function kindOfAddress(address: string): 'web' | 'contact' | 'refused' {
  if (/^https?:\/\//i.test(address)) return 'web'
  return /^(mailto|tel):/i.test(address) ? 'contact' : 'refused'
}

/** Opens what somebody has given as a web address, if it is one. */
export async function openWebAddress(address: string): Promise<void> {
  const typed = address.trim()
  if (kindOfAddress(typed) === 'web') await openLink(typed)
}

/** Follows a link in a page or a text of somebody else's. */
export async function followOutsideLink(
  address: string,
  showPage: (url: string) => unknown = openLink,
): Promise<void> {
  const kind = kindOfAddress(address)
  if (kind === 'web') await showPage(address)
  if (kind === 'contact') await openLink(address)
}
