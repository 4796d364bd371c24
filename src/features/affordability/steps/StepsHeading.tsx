import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { TextView } from '#/ui/text/TextView'

type Props = {
  title: string
  subTitle?: string
  titleStyle?: StyleProp<TextStyle>
  subTitleStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/** What a step asks for. */
export const StepsHeading = ({
  title,
  subTitle,
  titleStyle,
  subTitleStyle,
  containerStyle,
}: Props) => (
  <View style={[styles.container, containerStyle]}>
    <TextView title={title} style={[styles.title, titleStyle]} role="heading" />
    {subTitle ? <TextView title={subTitle} style={[styles.subTitle, subTitleStyle]} /> : null}
  </View>
)

const styles = StyleSheet.create({
  container: { gap: 8, marginTop: 6 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 24,
    lineHeight: 30,
    letterSpacing: -0.04,
    color: AppColors.blackColor,
  },
  subTitle: {
    fontSize: 14,
    lineHeight: 22,
    letterSpacing: -0.04,
    color: AppColors.subTitleGray,
  },
})
