// Takes the phones' files through the whole app, over a sandbox of their own. Arguments go to jest.
import './install-missing.mjs'
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { createRequire } from 'node:module'
import { freePair } from './free-ports.mjs'
import { startSandbox } from './sandbox.mjs'

const port = (await freePair(Number(process.env.PORT ?? 9281))) + 1
const sandbox = await startSandbox(port)

const jest = createRequire(import.meta.url).resolve('jest/bin/jest')
const tour = spawn(
  process.execPath,
  [jest, '--config', 'tour/jest.config.js', ...process.argv.slice(2)],
  {
    cwd: new URL('..', import.meta.url),
    stdio: 'inherit',
    env: { ...process.env, SANDBOX_URL: `http://localhost:${port}` },
  },
)
const [code] = await once(tour, 'exit')
sandbox.kill()
process.exit(code ?? 1)
