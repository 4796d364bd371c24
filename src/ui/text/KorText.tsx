import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { MarkedText, type TextWidgetProps } from './MarkedText'

type Props = TextWidgetProps & { text?: string | null }

/** A text drawn as it is, HTML entities included. */
export function KorText({ text, style, containerStyle, astrick, ...rest }: Props) {
  return (
    <View style={containerStyle}>
      {text === undefined || text === null ? null : (
        <MarkedText
          {...rest}
          style={[textStyles.default, style]}
          asterisk={astrick && textStyles.asterisk}
        >
          {text}
        </MarkedText>
      )}
    </View>
  )
}

const textStyles = StyleSheet.create({
  default: { fontSize: 16, color: AppColors.darkColor, fontFamily: FONT_FAMILY.SANS_REGULAR },
  asterisk: { color: AppColors.redColor, paddingLeft: 2 },
})
