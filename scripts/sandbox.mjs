import { spawn } from 'node:child_process'

/** Starts a sandbox of its own on the port, and gives its process once it answers. */
export async function startSandbox(port) {
  const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
    cwd: new URL('..', import.meta.url),
    stdio: 'inherit',
    env: { ...process.env, SANDBOX_PORT: String(port) },
  })
  // It draws its country before it listens.
  while (sandbox.exitCode === null) {
    const answer = await fetch(`http://localhost:${port}/sandbox/faults`).catch(() => undefined)
    if (answer?.ok) return sandbox
    await new Promise((resolve) => setTimeout(resolve, 100))
  }
  throw new Error('The sandbox did not start')
}
