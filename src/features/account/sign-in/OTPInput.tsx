import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet, TextInput, type TextInputKeyPressEvent, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { KorText } from '#/ui/text/KorText'
import { enterText } from './one-time-code'

export type OTPInputHandle = { clearAllInputs: () => void }

type Props = {
  ref?: Ref<OTPInputHandle>
  length: number
  /** The digits, one text for each cell. */
  value: readonly string[]
  onChange: (cells: string[]) => void
  disabled?: boolean
  autoFocus?: boolean
  onFocus?: () => void
}

/** A one-time code, a cell for each digit. */
export function OTPInput({ ref, length, value, onChange, disabled, autoFocus, onFocus }: Props) {
  const fields = useRef<(TextInput | null)[]>([])
  const [focused, setFocused] = useState<number>()

  const focus = (index: number) => fields.current[Math.min(index, length - 1)]?.focus()

  useImperativeHandle(ref, () => ({
    clearAllInputs: () => {
      onChange(Array.from({ length }, () => ''))
      focus(0)
    },
  }))

  const enter = (index: number, text: string) => {
    const entry = enterText(value, index, text)
    if (!entry) return
    onChange(entry.cells)
    const isFilled = !value.every(Boolean) && entry.cells.every(Boolean)
    if (entry.next !== index) moveTo(isFilled ? length : entry.next)
  }

  // The number pad has no key that closes it, and lies over the button below.
  const moveTo = (index: number) => (index < length ? focus(index) : Keyboard.dismiss())

  const press = (index: number, event: TextInputKeyPressEvent) => {
    const { key } = event.nativeEvent
    if (key === 'Backspace') goBack(index)
    // Some keyboards of Android tell of a key after its change, which has moved the focus already.
    if (key !== value[index] || !fields.current[index]?.isFocused()) return
    // Android and browsers tell of no change when a digit replaces itself. A browser would now type
    // it into the next cell.
    event.preventDefault()
    moveTo(index + 1)
  }

  const goBack = (index: number) => {
    if (value[index] || index === 0) return
    onChange(value.with(index - 1, ''))
    focus(index - 1)
  }

  return (
    <View style={styles.container}>
      <KorText text="Verification code" style={styles.label} astrick />
      <View style={[styles.cells, focused !== undefined && styles.focused]}>
        {Array.from({ length }, (_, index) => (
          <TextInput
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
            key={index}
            ref={(field) => {
              fields.current[index] = field
            }}
            aria-label={`Digit ${index + 1} of ${length}`}
            value={value[index]}
            onChangeText={(text) => enter(index, text)}
            onKeyPress={(event) => press(index, event)}
            onFocus={() => {
              setFocused(index)
              onFocus?.()
            }}
            onBlur={() => setFocused((current) => (current === index ? undefined : current))}
            editable={!disabled}
            autoFocus={autoFocus && index === 0}
            // The system offers the code to the first cell; the others would only confuse it.
            autoComplete={index === 0 ? 'one-time-code' : 'off'}
            keyboardType="number-pad"
            selectionColor={AppColors.quaternary}
            selectTextOnFocus
            style={[styles.cell, focused === index && styles.focused]}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { gap: 8 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14 },
  cells: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
    backgroundColor: AppColors.white,
  },
  cell: {
    width: '22%',
    padding: 0,
    borderBottomWidth: 1,
    borderColor: AppColors.blackColor,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 30,
    textAlign: 'center',
    color: AppColors.blackColor,
    // The line and the frame turn blue instead. Browsers heed the width of solid outlines only.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { borderColor: AppColors.primary },
})
