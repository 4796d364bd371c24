const units = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
  [1, ''],
] as const

/**
 * An amount such as "1.25M". The unit is chosen before the rounding, so 999,999 is "1000.00K".
 * Amounts below 1 come back as they are.
 */
export function formatPriceForPriceEstimator(amount: number, decimals = 2): string | number {
  const unit = units.find(([size]) => Math.abs(amount) >= size)
  if (!unit) return amount
  const [size, letter] = unit
  const quotient = amount / size
  return `${Number.isInteger(quotient) ? quotient : quotient.toFixed(decimals)}${letter}`
}
