/** Ids and pages of a link. Past the safe range a number would silently name another thing. */
export function toWholeNumber(text: string | undefined): number | undefined {
  const number = text && /^\d+$/.test(text) ? Number(text) : Number.NaN
  return Number.isSafeInteger(number) ? number : undefined
}
