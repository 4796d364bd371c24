/*
 * Shows a bordered row with a leading icon, two texts and a trailing icon, pressable as a whole.
 * It draws nothing until both icons and a press handler are there, so a caller can pass incomplete
 * props. Styles from the caller come after the defaults in each style list and so override them.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Touchable } from '../controls/Touchable'
import { Icon } from '../pictures/Icon'
import { TextView } from '../text/TextView'

type Props = {
  /** The leading icon and the trailing one; without either there is no row. */
  icon1?: string
  icon2?: string
  /**
   * Also shapes the default of `viewBox1`: 48 gives `0 0 48 48`, and 30 gives `0 0 30 30`. As that
   * default reads this parameter, `size1` has to stay ahead of `viewBox1` in the parameter list.
   */
  size1?: number
  /**
   * Leaves the trailing icon's view box alone, which is fixed at `-1 0 20 20`, so another `icon2`
   * has to be drawn to fit that box.
   */
  size2?: number
  /** For a leading icon that is drawn in another size than it is shown. */
  viewBox1?: string
  iconColor1?: string
  iconColor2?: string
  iconContainerStyle1?: StyleProp<ViewStyle>
  iconContainerStyle2?: StyleProp<ViewStyle>
  topText?: string
  bottomText?: string
  topTextStyle?: StyleProp<TextStyle>
  bottomTextStyle?: StyleProp<TextStyle>
  bottomTextContainerStyle?: StyleProp<ViewStyle>
  combinedTextContainerStyle?: StyleProp<ViewStyle>
  listingOption?: StyleProp<ViewStyle>
  onPress?: () => void
}

/** A framed row that leads to another page. */
export function ListingOption({
  icon1,
  icon2,
  size1 = 48,
  size2 = 22,
  viewBox1 = `0 0 ${size1} ${size1}`,
  iconColor1 = AppColors.primary,
  iconColor2 = AppColors.iconColor,
  iconContainerStyle1,
  iconContainerStyle2,
  topText,
  bottomText,
  topTextStyle,
  bottomTextStyle,
  bottomTextContainerStyle,
  combinedTextContainerStyle,
  listingOption,
  onPress,
}: Props) {
  // A missing `onPress` hides the row just as a missing icon does. The texts are not checked, so
  // the row also appears without them.
  if (!(icon1 && icon2 && onPress)) return null
  return (
    <Touchable style={[styles.row, listingOption]} onPress={onPress} activeOpacity={0.8}>
      <Icon
        iconName={icon1}
        size={size1}
        viewBox={viewBox1}
        color={iconColor1}
        containerStyle={iconContainerStyle1}
      />
      <View style={[styles.texts, combinedTextContainerStyle]}>
        <TextView title={topText} style={[styles.topText, topTextStyle]} />
        <TextView
          title={bottomText}
          style={[styles.bottomText, bottomTextStyle]}
          containerStyle={bottomTextContainerStyle}
        />
      </View>
      <Icon
        iconName={icon2}
        size={size2}
        viewBox="-1 0 20 20"
        color={iconColor2}
        containerStyle={[styles.trailingIcon, iconContainerStyle2]}
      />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.grayShade1,
    backgroundColor: AppColors.white,
  },
  texts: { flex: 1 },
  topText: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 16, lineHeight: 22 },
  bottomText: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  trailingIcon: { alignSelf: 'center' },
})
