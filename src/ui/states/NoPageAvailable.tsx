/*
 * Shows a fixed icon, title and message in the middle of a white page. It takes no texts and
 * offers no action, so a way out has to come from what surrounds it. The icon's view box is 200
 * wide and its size 150, which draws it at three quarters of its scale.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '../pictures/Icon'
import { TextView } from '../text/TextView'

/** Stands where a screen has nothing to show, because its content is gone or never was. */
export const NoPageAvailable = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.page, containerStyle]}>
    <Icon
      iconName={iconConstants.noPageFound}
      color={AppColors.primary}
      size={150}
      viewBox="0 0 200 200"
    />
    <TextView title={AppStrings.noPageFoundTitle} style={styles.title} role="heading" />
    <TextView title={AppStrings.noPageFoundMessage} style={styles.message} />
  </View>
)

/**
 * `flex: 1` fills only the room the parent gives, so the parent needs a height of its own.
 * `containerStyle` comes after these values and can replace them.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    backgroundColor: AppColors.white,
  },
  title: {
    marginTop: 18,
    fontFamily: FONT_FAMILY.GOLOS_MEDIUM,
    fontSize: 22,
    lineHeight: 30,
    textAlign: 'center',
    color: AppColors.blackShade1,
  },
  message: {
    marginTop: 16,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: AppColors.blackShade1,
  },
})
