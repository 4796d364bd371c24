/**
 * Where the pages of other companies are found. In a browser on this machine that is another host
 * than the portal's, as it is in life: the app may tell only the portal who is signed in.
 */
export const partnerPage = (site: string, name: string) =>
  `${site.replace('//localhost', '//127.0.0.1')}/partners/pages/${name}`
