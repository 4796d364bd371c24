import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** Props of a scrolling view: tells each time that the user has set it going. */
export const useMomentumStart = (tell: () => void) => ({ onMomentumScrollBegin: tell })

/** Props of a strip scrolled sideways: tells where it has come to rest. */
export const useScrollRest = (tell: (offset: number) => void) => ({
  onMomentumScrollEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    tell(nativeEvent.contentOffset.x),
})

/** Props of a view around a pager: phones scroll the strips in it first by themselves. */
export const stripsBeforePager = {}
