/*
 * Shows a centred message with an optional icon, second text and button. What `onPress` belongs to
 * depends on `buttonText`: with it there is a button inside a plain view, without it the whole
 * view is pressable. The content is built once and then placed in the root that fits. With no
 * props at all it shows the search icon and the standard "no data" text.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '../controls/Button'
import { Touchable } from '../controls/Touchable'
import { Icon } from '../pictures/Icon'
import { TextView } from '../text/TextView'

type Props = {
  /**
   * Leaving this out gives the search icon, so only an empty string drops the circle while
   * `isTextOnly` is false.
   */
  iconName?: string
  size?: number
  /**
   * The default fits a drawing of 17 by 17 units, and it stays the same when `iconName` changes.
   * An icon drawn in another size needs its own value.
   */
  viewBox?: string
  iconColor?: string
  noStroke?: boolean
  iconContainerStyle?: StyleProp<ViewStyle>
  primaryText?: string
  primaryTextStyle?: StyleProp<TextStyle>
  secondaryText?: string
  secondaryTextStyle?: StyleProp<TextStyle>
  /** What the whole view does, or its button where there is a `buttonText`. */
  onPress?: () => void
  /**
   * Has no effect without `onPress`, since a button with nothing to do is not drawn.
   */
  buttonText?: string
  /**
   * Belongs to the button, not to the circle above the texts.
   */
  leftIconName?: string
  buttonIconSize?: number
  buttonIconViewBox?: string
  buttonContainerStyle?: StyleProp<ViewStyle>
  buttonTitleStyle?: StyleProp<TextStyle>
  /** Framed words, without icon. */
  isTextOnly?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** Stands where there is nothing to show. */
export function EmptyScreen({
  iconName = iconConstants.search,
  size = 25,
  viewBox = '0 0 17 17',
  iconColor = AppColors.primary,
  noStroke = false,
  iconContainerStyle,
  primaryText = AppStrings.noDataFound,
  primaryTextStyle,
  secondaryText = '',
  secondaryTextStyle,
  onPress,
  buttonText = '',
  leftIconName = iconConstants.leftArrow,
  buttonIconSize = 20,
  buttonIconViewBox = '-3 -5 20 20',
  buttonContainerStyle,
  buttonTitleStyle,
  isTextOnly = false,
  containerStyle,
}: Props) {
  // React Native skips a `false` entry in a style list, so the frame is added only for
  // `isTextOnly`. `containerStyle` stays last to be able to override both.
  const style = [styles.container, isTextOnly && styles.frame, containerStyle]
  const content = (
    <>
      {iconName && !isTextOnly ? (
        <View style={[styles.circle, iconContainerStyle]}>
          <Icon
            iconName={iconName}
            size={size}
            viewBox={viewBox}
            color={iconColor}
            noStroke={noStroke}
          />
        </View>
      ) : null}
      <TextView
        title={primaryText}
        style={[styles.primaryText, isTextOnly && styles.plainText, primaryTextStyle]}
      />
      <TextView title={secondaryText} style={[styles.secondaryText, secondaryTextStyle]} />
      {onPress && buttonText ? (
        <Button
          buttonTitle={buttonText}
          onPress={onPress}
          leftIconName={leftIconName}
          leftIconSize={buttonIconSize}
          leftIconViewBox={buttonIconViewBox}
          leftIconColor={AppColors.white}
          containerStyle={[styles.button, buttonContainerStyle]}
          buttonTitleStyle={buttonTitleStyle}
        />
      ) : null}
    </>
  )
  // Where the button takes the press, the root must stay a plain view, or there would be one
  // pressable inside another with the same handler.
  if (!onPress || buttonText) return <View style={style}>{content}</View>
  return (
    <Touchable style={style} onPress={onPress}>
      {content}
    </Touchable>
  )
}

/**
 * The circle's radius of 28 is half its side of 56, so the two have to change together. The
 * default icon of 25 leaves 15.5 points on each side.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', padding: 16 },
  frame: { borderWidth: 1, borderRadius: 8, borderColor: AppColors.grayShade1 },
  circle: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 12,
    borderRadius: 28,
    backgroundColor: AppColors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.12)',
  },
  primaryText: {
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: AppColors.blackShade1,
  },
  plainText: { fontFamily: FONT_FAMILY.SANS_REGULAR },
  secondaryText: {
    marginTop: 4,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: AppColors.subTitleGray,
  },
  button: { alignSelf: 'center', marginTop: 16 },
})
