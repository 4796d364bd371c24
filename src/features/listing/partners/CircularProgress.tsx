/*
 * Draws a score as a ring with its text and a home icon in the middle. The share of value in
 * maxValue, held between 0 and 1, sets how much of the circle is painted over a pale full ring. A
 * timer can hold the ring grey for a while before it takes its colour.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type Props = {
  /**
   * Values outside 0 to maxValue are drawn as an empty or a full ring.
   */
  value: number
  /** What a full ring stands for. */
  maxValue: number
  /** The value as it is written in the middle. */
  text: string
  /**
   * Colours the icon and the text at once, and the ring after the delay.
   */
  color: string
  /** How long the ring stays grey, in milliseconds. */
  delayColorChange?: number
}

const radius = 70
const strokeWidth = 16
/**
 * A stroke spreads evenly to both sides of its path, so the path lies half a stroke inside the
 * edge: 70 - 8 = 62. At 70 the outer half would be cut off.
 */
const lineRadius = radius - strokeWidth / 2
const circumference = 2 * Math.PI * lineRadius

const line = { cx: radius, cy: radius, r: lineRadius, strokeWidth, fill: 'none' }

/** A score as a ring that fills clockwise from the bottom. */
export function CircularProgress({ value, maxValue, text, color, delayColorChange = 0 }: Props) {
  const [shownColor, setShownColor] = useState(delayColorChange > 0 ? undefined : color)
  useEffect(() => {
    const timer = setTimeout(() => setShownColor(color), delayColorChange)
    // Stops the old timer when the colour or delay changes or the ring goes away, so a late timer
    // cannot bring back an outdated colour.
    return () => clearTimeout(timer)
  }, [color, delayColorChange])

  // One dash as long as the circle is shifted back by the unfilled part. For 7.5 of 10 the
  // fraction is 0.75 and the offset a quarter of the circumference. At 0 the arc is left out, as
  // its round cap could still leave a dot.
  const fraction = Math.min(1, Math.max(0, value / maxValue))
  return (
    <View style={styles.ring} accessible role="img" aria-label={`${text} ${AppStrings.outOfTen}`}>
      <Svg width={2 * radius} height={2 * radius}>
        <Circle {...line} stroke={AppColors.secondry} strokeOpacity={0.5} />
        {fraction > 0 && (
          <Circle
            {...line}
            stroke={shownColor === color ? color : AppColors.secondry}
            strokeLinecap="round"
            strokeDasharray={[circumference, circumference]}
            strokeDashoffset={circumference * (1 - fraction)}
            transform={`rotate(90, ${radius}, ${radius})`}
          />
        )}
      </Svg>
      <View style={styles.middle}>
        <View style={styles.value}>
          <Icon iconName={iconConstants.home} size={24} color={color} />
          <TextView title={text} style={[styles.valueText, { color }]} />
        </View>
        <TextView title={AppStrings.outOfTen} style={styles.unit} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  ring: { width: 2 * radius, height: 2 * radius, alignSelf: 'center' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  value: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  valueText: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 28, lineHeight: 32 },
  unit: { fontSize: 14, lineHeight: 18, color: AppColors.outOf },
})
