import { asyncStore } from '#/platform/async-store'

const key = 'PENDING_DEEP_LINK_URL'

/** Keeps one link until the app can follow it; a newer one takes its place. */
export async function savePendingDeepLink(url: string): Promise<void> {
  try {
    await asyncStore.set(key, url)
  } catch {}
}

export async function consumePendingDeepLink(): Promise<string | null> {
  try {
    const url = await asyncStore.get(key)
    if (url) await asyncStore.remove(key)
    return url
  } catch {
    return null
  }
}
