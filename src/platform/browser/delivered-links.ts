type Listener = (url: string) => void

const listeners = new Set<Listener>()

/** Lets a link reach the app as one that another app has opened. */
export function deliverLink(url: string) {
  setTimeout(() => {
    for (const listener of listeners) listener(url)
  })
}

export function onDeliveredLink(listener: Listener): () => void {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}
