// Exports the app for the browser and goes the journeys through it, over a sandbox of their own.
import { readdirSync } from 'node:fs'
import { exportWeb, startExportedApp } from './exported-app.mjs'

const out = 'dist-journeys'

await exportWeb(out)
const app = await startExportedApp(out)

const chosen = process.argv.slice(2)
const journeys = readdirSync(new URL('../journeys/', import.meta.url))
  .filter((file) => file.endsWith('.journey.ts'))
  .filter((file) => chosen.length === 0 || chosen.some((part) => file.includes(part)))
  .map((file) => `journeys/${file}`)

const code = await app.run(['--test', '--test-reporter=spec', '--test-concurrency=1', ...journeys])
app.stop()
process.exit(journeys.length === 0 ? 1 : code)
