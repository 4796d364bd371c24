import { isRefusal, refusalText } from '#/shell/refusal'

/** What became of a form that was sent. */
export type SendOutcome =
  | { kind: 'sent' }
  /** The back end has read it and said no. */
  | { kind: 'refused'; text: string }
  /** It did not get through. A failed request has shown its status; `text` follows that. */
  | { kind: 'failed'; text?: string }

/** `text` is what a refusal says, where that is not the answer's own message. */
export function outcomeOf(answer: unknown, text = refusalText(answer)): SendOutcome {
  return isRefusal(answer) ? { kind: 'refused', text } : { kind: 'sent' }
}
