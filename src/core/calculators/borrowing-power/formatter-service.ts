/**
 * Turns numbers into Australian-style text, with money in whole dollars: 517_000 becomes $517,000.
 */
const dollars = new Intl.NumberFormat('en-AU', {
  style: 'currency',
  currency: 'AUD',
  minimumFractionDigits: 0,
  maximumFractionDigits: 0,
})
const numbers = new Intl.NumberFormat('en-AU')

export class FormatterService {
  formatCurrency(amount: number): string {
    return dollars.format(amount)
  }

  /**
   * Expects a fraction, not a percentage: 0.0575 gives 5.75%.
   */
  formatPercentage(fraction: number): string {
    return `${(fraction * 100).toFixed(2)}%`
  }

  formatNumber(value: number): string {
    return numbers.format(value)
  }
}
