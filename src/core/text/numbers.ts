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
  return `${value % size === 0 ? value / size : inUnits(value, size, decimals)}${suffix}`
}

/** Halves go up. `toFixed` alone takes 1.15 down, which as a binary fraction lies just below. */
export function inUnits(value: number, unit: number, decimals: number): string {
  const factor = 10 ** decimals
  const rounded = Math.round((Math.abs(value) * factor) / unit) / factor
  return (Math.sign(value) * rounded).toFixed(decimals)
}

export function isDecimalNumber(value: unknown): boolean {
  const number = Number(value)
  return Number.isFinite(number) && !Number.isInteger(number)
}
