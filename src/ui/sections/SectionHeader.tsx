/*
 * Draws a heading between a left and a right icon, either as a plain row or as one button. The
 * same content and row style serve both forms, so they look alike. Presses on the heading and on
 * the right icon are switched separately, each with its own flag and handler.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Touchable } from '../controls/Touchable'
import { Icon } from '../pictures/Icon'
import { TextView } from '../text/TextView'

type Props = {
  titleText?: string
  titleTextStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  leftIconName?: string
  leftIconSize?: number
  leftIconViewBox?: string
  leftIconColor?: string
  rightIconName?: string
  rightIconSize?: number
  rightIconViewBox?: string
  rightIconColor?: string
  /** Unless this is false, the right icon is no button. */
  isRightIconDisabled?: boolean
  onPressRightIcon?: () => void
  /** Unless this is false, the heading is no button. */
  isDisabled?: boolean
  /**
   * Ignored while `isDisabled` is true, which is its default. To make the heading a button, pass
   * both `onPress` and `isDisabled={false}`.
   */
  onPress?: () => void
  /**
   * Applies only where the heading is a button.
   */
  activeOpacity?: number
}

/** A heading with its icons. */
export function SectionHeader({
  titleText,
  titleTextStyle,
  containerStyle,
  leftIconName = '',
  leftIconSize = 24,
  leftIconViewBox,
  leftIconColor = AppColors.quaternary,
  rightIconName = '',
  rightIconSize = 20,
  rightIconViewBox,
  rightIconColor = AppColors.quaternary,
  isRightIconDisabled = true,
  onPressRightIcon,
  isDisabled = true,
  onPress,
  activeOpacity = 0.8,
}: Props) {
  // `containerStyle` comes second, so it can replace the row's own gap or alignment.
  const style = [styles.row, containerStyle]
  const content = (
    <>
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
      <Icon
        iconName={rightIconName}
        size={rightIconSize}
        viewBox={rightIconViewBox}
        color={rightIconColor}
        isDisabled={isRightIconDisabled}
        onPress={onPressRightIcon}
      />
    </>
  )
  // Changing `isDisabled` later swaps the root between `View` and `Touchable`, so React mounts the
  // content anew.
  if (isDisabled) return <View style={style}>{content}</View>
  return (
    <Touchable style={style} onPress={onPress} activeOpacity={activeOpacity}>
      {content}
    </Touchable>
  )
}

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
