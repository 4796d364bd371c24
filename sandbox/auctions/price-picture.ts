import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { Resvg } from '@resvg/resvg-js'
import { type Font, parse } from 'opentype.js'
import { kept } from '../country/kept'

const WIDTH = 180
const HEIGHT = 54
const FONT_SIZE = 50

let font: Font | undefined

function boldFont(): Font {
  if (font) return font
  const file = '@expo-google-fonts/dm-sans/700Bold/DMSans_700Bold.ttf'
  const { buffer, byteOffset, byteLength } = readFileSync(createRequire(__filename).resolve(file))
  font = parse(buffer.slice(byteOffset, byteOffset + byteLength))
  return font
}

/** A price as a PNG picture in base64, which no machine reads. */
export const pricePicture = kept(2000, (price: string): string => {
  const size = FONT_SIZE * Math.min(1, WIDTH / boldFont().getAdvanceWidth(price, FONT_SIZE))
  const outline = boldFont()
    .getPath(price, 0, HEIGHT * 0.82, size)
    .toPathData(1)
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}"><path fill="#333" d="${outline}"/></svg>`
  return new Resvg(svg, { font: { loadSystemFonts: false } }).render().asPng().toString('base64')
})
