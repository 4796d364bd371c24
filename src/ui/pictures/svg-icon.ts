import { AppColors } from '#/theme/colors'
import { type IconName, icon, iconFrames } from '#/theme/icons'

type Size = number | string

export type IconLook = {
  /** A name of the icon table. */
  iconName?: string
  /** The stroke of an outlined icon. */
  color?: string
  size?: number
  viewBox?: string
  fillColor?: string
  strokeWidth?: number | string
  /** Given together they make an icon that is not square. */
  height?: number
  width?: number
  /** Draws a filled icon, without outline. */
  noStroke?: boolean
}

const outlined = (
  width: Size,
  height: Size,
  color: string,
  name: string,
  viewBox: string,
  fill: string | undefined,
  strokeWidth: Size,
) =>
  `<svg width="${width}" height="${height}" stroke="${color}" stroke-width="${strokeWidth}" ` +
  `stroke-linecap="round" stroke-linejoin="round" viewBox="${viewBox}" fill="${fill ?? 'none'}" ` +
  `xmlns="http://www.w3.org/2000/svg">${drawingOf(name, fill)}</svg>`

/** The text of an outlined icon. */
export const svgIcon = (
  size: Size = 14,
  color: string = AppColors.shadowColor,
  name = '',
  viewBox = frameOf(name),
  fill?: string,
  strokeWidth: Size = '1.5',
): string => outlined(size, size, color, name, viewBox, fill, strokeWidth)

/** The text of an outlined icon that is not square. */
export const svgWithCustomHeightWidth = (
  height: Size = 16,
  width: Size = 14,
  color: string = AppColors.shadowColor,
  name = '',
  viewBox = '0 0 16 14',
  fill?: string,
  strokeWidth: Size = '1.5',
): string => outlined(width, height, color, name, viewBox, fill, strokeWidth)

/** The text of a filled icon; a fill colour replaces the drawing's own. */
export function svgIconNoStroke(
  size: Size = 14,
  color: string = AppColors.shadowColor,
  name = '',
  viewBox = frameOf(name),
  fill?: string,
): string {
  const drawing = drawingOf(name, fill)
  const recoloured =
    fill && fill !== 'none' ? drawing.replace(/\bfill="[^"]*"/g, () => `fill="${fill}"`) : drawing
  return (
    `<svg width="${size}" height="${size}" viewBox="${viewBox}" fill="${fill ?? color}" ` +
    `xmlns="http://www.w3.org/2000/svg">${recoloured}</svg>`
  )
}

/** The text of the icon that is meant, or nothing for a name that the icon table lacks. */
export function textOfIcon({ iconName: name, ...look }: IconLook): string | undefined {
  if (!name || !(name in icon(look.fillColor ?? 'none'))) return undefined
  const { color, size, viewBox, fillColor = 'none', strokeWidth, height, width, noStroke } = look
  if (height && width) {
    return svgWithCustomHeightWidth(height, width, color, name, viewBox, fillColor, strokeWidth)
  }
  if (noStroke) return svgIconNoStroke(size, color, name, viewBox, fillColor)
  return svgIcon(size, color, name, viewBox, fillColor, strokeWidth)
}

const drawingOf = (name: string, fill?: string): string => icon(fill)[name] ?? ''

/** What the drawing fills. */
const frameOf = (name: string): string => iconFrames[name as IconName] ?? '0 0 20 20'
