import type { BenchPhone } from './phone'

/** The times between the frames that the page draws while it is moved. */
export async function framesDuring(
  { page }: BenchPhone,
  move: () => Promise<unknown>,
): Promise<number[]> {
  await page.evaluate(() => probes.watchFrames())
  await move()
  return page.evaluate(() => probes.stop())
}

export const median = (values: readonly number[]): number =>
  [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0

/** How many of 100 frames that were due at the given pace have come. */
export function framesInTime(gaps: readonly number[], pace: number): number {
  const due = gaps.map((gap) => Math.max(1, Math.round(gap / pace)))
  return (100 * gaps.length) / due.reduce((sum, frames) => sum + frames, 0)
}
