import { deliverLink } from './browser/delivered-links'

/** `unavailable`: the device shows no such page. */
export type AuthSessionResult = 'returned' | 'cancelled' | 'unavailable'

let page: Window | null = null

/**
 * Shows the sign-in page of another service until it leads to an address that begins with
 * `returnLink`. That address reaches the app like any other link, through `onLink`.
 */
export function openAuthSession(url: string, returnLink: string): Promise<AuthSessionResult> {
  const opened = window.open(url, '_blank', 'popup,width=480,height=640')
  page = opened
  if (!opened) return Promise.resolve('unavailable')

  return new Promise((resolve) => {
    const watch = new AbortController()
    const closing = setInterval(() => {
      if (opened.closed) end('cancelled')
    }, 500)
    const end = (result: AuthSessionResult) => {
      clearInterval(closing)
      watch.abort()
      resolve(result)
    }
    // A page can't lead a browser to the app's own scheme, so it posts the address instead.
    const receive = ({ source, data }: MessageEvent) => {
      if (source !== opened || typeof data !== 'string' || !data.startsWith(returnLink)) return
      opened.close()
      deliverLink(data)
      end('returned')
    }
    window.addEventListener('message', receive, { signal: watch.signal })
  })
}

/** Closes the page, where one is still open. */
export async function closeAuthSession(): Promise<void> {
  page?.close()
}
