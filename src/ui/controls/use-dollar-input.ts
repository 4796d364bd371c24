import { useState } from 'react'
import { keepCursor } from './keep-cursor'

/** Whole dollars, without what a person puts around them: "$0,650,000.50" gives "650000". */
export const readDollars = (text: string): string =>
  text
    .replace(/\..*/s, '')
    .replace(/\D/g, '')
    .replace(/^0+(?=\d)/, '')

/**
 * Props of a text field that lays an amount of dollars out while it is typed. The first digit takes
 * the place of the amount that the field held before.
 */
export function useDollarInput(amountText: string, onChangeDollars: (digits: string) => void) {
  /** A typed point stays behind its amount, or the cents that follow would join the dollars. */
  const [dollarsWithPoint, setDollarsWithPoint] = useState<string>()

  return {
    value: amountText + (readDollars(amountText) === dollarsWithPoint ? '.' : ''),
    onChangeText(text: string) {
      const dollars = readDollars(text)
      setDollarsWithPoint(text.includes('.') ? dollars : undefined)
      onChangeDollars(dollars)
    },
    onChange: keepCursor,
    onBlur: () => setDollarsWithPoint(undefined),
    inputMode: 'numeric' as const,
    selectTextOnFocus: true,
  }
}
