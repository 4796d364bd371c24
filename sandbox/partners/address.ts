/**
 * Where the pages of other companies are found. In a browser on this machine that is another host
 * than the portal's, as it is in life: the app may tell only the portal who is signed in.
 */
const partnerHost = (site: string) => site.replace('//localhost', '//127.0.0.1')

export const partnerPage = (site: string, name: string) =>
  `${partnerHost(site)}/partners/pages/${name}`

/** The app shows the addresses of agencies to its users, so these are short. */
export const agencySite = (site: string, name: string) => `${partnerHost(site)}/agency/${name}`
