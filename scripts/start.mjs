// Starts the sandbox and the app beside it: `start.mjs`, or on a phone `start.mjs android|ios`, whose
// further arguments go to Expo.
import './install-missing.mjs'
import { spawn } from 'node:child_process'
import { networkInterfaces } from 'node:os'
import { freePair } from './free-ports.mjs'
import { keepPortReversed } from './reverse-port.mjs'
import { runExpo } from './run-expo.mjs'

const [phone, ...options] = process.argv.slice(2)
const port = await freePair(Number(process.env.PORT ?? 8081))
const url = `http://localhost:${port}`

const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
  cwd: new URL('..', import.meta.url),
  stdio: 'inherit',
  env: { ...process.env, SANDBOX_PORT: String(port + 1) },
})
const app = runExpo([phone ? `run:${phone}` : 'start', '--port', String(port), ...options], {
  // Without a terminal of its own Expo neither asks questions nor offers its own client app.
  stdio: phone ? 'inherit' : ['ignore', 'pipe', 'inherit'],
})
app.stdout?.on('data', (text) => process.stdout.write(text))

let isStopping = false
const stop = () => {
  isStopping = true
  sandbox.kill()
  app.kill()
}
process.on('SIGINT', stop)
process.on('SIGTERM', stop)
for (const part of [sandbox, app]) {
  part.on('exit', (code) => {
    if (!isStopping) process.exitCode = code ?? 1
    stop()
  })
}

const addressInNetwork = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((one) => one?.family === 'IPv4' && !one.internal)?.address

const isRunning = () => app.exitCode === null && app.signalCode === null

/** Has a script bundled, and then those that it loads later: the app's own screens, and the map. */
async function bundleScript(address, known = new Set()) {
  const answer = await fetch(new URL(address, url))
  const script = await answer.text()
  if (!answer.ok) return false
  for (const [, later] of script.matchAll(/"\d+":\s*"(\/[^"]+\.bundle\?[^"]+)"/g)) {
    if (known.has(later)) continue
    known.add(later)
    if (!(await bundleScript(later, known))) return false
  }
  return true
}

/** Has everything bundled before anybody opens the page, so that the first visit does not wait. */
async function bundle() {
  const page = await fetch(url).then((answer) => answer.text())
  console.info('\n  Bundling the app, which takes a minute or two the first time.\n')
  const script = page.match(/<script src="([^"]+)"/)?.[1] ?? ''
  return bundleScript(script.replaceAll('&amp;', '&'))
}

async function announce() {
  let isBundled
  while (isBundled === undefined && isRunning()) {
    isBundled = await bundle().catch(() => undefined)
    if (isBundled === undefined) await new Promise((resolve) => setTimeout(resolve, 500))
  }
  if (!isRunning()) return
  console.info(`
  ${isBundled ? 'The app is ready.' : 'The app does not bundle: the reason stands above. Mend it and load the page.'}

  In the browser:  ${url}
  On a phone:      install it once from a machine with the phone's tools (npm run android, npm run ios);
                   then open it in the same network as this machine (${addressInNetwork() ?? 'no network'}).

  Any e-mail address signs in; the code appears here. Stop with Ctrl-C.
`)
}

if (phone === 'android') keepPortReversed(port + 1)
if (!phone) announce()
