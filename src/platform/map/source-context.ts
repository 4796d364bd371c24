import { createContext } from 'react'

/** The source that the layers inside a source component draw. */
export const SourceContext = createContext<string | undefined>(undefined)
