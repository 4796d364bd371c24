import type { ReactNode } from 'react'
import { Pressable } from 'react-native'

export type CardLinkProps = { onPress?: () => void; 'aria-label'?: string; children: ReactNode }

/** The part of a pressable card that opens it for screen readers and the keyboard. */
export const CardLink = (link: CardLinkProps) => <Pressable role="link" {...link} />
