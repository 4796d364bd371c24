import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { css } from 'react-native-reanimated'
import Svg, { Circle, Defs, Line, LinearGradient, Path, Stop } from 'react-native-svg'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { type ChartPoint, getLinePath, getPriceScale } from './chart-geometry'
import { getTrendPrice } from './trend-texts'

type TrendChartPoint = { value: number; label: string }

type Props = {
  data?: readonly TrendChartPoint[]
  /** Draws the bubble of the point that the finger is on. */
  pointerLabelComponent?: (points: readonly TrendChartPoint[]) => ReactNode
  chartContainerStyle?: StyleProp<ViewStyle>
}

const height = 252
/** Keeps the line whole at the edges of the chart. */
const inset = 8
/** Holds the prices, left of the chart. */
const gutter = 50
/** Holds the periods, below it. */
const footer = 50
const sections = 5

/** A line of prices; a finger on it brings up what is known of the point below. */
export function TrendLineChart({
  data = [{ value: 0, label: '' }],
  pointerLabelComponent,
  chartContainerStyle,
}: Props) {
  const [width, setWidth] = useState(0)
  const [touched, setTouched] = useState<number>()
  if (data.length === 0) return null

  const isLine = data.length > 1
  const left = isLine ? gutter + inset : (gutter + width) / 2
  const spacing = isLine ? (width - inset - left) / (data.length - 1) : 0
  const prices = data.map(({ value }) => value)
  const { start, step } = getPriceScale(prices, sections)
  const toY = (price: number) =>
    height - inset - ((price - start) / (step * sections)) * (height - 2 * inset)
  const points = prices.map((price, index) => ({ x: left + index * spacing, y: toY(price) }))

  const findNearest = ({ x }: { x: number }) => {
    const nearest = spacing ? Math.round((x - left) / spacing) : 0
    return Math.min(data.length - 1, Math.max(0, nearest))
  }
  const touch = (place: { x: number }) => setTouched(findNearest(place))
  const tap = Gesture.Tap()
    .runOnJS(true)
    .onEnd((place) => {
      const nearest = findNearest(place)
      setTouched(nearest === touched ? undefined : nearest)
    })
  // Up and down the finger scrolls the page.
  const drag = Gesture.Pan()
    .activeOffsetX([-5, 5])
    .failOffsetY([-10, 10])
    .runOnJS(true)
    .onStart(touch)
    .onUpdate(touch)

  const touchedPoint = touched === undefined ? undefined : points[touched]
  const touchedData = touched === undefined ? undefined : data[touched]

  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)} touchAction="pan-y">
      <View
        style={[styles.chart, chartContainerStyle]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {Array.from({ length: sections + 1 }, (_, index) => start + index * step).map((price) => (
          <View key={price} style={[styles.rule, { top: toY(price) - ruleHeight / 2 }]}>
            <Text style={[styles.axisText, styles.price]} maxFontSizeMultiplier={1.3}>
              {getTrendPrice(price)}
            </Text>
            <View style={styles.dashes} />
          </View>
        ))}
        <Animated.View
          style={[styles.line, isLine && appearing.line]}
          accessible
          role="img"
          aria-label={data.map(({ value, label }) => `${label} ${getTrendPrice(value)}`).join(', ')}
        >
          {width > 0 && <Drawing width={width} points={points} touched={touchedPoint} />}
        </Animated.View>
        {width > 0 &&
          data.map(({ label }, index) => (
            <Text
              key={label}
              style={[styles.axisText, styles.period, { left: left + index * spacing - 42 }]}
              maxFontSizeMultiplier={1.3}
            >
              {label}
            </Text>
          ))}
        {touchedPoint && touchedData && (
          <View style={[styles.bubble, getBubblePlace(touchedPoint, width)]}>
            {pointerLabelComponent?.([touchedData])}
          </View>
        )}
      </View>
    </GestureDetector>
  )
}

type DrawingProps = { width: number; points: readonly ChartPoint[]; touched?: ChartPoint }

function Drawing({ width, points, touched }: DrawingProps) {
  const [first, last] = [points[0], points.at(-1)]
  const line = getLinePath(points)
  return (
    <Svg width={width} height={height}>
      <Defs>
        <LinearGradient id="below" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={AppColors.darkCerulean} stopOpacity={0.12} />
          <Stop offset="1" stopColor={AppColors.darkCerulean} stopOpacity={0.01} />
        </LinearGradient>
      </Defs>
      {points.length > 1 ? (
        <>
          <Path d={`${line}V${height - inset}H${first?.x}Z`} fill="url(#below)" />
          <Path d={line} fill="none" stroke={AppColors.darkCerulean} strokeWidth={2} />
        </>
      ) : (
        <Circle cx={last?.x} cy={last?.y} r={4} fill={AppColors.darkCerulean} />
      )}
      {touched && (
        <>
          <Line
            x1={touched.x}
            x2={touched.x}
            y1={0}
            y2={height}
            stroke={AppColors.divider}
            strokeWidth={1}
          />
          <Circle cx={touched.x} cy={touched.y} r={6} fill={AppColors.darkCerulean} />
        </>
      )}
    </Svg>
  )
}

const bubbleWidth = 180
const bubbleGap = 12

/** Beside its point where there is more room, and within the chart. */
const getBubblePlace = ({ x, y }: ChartPoint, width: number) => ({
  left: Math.min(width - bubbleWidth, Math.max(0, x - bubbleWidth / 2)),
  ...(y > height / 2 ? { bottom: footer + height - y + bubbleGap } : { top: y + bubbleGap }),
})

const appearing = css.create({
  line: {
    animationName: { from: { width: '0%' }, to: { width: '100%' } },
    animationDuration: '1s',
  },
})

const ruleHeight = 16

const styles = StyleSheet.create({
  chart: { height: height + footer },
  rule: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: ruleHeight,
    flexDirection: 'row',
    alignItems: 'center',
  },
  dashes: { flex: 1, borderTopWidth: 1, borderStyle: 'dashed', borderColor: AppColors.divider },
  axisText: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 10,
    lineHeight: 12,
    color: AppColors.iconColor,
  },
  price: { width: gutter, paddingRight: 6, textAlign: 'right' },
  line: { position: 'absolute', top: 0, left: 0, width: '100%', height, overflow: 'hidden' },
  /** Slanted up to its point, since it is wider than the room between two. */
  period: {
    position: 'absolute',
    top: height + 20,
    width: 56,
    textAlign: 'right',
    transform: [{ rotate: '-60deg' }],
  },
  bubble: { position: 'absolute', width: bubbleWidth, pointerEvents: 'none' },
})
