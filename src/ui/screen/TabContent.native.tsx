import type { ReactNode } from 'react'

/** Phones take what is not shown out of reach by themselves. */
export const TabContent = ({ children }: { isShown: boolean; children: ReactNode }) => children
