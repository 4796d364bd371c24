export const emptyCode: readonly string[] = ['', '', '', '']

/** Whether every cell holds a digit. */
export const validateOTP = (cells: unknown): boolean =>
  Array.isArray(cells) &&
  cells.length === emptyCode.length &&
  cells.every((cell) => !Number.isNaN(Number.parseInt(cell, 10)))

/** The code as the back end takes it: one number, without the zeros that it begins with. */
export const transformOTP = (cells: readonly string[]): number =>
  validateOTP(cells) ? Number.parseInt(cells.join(''), 10) : 0

type Entry = { cells: string[]; next: number }

/**
 * What a text in the field of one cell does to the code. One digit replaces that cell; a pasted or
 * autofilled code fills the cells from the first one on. Nothing for a text without digits.
 */
export function enterText(
  cells: readonly string[],
  index: number,
  text: string,
): Entry | undefined {
  const replace = (from: number, digits: string) =>
    cells.map((cell, at) => digits[at - from] ?? cell)

  if (!text) return { cells: cells.with(index, ''), next: index }
  const digits = text.replace(/\D/g, '')
  if (!digits) return undefined

  const held = cells[index]
  // Typed before the focus has moved on, a digit belongs into the next cell.
  const isAhead = digits[0] === held && cells[index + 1] === ''
  // Otherwise the field shows what the cell held before, with the new digit in front of it or behind.
  if (held && digits.length === 2 && !isAhead) {
    const typed = digits[0] === held ? digits[1] : digits[0]
    return { cells: replace(index, typed ?? ''), next: index + 1 }
  }
  const start = digits.length >= cells.length ? 0 : index
  return { cells: replace(start, digits), next: start + digits.length }
}
