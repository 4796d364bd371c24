import { syncStore } from '#/platform/sync-store'

const KEY = 'sitesWithSession'

/** The origins whose pages have been told who is signed in; each has a storage of its own. */
export const getSitesWithSession = (): string[] => syncStore.getText(KEY)?.match(/\S+/g) ?? []

const keep = (origins: string[]) => syncStore.set(KEY, [...new Set(origins)].join(' '))

export const noteSiteWithSession = (address: string) =>
  keep([...getSitesWithSession(), new URL(address).origin])

export const forgetSiteWithSession = (origin: string) =>
  keep(getSitesWithSession().filter((one) => one !== origin))
