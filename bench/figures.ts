/** One line of the report. */
export type Figure = {
  name: string
  measured: string
  /** What the plain thing beside it has reached, or what the figure leaves out. */
  reference: string
  wanted: string
  isReached: boolean
}

export const median = (values: readonly number[]): number =>
  [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0
