/*
 * Draws two circles on the same line, a pale full one and a coloured one cut to the share, with
 * the number laid over their middle.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { TextView } from '#/ui/text/TextView'

type Props = { value: number; radius: number; strokeWidth: number }

/** A percentage in a ring that fills clockwise from the top. */
export function CircleProgress({ value, radius, strokeWidth }: Props) {
  // Keeps the ring between empty and full: 130 gives 1 and -5 gives 0. The text still shows the
  // value as it came.
  const fraction = Math.min(1, Math.max(0, value / 100))
  // A stroke lies half on each side of its line. Radius 50 and stroke 7 give 46.5, so the outer
  // edge just touches the drawing's border.
  const line = { cx: radius, cy: radius, r: radius - strokeWidth / 2, strokeWidth, fill: 'none' }
  // One dash as long as the whole circle is shifted back by the unfilled part. With 46.5 the
  // length is about 292, and 75% shifts it by about 73. The quarter turn is needed because a
  // circle's stroke starts at the right, not the top.
  const circumference = 2 * Math.PI * line.r
  return (
    <View style={styles.ring}>
      <Svg width={2 * radius} height={2 * radius}>
        <Circle {...line} stroke={AppColors.secondry} strokeOpacity={0.5} />
        <Circle
          {...line}
          stroke={AppColors.primary}
          strokeDasharray={[circumference, circumference]}
          strokeDashoffset={circumference * (1 - fraction)}
          transform={`rotate(-90, ${radius}, ${radius})`}
        />
      </Svg>
      <View style={styles.middle}>
        {/* The ring does not grow with the text. */}
        <TextView title={`${value}%`} style={styles.percentage} maxFontSizeMultiplier={1} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  ring: { marginTop: 8 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  percentage: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 24, color: AppColors.darkColor },
})
