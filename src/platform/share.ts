export type ShareContent = {
  message?: string
  title?: string
  /** Of the mail, when the user shares by mail. */
  subject?: string
  url?: string
}

export type ShareResult = 'shared' | 'copied' | 'cancelled'

/**
 * Opens the system's share sheet. A browser without one copies the content, which the user should
 * be told. Rejects only when neither is possible.
 */
export async function share({ message, title, url }: ShareContent): Promise<ShareResult> {
  if (typeof navigator.share !== 'function') {
    await navigator.clipboard.writeText([message, url].filter(Boolean).join('\n'))
    return 'copied'
  }
  try {
    await navigator.share({ title, text: message, url })
    return 'shared'
  } catch (problem) {
    if (problem instanceof DOMException && problem.name === 'AbortError') return 'cancelled'
    throw problem
  }
}
