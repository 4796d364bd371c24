import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Touchable } from '#/ui/controls/Touchable'
import { getAgentInitials } from '#/ui/display/common-helpers'
import { decodeHtmlEntities } from '#/ui/text/html-entities'
import { KorText } from '#/ui/text/KorText'

type Props = {
  /** The name whose initials are shown. */
  text: string
  isTwoChar?: boolean
  containerStye?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  onPress?: () => void
}

/** Stands where an agent has no photo. */
export const CircularAgentPlaceholder = ({
  text,
  isTwoChar = false,
  containerStye,
  textStyle,
  onPress,
}: Props) => (
  <Touchable
    style={[styles.circle, containerStye]}
    disabled={!onPress}
    accessible={Boolean(onPress)}
    accessibilityRole={onPress ? 'button' : undefined}
    aria-label={decodeHtmlEntities(text)}
    onPress={onPress}
  >
    <KorText text={getAgentInitials(text, isTwoChar)} style={[styles.initials, textStyle]} />
  </Touchable>
)

const styles = StyleSheet.create({
  circle: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    backgroundColor: AppColors.grayShade1,
  },
  initials: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 26, color: AppColors.darkColor },
})
