/** Where the settings of the development build say the sandbox is. */
const WRITTEN_ADDRESS = 'http://localhost:8082'
/** The same sandbox as a partner, whom the app must not take for the portal. */
const WRITTEN_PARTNER_ADDRESS = 'http://127.0.0.1:8082'

/**
 * The sandbox runs on the machine that serves the app, one port further on. Phones reach that
 * machine by its address in the local network, and several pairs can run side by side.
 */
export function withSandboxBeside<Settings>(settings: Settings, appServer?: string): Settings {
  const [host, port] = appServer?.split(':') ?? []
  if (!host || !port) return settings
  const address = `http://${host}:${Number(port) + 1}`
  return JSON.parse(
    JSON.stringify(settings)
      .replaceAll(WRITTEN_ADDRESS, address)
      .replaceAll(WRITTEN_PARTNER_ADDRESS, address.replace('//localhost', '//127.0.0.1')),
  )
}
