/** The units of short amounts, largest first. */
export const shortUnits = [
  { size: 1e12, letter: 'T' },
  { size: 1e9, letter: 'B' },
  { size: 1e6, letter: 'M' },
  { size: 1e3, letter: 'K' },
] as const

/** Below a thousand the unit is 1 and has no letter. */
export const shortUnitOf = (value: number) =>
  shortUnits.find(({ size }) => Math.abs(value) >= size) ?? { size: 1, letter: '' }

/** "650K" or "1.50M"; a number below 1 stays a number. */
export function formatPrice(value: number, decimals = 2): string | number {
  if (!(Math.abs(value) >= 1)) return value
  const { size, letter } = shortUnitOf(value)
  return `${value % size === 0 ? value / size : inUnits(value, size, decimals)}${letter}`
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
