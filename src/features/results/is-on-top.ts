import { createContext } from 'react'

/** Whether what is drawn here lies on top, and not under the other view of the results. */
export const IsOnTop = createContext(true)
