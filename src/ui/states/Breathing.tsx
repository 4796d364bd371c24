/*
 * Fades its children out and in without end, and presents them to assistive technology as one busy
 * progress bar.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { css } from 'react-native-reanimated'

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode }

/** Shows that its blocks hold the place of something that loads. */
export const Breathing = ({ style, children }: Props) => (
  <Animated.View
    style={[style, breathing.blocks]}
    accessible
    role="progressbar"
    aria-label="Loading"
    aria-busy
  >
    {children}
  </Animated.View>
)

/**
 * Each fade takes 800 ms and `alternate` plays it backwards next, so a full cycle lasts 1.6 s and
 * has no jump.
 */
const breathing = css.create({
  blocks: {
    animationName: { from: { opacity: 1 }, to: { opacity: 0.4 } },
    animationDuration: '800ms',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
})
