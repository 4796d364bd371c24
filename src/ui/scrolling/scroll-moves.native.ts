import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** Props of a scrolling view: tells each time that the user has set it going. */
export const useMomentumStart = (
  tell: (move: NativeSyntheticEvent<NativeScrollEvent>) => void,
) => ({ onMomentumScrollBegin: tell })

/** Props of a strip scrolled sideways: tells where it has come to rest. */
export const useScrollRest = (tell: (offset: number) => void) => ({
  onMomentumScrollEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    tell(nativeEvent.contentOffset.x),
})

/** Props of the view around a pager, which phones tell from the strips in it by themselves. */
export const pagerFrame = { style: { flex: 1 } }
