import { performance } from 'node:perf_hooks'
import { openRequests } from './network'

type Run = (...given: unknown[]) => void

const real = { setTimeout, setInterval }
const running = new Set<NodeJS.Timeout>()

const kept = (timer: NodeJS.Timeout) => {
  running.add(timer)
  return timer
}

Object.assign(globalThis, {
  // The preset's clock remembers every call, and its frames follow each other without a pause.
  performance: { now: Date.now },
  requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(Date.now()), 50),

  setInterval: (run: Run, time?: number, ...given: unknown[]) =>
    kept(real.setInterval(run, time, ...given)),

  // However busy the machine is, no time limit of the app runs out before an answer is there.
  setTimeout(run: Run, time = 0, ...given: unknown[]) {
    const timer = real.setTimeout(() => {
      if (time >= 1000 && openRequests.size > 0) return timer.refresh()
      running.delete(timer)
      run(...given)
    }, time)
    return kept(timer)
  },
})

/** A phone ends the timers of an app with its process; here all runs share one. */
export function endTimers() {
  for (const timer of running) clearTimeout(timer)
  running.clear()
}

/** Gives whether the app has let the time pass, instead of working all along. */
export async function pause(time: number): Promise<boolean> {
  const start = performance.eventLoopUtilization()
  await new Promise((resolve) => real.setTimeout(resolve, time))
  return performance.eventLoopUtilization(start).idle > time / 5
}
