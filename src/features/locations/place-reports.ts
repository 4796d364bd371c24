import { guarded } from '#/shell/guarded'

let lastAsked = 0
let lastReported = 0

/**
 * Notes that the page of a place is asked for, and gives the function that tells the tracker of its
 * answer. A fault in one sender is logged and harms neither the others nor the page.
 */
export function startReport(request: string) {
  lastAsked += 1
  const turn = lastAsked
  return (...senders: (() => void)[]) => {
    // Events are filed under the last page view, which must stay that of the later page.
    if (turn < lastReported) return
    lastReported = turn
    for (const send of senders) guarded(`/locationProfile/${request}`, send)
  }
}
