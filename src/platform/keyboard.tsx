import type { ReactNode, Ref } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

export type KeyboardAwareScrollViewRef = ScrollView

type Props = ScrollViewProps & {
  ref?: Ref<KeyboardAwareScrollViewRef>
  /** Room to leave between the field being typed into and the keyboard. */
  bottomOffset?: number
}

/** Browsers keep the field in view by themselves. */
export const KeyboardAwareScrollView = ({ bottomOffset: _, ...props }: Props) => (
  <ScrollView {...props} />
)

/** Stands around the whole app. */
export const KeyboardProvider = ({ children }: { children: ReactNode }) => children
