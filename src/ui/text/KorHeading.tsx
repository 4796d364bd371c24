import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY, FONT_WEIGHT } from '#/theme/fonts'
import { TextView } from './TextView'

type Props = {
  /** Anything but a text leaves the place empty. */
  title?: unknown
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  numberOfLines?: number
}

/** A large heading, which most of its owners make smaller. */
export const KorHeading = ({ title, style, containerStyle, numberOfLines }: Props) => (
  <View style={containerStyle}>
    {typeof title === 'string' && (
      <TextView
        title={title}
        style={[headerStyles.defaultHeading, style]}
        numberOfLines={numberOfLines}
      />
    )}
  </View>
)

export const headerStyles = StyleSheet.create({
  defaultHeading: {
    fontSize: 40,
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontWeight: FONT_WEIGHT.FW_700,
    color: AppColors.blackColor,
  },
})
