import { type RefObject, useEffect, useEffectEvent } from 'react'
import type { View } from 'react-native'

/** Moves the focus into a dialog, keeps it there, and hands it back when the dialog has gone. */
export function useDialogFocus(dialog: RefObject<View | null>, onEscape: () => void) {
  const leave = useEffectEvent(onEscape)

  useEffect(() => {
    const frame: unknown = dialog.current
    if (!(frame instanceof HTMLElement)) return
    const opener = document.activeElement
    frame.tabIndex = -1
    frame.style.outline = 'none'
    frame.focus({ preventScroll: true })

    const onKey = (event: KeyboardEvent) => {
      // The body has the focus when its holder has gone; a window above has keys of its own.
      if (document.activeElement !== document.body && !frame.matches(':focus-within')) return
      if (event.type === 'keydown' && event.key === 'Tab') goRound(frame, event)
      if (event.type === 'keyup' && event.key === 'Escape') {
        // A window beneath would close as well.
        event.stopPropagation()
        leave()
      }
    }
    document.addEventListener('keydown', onKey, true)
    document.addEventListener('keyup', onKey, true)
    return () => {
      document.removeEventListener('keydown', onKey, true)
      document.removeEventListener('keyup', onKey, true)
      if (opener instanceof HTMLElement && document.activeElement === document.body) {
        opener.focus({ preventScroll: true })
      }
    }
  }, [dialog])
}

/** The dialog itself keeps the focus here. */
export const useIsBehindDialog = () => false

/** Leads from the last stop to the first, and back. */
function goRound(frame: HTMLElement, event: KeyboardEvent) {
  const stops = [...frame.querySelectorAll<HTMLElement>('*')].filter(
    (element) => element.tabIndex >= 0 && !element.matches(':disabled') && element.offsetParent,
  )
  if (event.shiftKey) stops.reverse()
  const holder = document.activeElement
  if (holder !== stops.at(-1) && holder !== frame && holder !== document.body) return
  event.preventDefault()
  stops[0]?.focus()
}
