import { drawings } from './drawings'

export { iconFrames } from './drawings'
export { type IconName, iconConstants } from './names'

/**
 * The drawing of each icon name, as SVG elements without a root. Areas to fill take their colour
 * from the root, so one table serves every fill colour.
 */
export const icon = (_fill?: string): Readonly<Record<string, string>> => drawings
