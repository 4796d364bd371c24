import './install-missing.mjs'
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { fileURLToPath } from 'node:url'
import { freePair } from './free-ports.mjs'
import { runExpo } from './run-expo.mjs'
import { startSandbox } from './sandbox.mjs'
import { serveApp } from './serve-app.mjs'

const root = new URL('..', import.meta.url)

/** Exports a project of this repository for the browser; nothing goes on without it. */
export async function exportWeb(out, project) {
  const folder = fileURLToPath(new URL(out, root))
  const args = ['export', '--platform', 'web', '--output-dir', folder]
  const [code] = await once(runExpo(args, { project }), 'exit')
  if (code !== 0) process.exit(code ?? 1)
}

/** Serves the exported app over a sandbox of its own, and gives what a program needs to use both. */
export async function startExportedApp(out) {
  const port = await freePair(9081)
  const server = await serveApp(new URL(`${out}/`, root), port)
  const addresses = {
    APP_URL: `http://localhost:${port}`,
    SANDBOX_URL: `http://localhost:${port + 1}`,
  }
  const run = (args, environment) =>
    spawn(process.execPath, ['--import', 'tsx', ...args], {
      cwd: root,
      stdio: 'inherit',
      env: { ...process.env, ...environment },
    })
  const sandbox = await startSandbox(port + 1)

  return {
    /** Runs a TypeScript program that finds both in its environment, and gives its exit code. */
    async run(args, environment) {
      const [code] = await once(run(args, { ...addresses, ...environment }), 'exit')
      return code ?? 1
    },
    stop() {
      sandbox.kill()
      server.close()
    },
  }
}
