/*
 * Shows a failure message as an alert, with a retry button only where the caller passes
 * `onTryAgain`. It keeps no state: the handler has to clear the caller's own failure flag, as
 * `FaultBoundary` and `MapOrFailure` do, or this view stays.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Button } from '../controls/Button'
import { TextView } from '../text/TextView'

type Props = { title?: string; onTryAgain?: () => void; containerStyle?: StyleProp<ViewStyle> }

/** Stands where something would that could not be loaded. */
export const FailedPage = ({
  title = AppStrings.somethingWrong,
  onTryAgain,
  containerStyle,
}: Props) => (
  <View style={[styles.failure, containerStyle]} role="alert">
    <TextView title={title} style={styles.title} role="heading" />
    {onTryAgain && (
      <Button buttonTitle="Try again" containerStyle={styles.button} onPress={onTryAgain} />
    )}
  </View>
)

const styles = StyleSheet.create({
  failure: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 18, lineHeight: 24, textAlign: 'center' },
  button: { alignSelf: 'center', paddingHorizontal: 24 },
})
