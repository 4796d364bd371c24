/** One line of the report. */
export type Figure = {
  name: string
  measured: string
  /** What the plain thing beside it has reached, or what the figure leaves out. */
  reference: string
  wanted: string
  isReached: boolean
}

/** Other work on the machine only ever adds time: the least of some rounds comes nearest the truth. */
export const least = (times: readonly number[]): number => Math.min(...times)
