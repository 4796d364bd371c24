import { asyncStore } from '#/platform/async-store'

const key = 'PENDING_NOTIFICATION_URL'

/** The link of a pressed notification that the app cannot show yet. */
let pendingUrl: string | undefined
let changes = 0

export const getPendingNotificationUrl = () => pendingUrl

export async function setPendingNotificationUrl(url: string): Promise<void> {
  keepInMemory(url)
  await asyncStore.set(key, url).catch(ignore)
}

/** Takes up the link that the last run has left. */
export async function loadPendingNotificationUrl(): Promise<void> {
  const changesBefore = changes
  const stored = await asyncStore.get(key).catch(ignore)
  // A link taken or replaced while the device was reading must not come back.
  if (stored && changes === changesBefore) pendingUrl = stored
}

/** Gives the link, once. */
export async function consumePendingNotificationUrl(): Promise<string | undefined> {
  const url = pendingUrl
  keepInMemory(undefined)
  await asyncStore.remove(key).catch(ignore)
  return url
}

function keepInMemory(url: string | undefined) {
  pendingUrl = url
  changes += 1
}

// Without the device's store the link still holds for this run.
const ignore = () => undefined
