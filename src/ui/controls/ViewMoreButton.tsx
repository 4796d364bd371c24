import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '../pictures/Icon'
import { TextView } from '../text/TextView'
import { Touchable } from './Touchable'

type Props = {
  isExpanded?: boolean
  onPress?: () => void
  showMoreText?: string
  showLessText?: string
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  iconColor?: string
  iconSize?: number
  activeOpacity?: number
}

/** Opens and closes the rest of a list or a text. */
export const ViewMoreButton = ({
  isExpanded = false,
  onPress,
  showMoreText = AppStrings.showMore,
  showLessText = AppStrings.showLess,
  containerStyle,
  textStyle,
  iconColor = AppColors.primary,
  iconSize = 20,
  activeOpacity,
}: Props) => (
  <Touchable
    style={[styles.button, containerStyle]}
    onPress={onPress}
    activeOpacity={activeOpacity}
    aria-expanded={isExpanded}
  >
    <TextView title={isExpanded ? showLessText : showMoreText} style={[styles.text, textStyle]} />
    <Icon
      iconName={isExpanded ? iconConstants.chevronup : iconConstants.chevrondown}
      size={iconSize}
      color={iconColor}
    />
  </Touchable>
)

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  text: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 16,
    lineHeight: 20,
    color: AppColors.primary,
  },
})
