import { getConfidenceText, getLevelColor } from '../display/estimate-display'

/** How an estimate's confidence band is worded and coloured. */
export function describeConfidence(band: string) {
  const text = getConfidenceText(band)
  // Some bands come as LOW_MEDIUM, levels are called low-medium.
  const colors = getLevelColor(band.replace('_', '-'))
  return { text, label: band && `${text} confidence`, ...colors }
}
