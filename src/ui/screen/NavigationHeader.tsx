import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { handleWhenCannotGoBack } from '#/shell/step-back'
import { AppColors } from '#/theme/colors'
import { bottomTabHeaderHeight } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '../controls/Touchable'
import { Icon, type IconProps } from '../pictures/Icon'
import { screenOptionsForAllStacks } from '../search/search-navigation'
import { TextView } from '../text/TextView'

type Props = {
  /** Stands beside the back arrow. */
  title?: string
  headerTitle?: string
  onBackPress?: () => void
  /** Whether the back area leaves the screen, after `onBackPress`. */
  shouldNavigate?: boolean
  rightIcon?: IconProps
  containerStyle?: StyleProp<ViewStyle>
}

export function NavigationHeader({
  title,
  headerTitle,
  onBackPress,
  shouldNavigate = true,
  rightIcon,
  containerStyle,
}: Props) {
  const { top } = useSafeAreaInsets()

  const goBack = () => {
    onBackPress?.()
    if (shouldNavigate) handleWhenCannotGoBack()
  }

  return (
    <View style={[styles.headerContainer, { paddingTop: top }, containerStyle]}>
      <View style={styles.content}>
        <View style={styles.leftHeaderContainer}>
          <Touchable
            style={styles.outsideContainer}
            hitSlop={backSlop}
            onPress={goBack}
            aria-label={title || AppStrings.NavigateToBackText}
          >
            <Icon iconName={iconConstants.backArrow} size={20} viewBox="0 0 22 22" />
            <TextView title={title} style={styles.titleText} maxFontSizeMultiplier={largestScale} />
          </Touchable>
        </View>
        <View style={styles.middleHeaderContainer}>
          <TextView
            title={headerTitle}
            style={[screenOptionsForAllStacks.headerTitleStyle, styles.headerTitle]}
            maxFontSizeMultiplier={largestScale}
            role="heading"
          />
        </View>
        <View style={styles.rightHeaderContainer}>{rightIcon && <Icon {...rightIcon} />}</View>
      </View>
    </View>
  )
}

/** The options of a stack screen that has this header: given as they are, or called with a title. */
export const getCommonNavHeader = ({
  headerTitle,
}: {
  navigation?: unknown
  headerTitle?: string
}): NativeStackNavigationOptions => ({
  header: () => (
    <NavigationHeader title={AppStrings.NavigateToBackText} headerTitle={headerTitle} />
  ),
})

/** Beyond this the back area would reach into the title. */
const largestScale = 1.3

const backSlop = { top: 12, bottom: 12, left: 12, right: 12 }

const styles = StyleSheet.create({
  headerContainer: {
    backgroundColor: AppColors.white,
    borderBottomWidth: 0.5,
    borderBottomColor: AppColors.dividerColor,
  },
  /** Grows where a large font needs more than the usual height. */
  content: {
    minHeight: bottomTabHeaderHeight,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
  },
  leftHeaderContainer: { flex: 2, alignItems: 'flex-start', justifyContent: 'center' },
  middleHeaderContainer: { flex: 5, alignItems: 'center', justifyContent: 'center' },
  rightHeaderContainer: { flex: 2, alignItems: 'flex-end', justifyContent: 'center' },
  outsideContainer: { flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'center' },
  titleText: {
    marginLeft: 8,
    fontSize: 15,
    lineHeight: 20,
    fontFamily: FONT_FAMILY.GOLOS_MEDIUM,
    color: AppColors.blackShade1,
    textAlign: 'left',
  },
  headerTitle: { textAlign: 'center' },
})
