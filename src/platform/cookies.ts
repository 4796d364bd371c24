/**
 * The cookies held for an address, by name. A browser shows a page those of its own host alone,
 * and not the ones that only servers may read.
 */
export async function getCookies(address: string): Promise<Record<string, string>> {
  if (new URL(address, location.href).hostname !== location.hostname) return {}
  const cookies = document.cookie.split('; ').filter(Boolean)
  return Object.fromEntries(
    cookies.map((cookie) => {
      const [name = '', ...value] = cookie.split('=')
      return [name, value.join('=')]
    }),
  )
}

/** Forgets all cookies that the page may read. */
export async function clearCookies(): Promise<void> {
  for (const name of Object.keys(await getCookies(location.href))) {
    // biome-ignore lint/suspicious/noDocumentCookie: the newer interface is missing in some browsers
    document.cookie = `${name}=; Max-Age=0; Path=/`
  }
}
