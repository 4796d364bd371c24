import type { Insets, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { fontScale } from '#/theme/scaling'
import { Icon } from '../pictures/Icon'
import { iconLabels } from '../pictures/icon-labels'
import { TextView } from '../text/TextView'
import { Touchable } from './Touchable'

type Props = {
  buttonTitle?: string
  buttonTitleStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  onPress?: () => void
  isDisabled?: boolean
  hitSlop?: Insets
  activeOpacity?: number
  /** A pill that hovers near the bottom of its parent. */
  isFloatingButton?: boolean
  leftIconName?: string
  leftIconColor?: string
  leftIconSize?: number
  leftIconViewBox?: string
  leftIconStyle?: StyleProp<ViewStyle>
  leftIconNoStroke?: boolean
  leftFillColor?: string
  leftIconStrokeWidth?: number | string
  rightIconName?: string
  rightIconColor?: string
  rightIconSize?: number
  rightIconViewBox?: string
  rightIconStyle?: StyleProp<ViewStyle>
  rightIconNoStroke?: boolean
  rightFillColor?: string
  rightIconStrokeWidth?: number | string
  /** What a screen reader says, where the title does not tell enough. */
  'aria-label'?: string
  'aria-selected'?: boolean
  'aria-expanded'?: boolean
  'aria-busy'?: boolean
}

export function Button({
  buttonTitle = '',
  buttonTitleStyle,
  containerStyle,
  onPress,
  isDisabled = false,
  hitSlop,
  activeOpacity = 0.2,
  isFloatingButton = false,
  leftIconName = '',
  leftIconColor = AppColors.quaternary,
  leftIconSize = 20,
  leftIconViewBox = iconViewBox,
  leftIconStyle,
  leftIconNoStroke = false,
  leftFillColor = 'none',
  leftIconStrokeWidth,
  rightIconName = '',
  rightIconColor = AppColors.quaternary,
  rightIconSize = 20,
  rightIconViewBox = iconViewBox,
  rightIconStyle,
  rightIconNoStroke = false,
  rightFillColor = 'none',
  rightIconStrokeWidth,
  'aria-label': label = buttonTitle || iconLabels[leftIconName || rightIconName],
  ...states
}: Props) {
  return (
    <Touchable
      {...states}
      aria-label={label}
      style={[styles.container, isFloatingButton && styles.floatingButtonContainer, containerStyle]}
      disabled={isDisabled}
      activeOpacity={activeOpacity}
      hitSlop={hitSlop}
      onPress={onPress}
    >
      <Icon
        iconName={leftIconName}
        color={leftIconColor}
        size={leftIconSize}
        viewBox={leftIconViewBox}
        containerStyle={leftIconStyle}
        noStroke={leftIconNoStroke}
        fillColor={leftFillColor}
        strokeWidth={leftIconStrokeWidth}
      />
      {buttonTitle === '' ? null : (
        <TextView
          title={buttonTitle}
          containerStyle={styles.title}
          style={[
            styles.titleStyle,
            isFloatingButton && styles.floatingButtonTitle,
            buttonTitleStyle,
          ]}
        />
      )}
      <Icon
        iconName={rightIconName}
        color={rightIconColor}
        size={rightIconSize}
        viewBox={rightIconViewBox}
        containerStyle={rightIconStyle}
        noStroke={rightIconNoStroke}
        fillColor={rightFillColor}
        strokeWidth={rightIconStrokeWidth}
      />
    </Touchable>
  )
}

/** Lifts the icons by a unit, level with the title beside them. */
const iconViewBox = '0 -1 20 20'

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    padding: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: AppColors.primary,
    backgroundColor: AppColors.primary,
  },
  /** Long titles wrap instead of running out of the button. */
  title: { flexShrink: 1 },
  titleStyle: {
    fontSize: fontScale(14),
    lineHeight: fontScale(20),
    fontFamily: FONT_FAMILY.SANS_BOLD,
    color: AppColors.white,
  },
  floatingButtonContainer: {
    position: 'absolute',
    bottom: 20,
    alignSelf: 'center',
    paddingVertical: 16,
    paddingHorizontal: 24,
    borderRadius: 100,
    shadowColor: AppColors.darkColor,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 12,
    elevation: 5,
  },
  floatingButtonTitle: {
    fontSize: fontScale(16),
    lineHeight: fontScale(20),
    fontFamily: FONT_FAMILY.GOLOS_MEDIUM,
    color: AppColors.white,
  },
})
