const steps = [
  [1_000_000_000_000, 'T'],
  [1_000_000_000, 'B'],
  [1_000_000, 'M'],
  [1000, 'K'],
  [1, ''],
] as const

/** "650K" or "1.50M"; a number below 1 stays a number. */
export function formatPrice(value: number, decimals = 2): string | number {
  const step = steps.find(([size]) => Math.abs(value) >= size)
  if (!step) return value
  const [size, suffix] = step
  const quotient = value / size
  return `${Number.isInteger(quotient) ? quotient : quotient.toFixed(decimals)}${suffix}`
}

export function isDecimalNumber(value: unknown): boolean {
  const number = Number(value)
  return Number.isFinite(number) && !Number.isInteger(number)
}
