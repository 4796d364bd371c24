import { getConfidenceText, getLevelColor } from '../display/estimate-display'

/** How an estimate's confidence band is worded and coloured. */
export function describeConfidence(band: string) {
  // Bands come as LOW_MEDIUM, levels are called low-medium.
  const level = band.replace('_', '-')
  const text = getConfidenceText(band)
  return { level, text, label: band && `${text} confidence`, ...getLevelColor(level) }
}
