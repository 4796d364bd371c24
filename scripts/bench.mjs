// Measures how fast the exported web app starts, answers and moves, beside plain references.
import { exportWeb, startExportedApp } from './exported-app.mjs'
import { freePair } from './free-ports.mjs'
import { serveApp } from './serve-app.mjs'

await exportWeb('bench/dist/blank', 'bench/blank')
await exportWeb('bench/dist/app')

const app = await startExportedApp('bench/dist/app')
const port = await freePair(9281)
const blank = await serveApp(new URL('../bench/dist/blank/', import.meta.url), port)

const code = await app.run(['bench/main.ts', ...process.argv.slice(2)], {
  BLANK_URL: `http://localhost:${port}`,
})
app.stop()
blank.close()
process.exit(code)
