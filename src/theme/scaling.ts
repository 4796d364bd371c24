import { PixelRatio } from 'react-native'
import { HEIGHT, WIDTH } from './device-constants'

const widthRatio = WIDTH / 375
const heightRatio = HEIGHT / 812

/** Snaps to the pixels of the screen before it rounds, so 10.49 can give 11. */
function toWholePoints(size: number): number {
  const density = PixelRatio.get()
  return Math.round(Math.round(size * density) / density)
}

/** A size of the 375 x 812 design frame as it is in this window, not rounded. */
export const scale = (size: number): number => size * widthRatio

export const widthScale = (size: number): number => toWholePoints(size * widthRatio)

export const heightScale = (size: number): number => toWholePoints(size * heightRatio)

/** Texts grow and shrink at `factor` times the rate of the window's width, on tablets only a little. */
export const fontScale = (size: number, factor = 0.5): number =>
  toWholePoints(size + factor * (size * Math.min(widthRatio, 1.2) - size))
