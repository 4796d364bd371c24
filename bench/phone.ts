import { join } from 'node:path'
import type { Browser, BrowserContextOptions, CDPSession, Page } from 'playwright-core'
import { phone } from '../journeys/chromium'

declare global {
  /** See `probes.js`. */
  var probes: {
    whenShown: (pattern: string) => Promise<number>
    fromTapToText: (pattern: string, request: string) => Promise<number>
    watchFrames: () => void
    frameTime: () => number
    list: () => HTMLElement
  }
}

/** How many times slower than this machine the phone is. */
const slowdown = 4

export type BenchPhone = {
  page: Page
  devices: CDPSession
  /** From here on the processor is that of a phone; the way to what is measured need not be. */
  slowDown: () => Promise<unknown>
}

/** Hands out a phone of its own, with nothing in its caches and only the given things stored. */
export async function onPhone<Figure>(
  browser: Browser,
  measure: (phone: BenchPhone) => Promise<Figure>,
  storageState?: BrowserContextOptions['storageState'],
): Promise<Figure> {
  const context = await browser.newContext({ ...phone, storageState })
  try {
    await context.addInitScript({ path: join(__dirname, 'probes.js') })
    const page = await context.newPage()
    page.setDefaultTimeout(60_000)
    const devices = await context.newCDPSession(page)
    const slowDown = () => devices.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
    return await measure({ page, devices, slowDown })
  } finally {
    await context.close()
  }
}
