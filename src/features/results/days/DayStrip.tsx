import dayjs from 'dayjs'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { WIDTH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { isTodayDate } from '#/ui/display/property-times'
import { useTimely } from '#/ui/display/use-timely'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

export type DayEntry = { date: string; eventCount: number }

type Props = {
  data: readonly DayEntry[]
  selectedDate?: string
  onPress: (date: string, index: number) => void
}

const visibleDays = 6

/** The days on offer. Only its two buttons move it. */
export function Calendar({ data, selectedDate, onPress }: Props) {
  const strip = useRef<ScrollView>(null)
  const [first, setFirst] = useState(0)

  const showFrom = (index: number) => {
    strip.current?.scrollTo({ x: index * dayWidth, animated: true })
    setFirst(index)
  }

  useEffect(() => {
    const chosen = data.findIndex(({ date }) => isSameDay(date, selectedDate))
    if (chosen < 0) return
    const timer = setTimeout(() => {
      const index = chosen < visibleDays ? 0 : chosen
      strip.current?.scrollTo({ x: index * dayWidth, animated: true })
      setFirst(index)
    }, 50)
    return () => clearTimeout(timer)
  }, [data, selectedDate])

  return (
    <View style={styles.bar}>
      <StepButton
        iconName={iconConstants.chevronleft}
        size={19}
        label="Earlier days"
        isEnabled={first > 0}
        onPress={() => showFrom(first - 1)}
      />
      <ScrollView
        ref={strip}
        horizontal
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        role="tablist"
      >
        {data.map((day, index) => (
          <CalendarItem
            // biome-ignore lint/suspicious/noArrayIndexKey: a day is its place in the strip
            key={`calenderitem-${index}`}
            {...day}
            index={index}
            isSelected={isSameDay(day.date, selectedDate)}
            onPress={onPress}
          />
        ))}
      </ScrollView>
      <StepButton
        iconName={iconConstants.chevronright}
        size={22}
        label="Later days"
        isEnabled={first + visibleDays < data.length}
        onPress={() => showFrom(first + 1)}
      />
    </View>
  )
}

const isSameDay = (date: string, other: string | undefined) =>
  Boolean(other) && dayjs(date).isSame(dayjs(other), 'day')

type StepProps = {
  iconName: string
  size: number
  label: string
  isEnabled: boolean
  onPress: () => void
}

const StepButton = ({ iconName, size, label, isEnabled, onPress }: StepProps) => (
  <Touchable
    style={[styles.step, !isEnabled && styles.disabledStep]}
    disabled={!isEnabled}
    onPress={onPress}
    aria-label={label}
  >
    <Icon iconName={iconName} size={size} color={AppColors.blackColor} />
  </Touchable>
)

type DayProps = DayEntry & {
  index: number
  isSelected: boolean
  onPress: (date: string, index: number) => void
}

export function CalendarItem({ date, index, isSelected, onPress }: DayProps) {
  const text = useTimely(() => (isTodayDate(date) ? 'Today' : dayjs(date).format('ddd\nDD')))
  return (
    <Touchable
      style={styles.day}
      onPress={() => onPress(date, index)}
      accessibilityRole="tab"
      aria-selected={isSelected}
      aria-label={`${text.replace('\n', ' ')}, ${dayjs(date).format('dddd D MMMM')}`}
    >
      <View style={styles.dayText}>
        <TextView
          title={text}
          style={styles.text}
          numberOfLines={2}
          maxFontSizeMultiplier={largestScale}
        />
      </View>
      <View style={[styles.mark, isSelected && styles.selectedMark]} />
    </Touchable>
  )
}

const height = 76
const dayWidth = (0.8 * WIDTH) / visibleDays
/** "Today" would break beyond the first, two lines would not fit beyond the second. */
const largestScale = Math.min(dayWidth / 42, 1.9)

const styles = StyleSheet.create({
  bar: {
    height,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
    paddingHorizontal: 2,
    backgroundColor: AppColors.white,
  },
  strip: { flexGrow: 0, width: 0.8 * WIDTH },
  step: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: AppColors.whiteShade1,
  },
  disabledStep: { opacity: 0.4 },
  day: { width: dayWidth, height },
  dayText: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, lineHeight: 18, textAlign: 'center' },
  mark: { height: 5, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  selectedMark: { backgroundColor: AppColors.primary },
})
