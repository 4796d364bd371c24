import { isValidElement, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { decodeHtmlEntities } from './html-entities'
import { MarkedText, type TextWidgetProps } from './MarkedText'

type Props = TextWidgetProps & { title?: string | number | boolean | null | ReactElement }

/** A text with its HTML entities decoded, since many texts of the API carry them. */
export function TextView({ title, style, containerStyle, astrick, ...rest }: Props) {
  return (
    <View style={containerStyle}>
      {title ? (
        <MarkedText
          {...rest}
          style={[styles.defaultStyle, style]}
          asterisk={astrick && styles.asteriskStyle}
        >
          {isValidElement(title) ? title : decodeHtmlEntities(String(title))}
        </MarkedText>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  defaultStyle: {
    fontSize: 16,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    color: AppColors.blackColor,
  },
  asteriskStyle: { color: AppColors.cgRed, paddingLeft: 5 },
})
