/*
 * Draws a column of pulsing bars, one for each given height, inside an area announced as a single
 * busy progress bar. Remaining view props and `style` go to every bar, not to the area around
 * them. An empty list leaves just the empty area.
 */
import { type DimensionValue, StyleSheet, View, type ViewProps } from 'react-native'
import Animated from 'react-native-reanimated'
import { AppColors } from '#/theme/colors'

const paleGrey = '#F5F5F4'
const warmGrey = '#E7E5E4'

type Props = Omit<ViewProps, 'children'> & {
  /** One bar for each, from the top. */
  skeletonHeights: readonly number[]
  startColor?: string
  endColor?: string
  /** Between two bars, in steps of 4 points. */
  spaces?: number
  borderRadius?: number
  /**
   * 'full' stands for '100%'. The column is never wider than 400 points, so 90% of 600, which is
   * 540, is cut to 400.
   */
  width?: DimensionValue | 'full'
  backgroundColor?: string
}

/** Stands in for a screen that loads; the heights mimic its content. */
export function ScreenLoadingSkeleton({
  skeletonHeights,
  startColor = paleGrey,
  endColor = warmGrey,
  spaces = 4,
  borderRadius = 10,
  width = '90%',
  backgroundColor = AppColors.white,
  style,
  ...barProps
}: Props) {
  // Built on each render because the colours come from props. The bars carry `endColor` as their
  // plain background too, and `style` comes after both.
  const pulse = {
    animationName: { from: { backgroundColor: startColor }, to: { backgroundColor: endColor } },
    animationDuration: '800ms',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  } as const

  return (
    <View
      style={[styles.screen, { backgroundColor }]}
      accessible
      role="progressbar"
      aria-label="Loading"
      aria-busy
    >
      <View style={[styles.column, { width: width === 'full' ? '100%' : width, gap: spaces * 4 }]}>
        {skeletonHeights.map((height, index) => (
          <Animated.View
            {...barProps}
            // biome-ignore lint/suspicious/noArrayIndexKey: a bar is nothing but its place
            key={index}
            style={[{ height, borderRadius, backgroundColor: endColor }, pulse, style]}
          />
        ))}
      </View>
    </View>
  )
}

/**
 * Bars that go beyond the height of the area are clipped, so the heights may add up to more than
 * fits.
 */
const styles = StyleSheet.create({
  screen: {
    flexGrow: 1,
    flexShrink: 1,
    width: '100%',
    alignItems: 'center',
    padding: 8,
    overflow: 'hidden',
  },
  column: { maxWidth: 400, paddingTop: 4, borderRadius: 6, overflow: 'hidden' },
})
