import type { RefObject } from 'react'
import type { View } from 'react-native'

/** Phones have the back button and the screen reader's gesture in place of the escape key. */
export function useDialogFocus(_dialog: RefObject<View | null>, _onEscape: () => void) {}
