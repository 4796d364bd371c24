const delay = 300

let isPending = false

/** Reports a moment after a swipe. Until then further swipes, of any carousel, go unreported. */
export function reportSwipe(report?: () => void): void {
  if (isPending) return
  isPending = true
  setTimeout(() => {
    isPending = false
    report?.()
  }, delay)
}
