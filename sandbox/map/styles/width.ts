import type { ExpressionSpecification } from 'maplibre-gl'

/** Line widths that double with each zoom, as things on the ground do: zoom, width, zoom, width, … */
export const width = (...stops: number[]): ExpressionSpecification =>
  ['interpolate', ['exponential', 1.6], ['zoom'], ...stops] as unknown as ExpressionSpecification
