import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { type Font, type Glyph, parse } from 'opentype.js'
import { PbfWriter } from 'pbf'
import { kept } from '../country/kept'

const FILES: Record<string, string> = {
  'DM Sans Regular': '400Regular/DMSans_400Regular.ttf',
  'DM Sans Medium': '500Medium/DMSans_500Medium.ttf',
  'DM Sans SemiBold': '600SemiBold/DMSans_600SemiBold.ttf',
  'DM Sans Italic': '400Regular_Italic/DMSans_400Regular_Italic.ttf',
}

export const isFont = (name: string) => name in FILES

const fontNamed = kept(4, (name: string): Font => {
  const file = `@expo-google-fonts/dm-sans/${FILES[name]}`
  const { buffer, byteOffset, byteLength } = readFileSync(createRequire(__filename).resolve(file))
  return parse(buffer.slice(byteOffset, byteOffset + byteLength))
})

/** What map drawers expect of a glyph picture: its font size and, in pixels, rim and fading reach. */
const SIZE = 24
const RIM = 3
const REACH = 8
/** The share of the reach that lies outside the outline. */
const OUTSIDE = 0.25
/** Map drawers place lines of text by the rise of this many pixels that their own fonts have. */
const RISE = 26

const { max, min, sqrt } = Math

type Side = [x0: number, y0: number, x1: number, y1: number]

const CURVE_PIECES = 4

/** The outline as straight sides, in pixels with y down. */
function sidesOf(glyph: Glyph): Side[] {
  const sides: Side[] = []
  let x = 0
  let y = 0
  let start = [0, 0]
  const go = (toX: number, toY: number) => {
    if (toX !== x || toY !== y) sides.push([x, y, toX, toY])
    x = toX
    y = toY
  }
  for (const command of glyph.getPath(0, 0, SIZE).commands) {
    if (command.type === 'M') {
      x = command.x
      y = command.y
      start = [x, y]
    } else if (command.type === 'L') go(command.x, command.y)
    else if (command.type === 'Z') go(start[0] ?? 0, start[1] ?? 0)
    else {
      const [fromX, fromY] = [x, y]
      const [x2, y2] = command.type === 'C' ? [command.x2, command.y2] : [command.x1, command.y1]
      for (let piece = 1; piece <= CURVE_PIECES; piece++) {
        const t = piece / CURVE_PIECES
        const s = 1 - t
        const curve = (from: number, one: number, two: number, to: number) =>
          command.type === 'C'
            ? s * s * s * from + 3 * s * s * t * one + 3 * s * t * t * two + t * t * t * to
            : s * s * from + 2 * s * t * one + t * t * to
        go(curve(fromX, command.x1, x2, command.x), curve(fromY, command.y1, y2, command.y))
      }
    }
  }
  return sides
}

/** How far a pixel lies from the outline; below 0 inside. */
function distanceTo(sides: Side[], x: number, y: number) {
  let nearest = Infinity
  let turns = 0
  for (let index = 0; index < sides.length; index++) {
    const side = sides[index] as Side
    const x0 = side[0]
    const y0 = side[1]
    const x1 = side[2]
    const y1 = side[3]
    const dx = x1 - x0
    const dy = y1 - y0
    const along = ((x - x0) * dx + (y - y0) * dy) / (dx * dx + dy * dy)
    const share = max(0, min(1, along))
    const offX = x - x0 - dx * share
    const offY = y - y0 - dy * share
    const away = offX * offX + offY * offY
    if (away < nearest) nearest = away
    if (y0 <= y !== y1 <= y && x < x0 + ((y - y0) / dy) * dx) turns += dy > 0 ? 1 : -1
  }
  return sqrt(nearest) * (turns ? -1 : 1)
}

function pictureOf(glyph: Glyph) {
  const sides = sidesOf(glyph)
  if (!sides.length) return { width: 0, height: 0, left: 0, top: 0 }
  const xs = sides.flatMap(([x0, , x1]) => [x0, x1])
  const ys = sides.flatMap(([, y0, , y1]) => [y0, y1])
  const left = Math.floor(Math.min(...xs))
  const top = Math.floor(Math.min(...ys))
  const width = Math.ceil(Math.max(...xs)) - left
  const height = Math.ceil(Math.max(...ys)) - top
  const wide = width + 2 * RIM
  const pixels = Uint8Array.from({ length: wide * (height + 2 * RIM) }, (_, index) => {
    const x = left - RIM + (index % wide) + 0.5
    const y = top - RIM + Math.floor(index / wide) + 0.5
    const shade = 1 - (distanceTo(sides, x, y) / REACH + OUTSIDE)
    return Math.round(Math.max(0, Math.min(1, shade)) * 255)
  })
  return { width, height, left, top: -top - RISE, pixels }
}

/** The pictures of 256 characters of a font, in the map drawers' glyph format. */
export const glyphRange = kept(40, (key: string): Uint8Array => {
  const [name = '', first = ''] = key.split('/')
  const font = fontNamed(name)
  const start = Number(first)
  const out = new PbfWriter()
  out.writeMessage(
    1,
    (_, stack) => {
      stack.writeStringField(1, name)
      stack.writeStringField(2, `${start}-${start + 255}`)
      for (let code = start; code < start + 256; code++) {
        const character = String.fromCharCode(code)
        if (!font.hasChar(character)) continue
        const glyph = font.charToGlyph(character)
        const { width, height, left, top, pixels } = pictureOf(glyph)
        const advance = Math.round(((glyph.advanceWidth ?? 0) * SIZE) / font.unitsPerEm)
        stack.writeMessage(
          3,
          (_, message) => {
            message.writeVarintField(1, code)
            if (pixels) message.writeBytesField(2, pixels)
            message.writeVarintField(3, width)
            message.writeVarintField(4, height)
            message.writeSVarintField(5, left)
            message.writeSVarintField(6, top)
            message.writeVarintField(7, advance)
          },
          undefined,
        )
      }
    },
    undefined,
  )
  return out.finish()
})
