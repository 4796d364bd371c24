/** One line of the report. */
export type Figure = {
  name: string
  measured: string
  /** The plain thing that was measured right beside it. */
  reference: string
  wanted: string
  isReached: boolean
}
