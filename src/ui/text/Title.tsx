import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { TextView } from './TextView'

type Props = {
  /** Anything but a text leaves the place empty. */
  title?: unknown
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/** A heading within a page; also the text of a badge. */
export const Title = ({ title, style, containerStyle }: Props) => (
  <View style={containerStyle}>
    {typeof title === 'string' && <TextView title={title} style={[styles.title, style]} />}
  </View>
)

const styles = StyleSheet.create({
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, color: AppColors.blackColor },
})
