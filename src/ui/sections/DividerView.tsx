/*
 * Draws a thin coloured line inside a box whose outer spacing the caller can override. The
 * orientation decides which side the thickness sets, and the layout determines the other.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'

type Props = {
  containerStyle?: StyleProp<ViewStyle>
  color?: string
  thickness?: number | string
  orientation?: 'horizontal' | 'vertical'
}

/** A thin line between two contents. */
export function DividerView({
  containerStyle,
  color = AppColors.secondry,
  thickness = '1',
  orientation = 'horizontal',
}: Props) {
  // Text such as '2' becomes 2, but '2px' would become NaN, so only plain numbers fit.
  const size = Number(thickness)
  const line = orientation === 'vertical' ? [styles.vertical, { width: size }] : [{ height: size }]
  return (
    <View style={[styles.container, containerStyle]}>
      <View style={[line, { backgroundColor: color }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  container: { marginVertical: 12 },
  vertical: { flexGrow: 1 },
})
