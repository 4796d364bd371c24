import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { TextView } from './TextView'

type Props = {
  title?: string
  description?: string
  container?: StyleProp<ViewStyle>
  headingStyle?: StyleProp<TextStyle>
  subheadingStyle?: StyleProp<TextStyle>
}

/** The heading of a section, with a line below it that says what the section is for. */
export const HeaderDescription = ({
  title = '',
  description = '',
  container,
  headingStyle,
  subheadingStyle,
}: Props) => (
  <View style={[styles.container, container]}>
    <TextView title={title} style={[styles.heading, headingStyle]} role="heading" />
    {description !== '' && (
      <TextView title={description} style={[styles.description, subheadingStyle]} />
    )}
  </View>
)

const styles = StyleSheet.create({
  container: { gap: 4 },
  heading: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 18, color: AppColors.blackColor },
  description: { fontSize: 14, lineHeight: 20, color: AppColors.subTitleGray },
})
