import type { BenchPhone } from './phone'

/**
 * The milliseconds that a frame takes on average while the page is moved. A machine without a
 * graphics card draws slowly: only another page on the same machine tells what is in time.
 */
export async function frameTimeDuring(
  { page }: BenchPhone,
  move: () => Promise<unknown>,
): Promise<number> {
  await page.evaluate(() => probes.watchFrames())
  await move()
  return page.evaluate(() => probes.frameTime())
}

/** How many frames a page draws in the time that the plain one needs for 100. */
export const framesInTime = (time: number, plainTime: number): number =>
  Math.min(100, Math.round((100 * plainTime) / time))
