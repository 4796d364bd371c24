/** "host:port" of the server that this app's script came from. */
export const appServer = (): string | undefined =>
  typeof location === 'undefined' ? undefined : location.host
