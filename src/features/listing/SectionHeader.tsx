/*
 * Lays out an icon and a heading text side by side, with defaults for the icon's size and colour
 * that callers may override.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Icon } from '#/ui/Icon'
import { TextView } from '#/ui/TextView'

type Props = {
  titleText?: string
  /**
   * Applied after the default title style, so a property set here wins and the others keep their
   * defaults.
   */
  titleTextStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  leftIconName?: string
  leftIconSize?: number
  leftIconViewBox?: string
  /**
   * Falls back to the colour of the default title, so icon and text match until one is overridden.
   */
  leftIconColor?: string
}

/** A heading with its icon. */
export const SectionHeader = ({
  titleText,
  titleTextStyle,
  containerStyle,
  leftIconName = '',
  leftIconSize = 24,
  leftIconViewBox,
  leftIconColor = AppColors.quaternary,
}: Props) => (
  <View style={[styles.row, containerStyle]}>
    <Icon
      iconName={leftIconName}
      size={leftIconSize}
      viewBox={leftIconViewBox}
      color={leftIconColor}
    />
    <TextView
      title={titleText}
      containerStyle={styles.titleContainer}
      style={[styles.title, titleTextStyle]}
      role="heading"
    />
  </View>
)

/**
 * flexShrink lets a long title wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  titleContainer: { flexShrink: 1 },
  title: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 20,
    lineHeight: 24,
    color: AppColors.quaternary,
  },
})
