/*
 * Shows the steps of a loan as full-height pages in a paging scroll view, with a row of numbered
 * circles above it. One shared value holds the scroll offset in pixels: the scroll handler writes
 * it, and the row, its circles and the pages read it in animated styles, so scrolling moves them
 * without a React render. Together with the height of a page, that offset tells how near each step
 * is. A press on a page's button goes back up to the parent, which opens the step's target.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Button } from '#/ui/controls/Button'
import { ImageView } from '#/ui/pictures/ImageView'
import { KorText } from '#/ui/text/KorText'
import type { HomeLoanCategoryInfo } from './home-loan-categories'
import type { HomeLoanStep } from './home-loan-steps'
import {
  aroundStep,
  circleSize,
  getCompleted,
  getCurrentStep,
  getRowOffset,
  getSectionHeight,
} from './step-motion'
import { useOpenTarget } from './targets'

/**
 * Only the category's title and subtitle are shown here. The order of the steps gives their
 * numbers, and their titles serve as React keys, so a title must not occur twice in one list.
 */
type Props = { category: HomeLoanCategoryInfo; steps: readonly HomeLoanStep[] }

/** The way to a loan: a page for each step, below the numbers that tell how far the user is. */
export function ParallaxStepper({ category, steps }: Props) {
  const { width, height: windowHeight } = useWindowDimensions()
  // A hook, so it is called here once and not in the press handlers, which use the function it
  // returns.
  const openTarget = useOpenTarget()
  // The scroll view, every page and the step arithmetic must use this same height. Paging stops at
  // multiples of the scroll view's height, so a page of another height would come to rest between
  // two steps.
  const height = getSectionHeight(windowHeight)
  const scrolled = useSharedValue(0)
  // Runs on the UI thread and is the only writer of the offset.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.y))

  return (
    <View style={styles.guide}>
      <View style={styles.header}>
        <KorText text={category.title} style={styles.title} role="heading" />
        <KorText text={category.subtitle} style={styles.subtitle} />
      </View>
      <StepRow steps={steps} scrolled={scrolled} height={height} width={width} />
      <Animated.ScrollView
        style={{ height, flexGrow: 0 }}
        onScroll={onScroll}
        scrollEventThrottle={16}
        pagingEnabled
        decelerationRate="fast"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
      >
        {steps.map((step, index) => (
          <ParallaxSection
            key={step.title}
            step={step}
            index={index}
            scrolled={scrolled}
            height={height}
            onPress={() => openTarget(step.target)}
          />
        ))}
      </Animated.ScrollView>
    </View>
  )
}

/**
 * What a part needs to relate the scroll offset to a step: the offset itself and the height of one
 * page, both in the same unit.
 */
type Motion = { scrolled: SharedValue<number>; height: number }

type RowProps = Motion & { steps: readonly HomeLoanStep[]; width: number }

/**
 * Lays the steps out in a row wider than the screen and slides that row behind a window that hides
 * the rest.
 */
function StepRow({ steps, scrolled, height, width }: RowProps) {
  // Two columns fill the screen. On a width of 400 each takes 200, and five steps make a row of
  // 1000.
  const column = width / 2
  // The line runs from the right edge of the first circle to the left edge of the last. Circles
  // sit in the middle of their columns, so with five columns of 200 the centres are 800 apart, and
  // half a circle goes off at both ends.
  const lineLength = column * (steps.length - 1) - circleSize
  const offset = useDerivedValue(() =>
    getRowOffset(getCurrentStep(scrolled.get(), height, steps.length), steps.length, width),
  )
  // The minus sign moves the row to the left, which brings later steps into view. The timing makes
  // it glide to a new offset instead of jumping there.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(-offset.get()) }],
  }))
  const progress = useAnimatedStyle(() => {
    // The last page starts at one height less than the whole content, hence the minus one. With
    // five pages of 500, an offset of 1000 gives 1000 / 2000, half of the line. It takes at least
    // two steps, or the divisor would be zero.
    const share = scrolled.get() / ((steps.length - 1) * height)
    // A scroll view that bounces reports offsets below zero and past the end. The limits keep the
    // line between empty and full.
    return { width: lineLength * Math.min(1, Math.max(0, share)) }
  })

  return (
    <View style={styles.rowWindow}>
      <Animated.View style={[styles.row, { width: column * steps.length }, place]}>
        <View style={[styles.line, { left: (column + circleSize) / 2, width: lineLength }]}>
          <Animated.View style={[styles.progress, progress]} />
        </View>
        {steps.map((step, index) => (
          <ParallaxStepItem
            key={step.title}
            title={step.title}
            index={index}
            scrolled={scrolled}
            height={height}
            width={column}
          />
        ))}
      </Animated.View>
    </View>
  )
}

type ItemProps = Motion & { title: string; index: number; width: number }

function ParallaxStepItem({ title, index, scrolled, height, width }: ItemProps) {
  // Weight of the step as the current one, from 0 to 1. The styles below blend their colours, size
  // and opacity by it.
  const active = useDerivedValue(() => aroundStep(scrolled.get(), index, height, [0, 1, 0]))
  const completed = useDerivedValue(() => getCompleted(scrolled.get(), index, height))

  // The border takes the larger of both weights, so it is blue for a current step as well as for a
  // completed one, while the fill follows completion alone. The scale runs from 0.98 to 1.02.
  const circle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(completed.get(), [0, 1], [paleGrey, blue]),
    borderColor: interpolateColor(Math.max(active.get(), completed.get()), [0, 1], [grey, blue]),
    transform: [{ scale: 0.98 + 0.04 * active.get() }],
  }))
  // The number fades out by as much as the check mark fades in, since both opacities add up to 1.
  // The check mark lies over the number.
  const number = useAnimatedStyle(() => ({
    color: interpolateColor(active.get(), [0, 1], [darkGrey, blue]),
    opacity: 1 - completed.get(),
  }))
  const check = useAnimatedStyle(() => ({ opacity: completed.get() }))
  const label = useAnimatedStyle(() => ({
    color: interpolateColor(active.get(), [0, 1], [darkGrey, blue]),
    opacity: 0.7 + 0.3 * active.get(),
  }))

  return (
    <View style={[styles.item, { width }]}>
      <Animated.View style={[styles.circle, circle]}>
        <Animated.Text style={[styles.number, number]} allowFontScaling={false}>
          {index + 1}
        </Animated.Text>
        <Animated.Text style={[styles.check, check]} allowFontScaling={false} aria-hidden>
          ✓
        </Animated.Text>
      </Animated.View>
      <Animated.Text style={[styles.label, label]} numberOfLines={2} maxFontSizeMultiplier={1.2}>
        {title}
      </Animated.Text>
    </View>
  )
}

/**
 * Indexed by the position of a step. A sixth step would need a sixth word, as the line above its
 * heading would otherwise read "STEP undefined".
 */
const stepNumbers = ['ONE', 'TWO', 'THREE', 'FOUR', 'FIVE']

type SectionProps = Motion & { step: HomeLoanStep; index: number; onPress: () => void }

function ParallaxSection({ step, index, scrolled, height, onPress }: SectionProps) {
  // Both triples belong together: at the middle value the texts are fully opaque and not shifted.
  const texts = useAnimatedStyle(() => ({
    opacity: aroundStep(scrolled.get(), index, height, [0, 1, 0]),
    transform: [{ translateY: aroundStep(scrolled.get(), index, height, [30, 0, -20]) }],
  }))
  // The picture moves twice as far as the texts, as if it were nearer.
  const picture = useAnimatedStyle(() => ({
    opacity: aroundStep(scrolled.get(), index, height, [0, 1, 0.2]),
    transform: [{ translateY: aroundStep(scrolled.get(), index, height, [60, 0, -40]) }],
  }))

  return (
    <View style={[styles.section, { height }]}>
      <Animated.View style={[styles.texts, texts]}>
        <KorText
          text={`STEP ${stepNumbers[index]}`}
          style={styles.kicker}
          maxFontSizeMultiplier={largestScale}
        />
        <KorText
          text={step.heading}
          style={styles.heading}
          role="heading"
          maxFontSizeMultiplier={largestScale}
        />
        <KorText
          text={step.description}
          style={styles.description}
          maxFontSizeMultiplier={largestScale}
        />
        <Button
          buttonTitle={step.cta}
          buttonTitleStyle={styles.buttonTitle}
          containerStyle={styles.button}
          onPress={onPress}
        />
      </Animated.View>
      <Animated.View style={[styles.pictureBox, picture]}>
        <ImageView
          imageSource={{ uri: step.image }}
          size="fill"
          imageContainer={styles.picture}
          resizeMode="contain"
        />
      </Animated.View>
    </View>
  )
}

/** Larger texts would not fit into a step's page. */
const largestScale = 1.4

/**
 * Both ends of the colour blends in the circles and labels. The components above may use these
 * constants because they render only after the module has loaded.
 */
const paleGrey = AppColors.whiteShade1
const grey = AppColors.grayShade3
const darkGrey = AppColors.placeholderColor
const blue = AppColors.blueShade1

/**
 * The line is 2 high and starts 1 above the middle of a circle: with a circle of 40 it would cover
 * 19 to 21. The top padding of the window leaves room for a circle that is scaled up, which the
 * hidden overflow would cut off. Two lines of a label take 36 at the normal font size, so its
 * minimum height keeps short and long titles equally tall.
 */
const styles = StyleSheet.create({
  guide: { gap: 16, marginTop: 40, backgroundColor: AppColors.white },
  header: { gap: 4, paddingHorizontal: 16 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 22,
    lineHeight: 28,
    textAlign: 'center',
    color: AppColors.blackColor,
  },
  subtitle: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  rowWindow: { overflow: 'hidden', paddingTop: 2 },
  row: { flexDirection: 'row' },
  line: {
    position: 'absolute',
    top: circleSize / 2 - 1,
    height: 2,
    overflow: 'hidden',
    backgroundColor: AppColors.grayShade7,
  },
  progress: { height: 2, backgroundColor: AppColors.primary },
  item: { alignItems: 'center', gap: 6 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: circleSize,
    height: circleSize,
    borderWidth: 1,
    borderRadius: circleSize / 2,
  },
  number: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16 },
  check: { position: 'absolute', fontSize: 18, fontWeight: 'bold', color: AppColors.white },
  label: {
    minHeight: 40,
    paddingHorizontal: 12,
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 18,
    textAlign: 'center',
  },
  section: { justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
  texts: { gap: 10 },
  kicker: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 12,
    lineHeight: 16,
    letterSpacing: 1,
    color: AppColors.primary,
  },
  heading: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 22,
    lineHeight: 28,
    color: AppColors.blackColor,
  },
  description: { fontSize: 15, lineHeight: 22 },
  button: { borderRadius: 4, borderColor: AppColors.grayShade7, backgroundColor: AppColors.white },
  buttonTitle: { color: AppColors.blackColor },
  pictureBox: { flexShrink: 1, height: 240 },
  picture: { flex: 1, borderRadius: 8, overflow: 'hidden' },
})
