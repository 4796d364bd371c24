import type { MapImage } from '#/platform/map'
import { AppColors } from '#/theme/colors'
import { scale } from '#/theme/scaling'
import { drawCount } from './count-drawing'
import { markerSVGWidth } from './marker-kinds'

type Drawing = MapImage & { name: string }

/** What the map draws as a plain circle, without a picture. */
export type Dot = { name: string; width: number; height: number; fill: string; border: string }

/** A marker's picture. The map draws it once for all markers with the same name. */
export type MarkerPicture = Drawing | Dot

const { blackShade1, darkColor, grayShade3, primary, screenBackground, white } = AppColors
const visitedHome = AppColors.standardVisitedMarker

const drawing = (width: number, height: number, content: string, viewBox = [width, height]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
  `viewBox="0 0 ${viewBox.join(' ')}">${content}</svg>`

/** A disc that fills a square, its border inside. */
const disc = (size: number, fill: string, border = fill, borderWidth = 2) =>
  `<circle cx="${size / 2}" cy="${size / 2}" r="${(size - borderWidth) / 2}" fill="${fill}" ` +
  `stroke="${border}" stroke-width="${borderWidth}"/>`

const dotSize = 18
export const dotBorderWidth = 2

const dot = (name: string, fill: string, border: string): Dot => ({
  name,
  width: dotSize,
  height: dotSize,
  fill,
  border,
})

export const estimateDot = dot('estimate', white, darkColor)
export const visitedEstimateDot = dot('visited estimate', grayShade3, blackShade1)
export const circlePin = dot('home', primary, white)
export const visitedCirclePin = dot('visited home', visitedHome, blackShade1)

type ClusterLook = { count: number; hasListing: boolean; isVisited: boolean }

export function clusterBadge({ count, hasListing, isVisited }: ClusterLook): Drawing {
  // Of a size between two points, iPhones would cut off the rest.
  const size = Math.ceil(scale(24))
  const [fill, visitedFill] = hasListing ? [primary, visitedHome] : [white, grayShade3]
  const border = hasListing && !isVisited ? white : blackShade1
  const content =
    disc(size, isVisited ? visitedFill : fill, border) +
    drawCount(String(count), size / 2, size / 2, hasListing ? white : AppColors.quaternary)
  return {
    name: `${isVisited ? 'visited ' : ''}${count} ${hasListing ? 'homes' : 'estimates'}`,
    width: size,
    height: size,
    svg: drawing(size, size, content),
  }
}

export const activeClusterBadge = (width: number, height: number, count: string): string => {
  const [x, y] = [width / 2, height / 2]
  const circle = `<circle cx="${x}" cy="${y}" r="${Math.min(x, y)}" fill="${blackShade1}"/>`
  return drawing(width, height, circle + drawCount(count, x, y, white))
}

const pinHeight = 32.5

type PinLook = { price?: string; width: number; fill: string; ring?: string; ringWidth?: number }

/** A price on a label with a dot at its corner; without a price a dot alone. */
function pricePinDrawing({ price, width, fill, ring, ringWidth = 1.5 }: PinLook): string {
  const border = ring ? `stroke="${ring}" stroke-width="${ringWidth}"` : ''
  if (!price) {
    const content =
      `<circle cx="10" cy="10" r="10" fill="${fill}"/>` +
      `<circle cx="10" cy="10" r="9" fill="none" ${border}/>`
    return drawing(dotSize, dotSize, content, [20, 20])
  }
  const content =
    `<rect x="4" y="3" width="${width - 4}" height="24" rx="4" fill="${fill}"/>` +
    `<circle cx="7" cy="25" r="5" fill="${fill}" ${border}/>` +
    `<text x="10" y="${pinHeight * 0.6}" font-size="12" font-weight="550" ` +
    `font-family="Trebuchet MS, sans-serif" fill="${screenBackground}">${price}</text>`
  return drawing(width, pinHeight, content)
}

export const standardPin = (price: string | undefined, width: number, isVisited: boolean) =>
  pricePinDrawing({
    price,
    width,
    fill: isVisited ? visitedHome : primary,
    ring: isVisited ? white : darkColor,
  })

export const activePin = (price: string | undefined, width: number) =>
  pricePinDrawing({ price, width, fill: darkColor, ...(!price && { ring: white, ringWidth: 2 }) })

export function pricePin(price: string, isVisited: boolean): Drawing {
  const width = markerSVGWidth(price)
  return {
    name: `${isVisited ? 'visited ' : ''}${price}`,
    width,
    height: pinHeight,
    svg: standardPin(price, width, isVisited),
  }
}
