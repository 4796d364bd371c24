import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { WIDTH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Icon } from '../pictures/Icon'
import { TextView } from '../text/TextView'

type Props = {
  message: unknown
  isSuccess?: boolean
  isToastBlue?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

export function ToastMessage({ message, isSuccess, isToastBlue, containerStyle }: Props) {
  const kind = isToastBlue ? 'blue' : isSuccess ? 'success' : 'error'
  const { icon, color } = icons[kind]
  return (
    <View style={[styles.container, styles[kind], containerStyle]}>
      <Icon iconName={icon} size={20} color={color} />
      <TextView
        title={typeof message === 'string' ? message : ''}
        containerStyle={styles.message}
        style={styles.text}
        numberOfLines={3}
        role="alert"
      />
    </View>
  )
}

const icons = {
  success: { icon: iconConstants.greenticktoast, color: AppColors.greencolor },
  error: { icon: iconConstants.redTicks, color: AppColors.redColor },
  blue: { icon: iconConstants.redTicks, color: AppColors.cyanColor },
}

const styles = StyleSheet.create({
  container: {
    width: WIDTH * 0.94,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    marginTop: 5,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  success: { backgroundColor: AppColors.successToastBg, borderColor: AppColors.greenBorder },
  error: { backgroundColor: AppColors.errorToastBg, borderColor: AppColors.errorToastBorder },
  blue: {
    backgroundColor: AppColors.primaryBackgroundColor,
    borderColor: AppColors.primary,
    borderWidth: 0.5,
  },
  message: { width: '90%', marginLeft: 12, flexShrink: 1 },
  text: {
    fontSize: 14,
    lineHeight: 20,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    color: AppColors.quaternary,
  },
})
