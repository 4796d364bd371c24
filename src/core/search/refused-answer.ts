import { isRefusal } from '#/shell/refusal'

/** A refused search is answered like any other, but holds no results. */
export function confirmed<Answer extends { success: boolean; message?: string }>(
  answer: Answer,
): Answer {
  if (isRefusal(answer)) throw new Error(answer.message)
  return answer
}
