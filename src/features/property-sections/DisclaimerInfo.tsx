import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type Props = {
  onPress: () => void
  disclaimerText?: string
  iconName?: string
  iconSize?: number
  iconColor?: string
  iconViewBox?: string
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  disabled?: boolean
}

/** Leads to what has to be known about the data of a section. */
export const DisclaimerInfo = ({
  onPress,
  disclaimerText = AppStrings.disclaimer,
  iconName = iconConstants.infoCircle,
  iconSize = 15,
  iconColor = AppColors.iconColor,
  iconViewBox,
  containerStyle,
  textStyle,
  disabled = false,
}: Props) => (
  <Touchable style={[styles.link, containerStyle]} onPress={onPress} disabled={disabled}>
    <Icon iconName={iconName} size={iconSize} viewBox={iconViewBox} color={iconColor} />
    <TextView
      title={disclaimerText}
      containerStyle={styles.shrinking}
      style={[styles.text, textStyle]}
    />
  </Touchable>
)

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  shrinking: { flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 18, color: AppColors.iconColor },
})
