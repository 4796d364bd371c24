/**
 * Where sections lie in their page, for the buttons that jump to them. A section writes its place
 * on layout; that of the page laid out last counts.
 */
export const scrollAnchors = {
  calculateLayoutForAgent: 0,
  calculateLayoutForPriceGuide: 0,
  homeEnergyLayout: 0,
}
