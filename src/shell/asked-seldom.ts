/** At a launch the start link and the splash screen put the same questions, one after the other. */
const answerAge = 10_000

/** Gives those who ask soon after each other one answer. */
export function askedSeldom<Answer>(ask: () => Answer): () => Answer {
  let last: { at: number; answer: Answer } | undefined
  return () => {
    if (!last || Date.now() - last.at > answerAge) last = { at: Date.now(), answer: ask() }
    return last.answer
  }
}
