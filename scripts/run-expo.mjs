import './copy-map-worker.mjs'
import { spawn } from 'node:child_process'
import { createRequire } from 'node:module'

const expo = createRequire(import.meta.url).resolve('expo/bin/cli')

/** Runs Expo's command line with development settings, unless ENV says otherwise, and no calls home. */
export function runExpo(args, { stdio = 'inherit', project = '.' } = {}) {
  return spawn(process.execPath, [expo, ...args], {
    cwd: new URL(`../${project}/`, import.meta.url),
    stdio,
    env: {
      ENV: 'development',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      ...process.env,
    },
  })
}
