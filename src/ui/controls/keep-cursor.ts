import type { TextInputChangeEvent } from 'react-native'

/**
 * For a field that lays its text out while it is typed: the cursor stays before the signs that it
 * stood before. Browsers put it at the end of a text that was changed.
 */
export function keepCursor({ target }: TextInputChangeEvent) {
  const field = target as unknown as HTMLInputElement
  const signsBehind = field.value.length - (field.selectionEnd ?? field.value.length)
  // The field gets its text as the event ends.
  queueMicrotask(() => {
    const place = Math.max(0, field.value.length - signsBehind)
    // Before a comma rather than behind it, where Backspace would never get past.
    const cursor = field.value[place - 1] === ',' ? place - 1 : place
    field.setSelectionRange(cursor, cursor)
  })
}
