import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { Icon } from '../pictures/Icon'

type Props = {
  containerStyle?: StyleProp<ViewStyle>
  /** Of the icon's own box. */
  shareContainer?: StyleProp<ViewStyle>
  onPressShare?: () => void
}

export const ShareOption = ({ containerStyle, shareContainer, onPressShare }: Props) => (
  <View style={containerStyle}>
    <Icon
      iconName={iconConstants.shareIconNew}
      size={32}
      color={AppColors.blackShade1}
      containerStyle={[styles.icon, shareContainer]}
      isDisabled={false}
      onPress={onPressShare}
    />
  </View>
)

const styles = StyleSheet.create({ icon: { alignItems: 'center', justifyContent: 'center' } })
