import type { ReactNode } from 'react'
import { ToastHost } from './ToastHost'

/** Shows the app's toasts over everything it wraps, below the top inset. */
export function SafeAreaAwareToastProvider({ children }: { children: ReactNode }) {
  return (
    <>
      {children}
      <ToastHost />
    </>
  )
}
