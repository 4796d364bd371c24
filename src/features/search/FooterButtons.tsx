import { StyleSheet, View, type ViewProps } from 'react-native'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { LoadingDots } from '#/ui/states/LoadingDots'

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

export const TransparentLoader = () => (
  <View role="progressbar" aria-label="Loading" aria-busy accessible>
    <LoadingDots style={styles.dots} dotStyle={styles.dot} darkDotStyle={styles.highlightedDot} />
  </View>
)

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
  dots: { gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: AppColors.white },
  highlightedDot: { backgroundColor: AppColors.iconColor },
})
