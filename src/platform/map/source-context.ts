import { createContext, type RefObject } from 'react'

/** The source that the layers inside a source component draw. */
export const SourceContext = createContext<string | undefined>(undefined)

/** The zoom of the phones' map when it last came to rest: their presses don't tell it. */
export const ZoomContext = createContext<RefObject<number>>({ current: 0 })

/** How many styles the phones' map has loaded: each new one comes without the app's pictures. */
export const StyleLoadsContext = createContext(0)
