import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Calendar from 'react-native-calendars/src/calendar'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { type IconName, iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Touchable } from '#/ui/controls/Touchable'
import { NativeModalView } from '#/ui/overlays/NativeModalView'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'
import {
  getExpiryRange,
  getStartDate,
  monthLabel,
  shiftMonth,
  startOfMonth,
} from './calendar-dates'
import { formatDateAU } from './pre-approval'

type Props = {
  label: string
  /** Empty until a day is chosen. */
  value: string
  /** Told a day as "2025-03-31". */
  onChange: (date: string) => void
  disabled: boolean
}

const placeholder = 'DD/MM/YYYY'

/** The last day of a pre-approval, to choose from a calendar. */
export function DatePickerInput({ label, value, onChange, disabled }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const text = formatDateAU(value)
  return (
    <View style={styles.block}>
      <KorText text={label} style={styles.label} />
      <Touchable
        style={[styles.field, disabled && styles.readOnly]}
        disabled={disabled}
        aria-label={`${label}, ${text || 'choose a date'}`}
        onPress={() => setIsOpen(true)}
      >
        <Icon iconName={iconConstants.calendar} size={20} color={AppColors.iconColor} />
        <KorText
          text={text || placeholder}
          containerStyle={styles.value}
          style={!text && styles.placeholder}
        />
        <Icon iconName={iconConstants.chevrondown} size={23} color={AppColors.iconColor} />
      </Touchable>
      <KorText
        text="Standard pre-approvals last 90 days. We'll help you track this status."
        style={styles.note}
      />
      <NativeModalView
        visible={isOpen}
        onRequestClose={() => setIsOpen(false)}
        backdropColor={AppColors.modalbackgroundcolor}
        backdropOpacity={1}
      >
        <DateChoice
          value={value}
          onCancel={() => setIsOpen(false)}
          onConfirm={(date) => {
            setIsOpen(false)
            onChange(date)
          }}
        />
      </NativeModalView>
    </View>
  )
}

type ChoiceProps = { value: string; onCancel: () => void; onConfirm: (date: string) => void }

function DateChoice({ value, onCancel, onConfirm }: ChoiceProps) {
  const [range] = useState(getExpiryRange)
  const [date, setDate] = useState(() => getStartDate(value, range))
  const [month, setMonth] = useState(() => startOfMonth(date))
  const previous = shiftMonth(month, -1, range)
  const next = shiftMonth(month, 1, range)

  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <MonthArrow
          iconName={iconConstants.chevronleft}
          label="Previous month"
          month={previous}
          onPress={setMonth}
        />
        <KorText text={monthLabel(month)} style={styles.month} role="heading" aria-live="polite" />
        <MonthArrow
          iconName={iconConstants.chevronright}
          label="Next month"
          month={next}
          onPress={setMonth}
        />
      </View>
      <Calendar
        initialDate={month}
        minDate={range.earliest}
        maxDate={range.latest}
        markedDates={{ [date]: { selected: true } }}
        onDayPress={({ dateString }) => setDate(dateString)}
        enableSwipeMonths
        // A swipe asks the same way as the calendar's own arrows would.
        onPressArrowLeft={() => previous && setMonth(previous)}
        onPressArrowRight={() => next && setMonth(next)}
        hideArrows
        hideExtraDays
        renderHeader={() => null}
        theme={calendarTheme}
      />
      <View style={styles.line}>
        <Button
          buttonTitle={AppStrings.cancel}
          buttonTitleStyle={styles.cancelTitle}
          containerStyle={styles.cancel}
          onPress={onCancel}
        />
        <Button
          buttonTitle="Confirm"
          containerStyle={styles.confirm}
          onPress={() => onConfirm(date)}
        />
      </View>
    </View>
  )
}

type ArrowProps = {
  iconName: IconName
  label: string
  /** None where the range ends. */
  month: string | undefined
  onPress: (month: string) => void
}

const MonthArrow = ({ iconName, label, month, onPress }: ArrowProps) => (
  <Touchable
    style={[styles.arrow, !month && styles.disabled]}
    disabled={!month}
    aria-label={label}
    onPress={() => month && onPress(month)}
  >
    <Icon iconName={iconName} size={20} color={AppColors.blackColor} />
  </Touchable>
)

const calendarTheme = {
  selectedDayBackgroundColor: AppColors.primary,
  selectedDayTextColor: AppColors.white,
  todayTextColor: AppColors.primary,
  dayTextColor: AppColors.blackColor,
  textDisabledColor: AppColors.grayShade3,
  textSectionTitleColor: AppColors.grayShade5,
  textDayFontFamily: FONT_FAMILY.SANS_REGULAR,
  textDayHeaderFontFamily: FONT_FAMILY.SANS_MEDIUM,
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
    backgroundColor: AppColors.white,
  },
  readOnly: { backgroundColor: AppColors.whiteShade1 },
  value: { flex: 1 },
  placeholder: { fontSize: 14, color: AppColors.placeholderColor },
  note: { fontSize: 12, lineHeight: 16, color: AppColors.grayShade13 },
  card: {
    alignSelf: 'stretch',
    gap: 12,
    margin: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: AppColors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, lineHeight: 22 },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: AppColors.divider,
  },
  disabled: { opacity: 0.4 },
  cancel: { borderColor: AppColors.transparent, backgroundColor: AppColors.transparent },
  cancelTitle: { color: AppColors.blackColor },
  confirm: { paddingHorizontal: 20 },
})
