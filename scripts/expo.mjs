// Runs Expo's command line with this project's defaults: development settings, no calls home.
import './copy-map-worker.mjs'
import { spawn } from 'node:child_process'
import { createRequire } from 'node:module'

const expo = createRequire(import.meta.url).resolve('expo/bin/cli')

export function runExpo(args, { stdio = 'inherit' } = {}) {
  return spawn(process.execPath, [expo, ...args], {
    cwd: new URL('..', import.meta.url),
    stdio,
    env: {
      ENV: 'development',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      ...process.env,
    },
  })
}

if (process.argv[1] === new URL(import.meta.url).pathname) {
  runExpo(process.argv.slice(2)).on('exit', (code) => process.exit(code ?? 1))
}
