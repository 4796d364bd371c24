// Exports the app for the browser and goes the journeys through it, over a sandbox of their own.
import './install-missing.mjs'
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { readdirSync } from 'node:fs'
import { freePair } from './free-ports.mjs'
import { runExpo } from './run-expo.mjs'
import { serveApp } from './serve-app.mjs'

const root = new URL('..', import.meta.url)
const out = 'dist-journeys'

const [exported] = await once(runExpo(['export', '--platform', 'web', '--output-dir', out]), 'exit')
if (exported !== 0) process.exit(exported ?? 1)

const port = await freePair(9081)
const server = await serveApp(new URL(`${out}/`, root), port)
const run = (args, environment) =>
  spawn(process.execPath, ['--import', 'tsx', ...args], {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...environment },
  })
const sandbox = run(['sandbox/main.ts'], { SANDBOX_PORT: String(port + 1) })

const chosen = process.argv.slice(2)
const journeys = readdirSync(new URL('journeys/', root))
  .filter((file) => file.endsWith('.journey.ts'))
  .filter((file) => chosen.length === 0 || chosen.some((part) => file.includes(part)))
  .map((file) => `journeys/${file}`)

const [code] = await once(
  run(['--test', '--test-reporter=spec', '--test-concurrency=1', ...journeys], {
    APP_URL: `http://localhost:${port}`,
    SANDBOX_URL: `http://localhost:${port + 1}`,
  }),
  'exit',
)
sandbox.kill()
server.close()
process.exit(journeys.length === 0 ? 1 : (code ?? 1))
