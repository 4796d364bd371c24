import { execFile } from 'node:child_process'
import { existsSync } from 'node:fs'
import { homedir } from 'node:os'
import { join } from 'node:path'
import { promisify } from 'node:util'

const sdks = [
  process.env.ANDROID_HOME,
  process.env.ANDROID_SDK_ROOT,
  join(homedir(), 'Library/Android/sdk'),
  join(homedir(), 'Android/Sdk'),
  join(homedir(), 'AppData/Local/Android/Sdk'),
]
const tools = sdks
  .map((sdk) => sdk && join(sdk, 'platform-tools'))
  .find((at) => at && existsSync(at))
const adb = (...args) => promisify(execFile)(tools ? join(tools, 'adb') : 'adb', args)

/**
 * Lets "localhost:PORT" on every attached Android device reach this machine, as Expo does for its
 * own port alone. It keeps at it: the emulator starts later, and a pulled cable ends the way.
 */
export async function keepPortReversed(port) {
  // Expo tells the developer when adb is missing.
  const { stdout = '' } = await adb('devices').catch(() => ({}))
  const serials = [...stdout.matchAll(/^(.+)\tdevice\r?$/gm)].map(([, serial]) => serial)
  await Promise.allSettled(
    serials.map((serial) => adb('-s', serial, 'reverse', `tcp:${port}`, `tcp:${port}`)),
  )
  setTimeout(keepPortReversed, 3000, port).unref()
}
