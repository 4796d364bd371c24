import type { ReactNode } from 'react'
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { withFontFace } from './font-face'
import { tellLines } from './line-count'
import type { TellLines } from './use-clipped-text'

/** What the app's text widgets take besides their text. */
export type TextWidgetProps = {
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** How many lines to show before the text is cut; none or 0 shows all. */
  numberOfLines?: number
  /** Told the lines drawn, after each layout of the text. */
  getNoOfLines?: TellLines
  /** Whether a red asterisk follows the text. */
  astrick?: boolean
} & Pick<TextProps, 'role' | 'aria-label' | 'aria-live' | 'maxFontSizeMultiplier'>

type Props = Omit<TextWidgetProps, 'containerStyle' | 'astrick'> & {
  children: ReactNode
  /** The style of the asterisk, if one is to follow. */
  asterisk?: TextStyle | false
}

/** A text and, if wanted, the asterisk that marks it as required. */
export function MarkedText({
  children,
  style,
  numberOfLines,
  getNoOfLines,
  asterisk,
  ...rest
}: Props) {
  const tell: TellLines = (lines, areEmpty) =>
    getNoOfLines?.(Math.min(lines, numberOfLines || lines), areEmpty)
  const text = (
    <Text
      {...rest}
      {...(getNoOfLines && tellLines(tell))}
      ellipsizeMode="tail"
      numberOfLines={numberOfLines}
      style={[withFontFace(style), asterisk && styles.marked]}
    >
      {children}
    </Text>
  )
  if (!asterisk) return text
  return (
    <View style={styles.row}>
      {text}
      <Text style={asterisk}>*</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  marked: { flexShrink: 1 },
})
