import { type RefObject, useEffect, useSyncExternalStore } from 'react'
import type { View } from 'react-native'

let openDialogs = 0
const listeners = new Set<() => void>()

function count(change: 1 | -1) {
  openDialogs += change
  for (const listener of listeners) listener()
}

const listen = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/** Phones have the back button and the screen reader's gesture in place of the escape key. */
export function useDialogFocus(_dialog: RefObject<View | null>, _onEscape: () => void) {
  useEffect(() => {
    count(1)
    return () => count(-1)
  }, [])
}

/** Whether screen readers must be kept from what lies beneath: phones take no `aria-modal` from a view. */
export const useIsBehindDialog = () => useSyncExternalStore(listen, () => openDialogs > 0)
