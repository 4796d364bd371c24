/** Makes a decimal number of what was typed: with several points the last one counts. */
export function validateDecimalNumber(text: string): string {
  const typed = text.replace(/[^\d.]/g, '').replace(/^\./, '0.')
  const points = typed.split('.').length - 1
  if (points > 1) return typed.replace(/\.(?=.*\.)/g, '')
  return typed.replace(/(\.\d\d)\d+$/, '$1')
}
