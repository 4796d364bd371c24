/**
 * Takes what belongs to an answer only once it is shown: its reports, and its place among the recent
 * searches. For an answer that a newer search has overtaken it never happens.
 */
export type WhenShown = (work: () => void) => void

/** For a search that nothing can overtake. */
export const atOnce: WhenShown = (work) => work()
