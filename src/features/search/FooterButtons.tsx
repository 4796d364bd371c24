import { useEffect, useState } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'

type Props = Pick<ViewProps, 'onLayout'> & {
  isLoading: boolean
  countText: string
  onPressShowResults: () => void
  onPressReset: () => void
}

/** Lies over the end of its parent, however far that has scrolled. */
export const FooterButtons = ({
  isLoading,
  countText,
  onPressShowResults,
  onPressReset,
  onLayout,
}: Props) => (
  <View style={styles.footer} onLayout={onLayout}>
    {isLoading ? (
      <View style={[styles.apply, styles.loading]}>
        <TransparentLoader />
      </View>
    ) : (
      <Button
        // Before the first count, and after one that failed, a blank button would look broken.
        buttonTitle={countText || AppStrings.showbutton}
        containerStyle={styles.apply}
        buttonTitleStyle={styles.applyText}
        onPress={onPressShowResults}
      />
    )}
    <Button
      buttonTitle={AppStrings.Reset}
      containerStyle={styles.reset}
      buttonTitleStyle={styles.resetText}
      onPress={onPressReset}
    />
  </View>
)

const dots = [0, 1, 2]

export function TransparentLoader() {
  const [highlighted, setHighlighted] = useState(0)

  useEffect(() => {
    const timer = setInterval(() => setHighlighted((dot) => (dot + 1) % dots.length), 200)
    return () => clearInterval(timer)
  }, [])

  return (
    <View style={styles.dots} role="progressbar" aria-label="Loading" aria-busy accessible>
      {dots.map((dot) => (
        <View key={dot} style={[styles.dot, dot === highlighted && styles.highlightedDot]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    gap: 4,
    paddingHorizontal: 15,
    paddingTop: 12,
    paddingBottom: 8,
    borderTopWidth: 1,
    borderColor: AppColors.dividerColor,
    backgroundColor: AppColors.white,
  },
  apply: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    minHeight: 40,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: AppColors.primary,
  },
  applyText: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  loading: { alignItems: 'center' },
  reset: {
    alignSelf: 'center',
    borderColor: AppColors.transparent,
    backgroundColor: AppColors.transparent,
  },
  resetText: { color: AppColors.primary },
  dots: { flexDirection: 'row', gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: AppColors.white },
  highlightedDot: { backgroundColor: AppColors.iconColor },
})
