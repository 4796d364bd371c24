import type { ReactElement } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { KorText } from '#/ui/text/KorText'
import { CommonTooltip } from './CommonTooltip'

type Props = {
  text: string
  /** What the icon behind the label explains. */
  hint: string | ReactElement
  style?: StyleProp<TextStyle>
}

export const LabelWithHint = ({ text, hint, style }: Props) => (
  <View style={styles.row}>
    <KorText text={text} containerStyle={styles.text} style={[styles.label, style]} />
    <CommonTooltip content={hint} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  text: { flexShrink: 1 },
  label: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 15,
    lineHeight: 20,
    color: AppColors.blackColor,
  },
})
