/*
 * Runs a timer that moves one dark dot along a row of three. Callers have to give the dots a size
 * through `dotStyle`, as the styles here only set colours.
 */
import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'

const dots = [0, 1, 2]

type Props = {
  style?: StyleProp<ViewStyle>
  dotStyle?: StyleProp<ViewStyle>
  darkDotStyle?: StyleProp<ViewStyle>
}

/** Three dots that turn dark one after the other. */
export function LoadingDots({ style, dotStyle, darkDotStyle = styles.darkDot }: Props) {
  const [darkDot, setDarkDot] = useState(0)

  // The update works from the previous value, so one timer can serve all renders. It goes 0, 1, 2
  // and back to 0, a round of 600 ms. Without the cleanup it would run on after unmounting.
  useEffect(() => {
    const timer = setInterval(() => setDarkDot((dot) => (dot + 1) % dots.length), 200)
    return () => clearInterval(timer)
  }, [])

  return (
    <View style={[styles.row, style]}>
      {dots.map((dot) => (
        <View key={dot} style={[styles.dot, dotStyle, dot === darkDot && darkDotStyle]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { backgroundColor: AppColors.iconColor },
  darkDot: { backgroundColor: AppColors.darkColor },
})
