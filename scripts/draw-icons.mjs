// Writes src/theme/icons/drawings.ts, so that the app ships only the drawings it uses.
// Run `node scripts/draw-icons.mjs` after a change to icon-sources.mjs or a new version of lucide.
import { spawnSync } from 'node:child_process'
import { readFileSync, writeFileSync } from 'node:fs'
import { icons } from 'lucide'
import opentype from 'opentype.js'
import { sources } from './icon-sources.mjs'

const root = new URL('..', import.meta.url)
const fontFile = new URL(
  'node_modules/@expo-google-fonts/golos-text/700Bold/GolosText_700Bold.ttf',
  root,
)
const font = opentype.parse(new Uint8Array(readFileSync(fontFile)).buffer)

const short = (number) => String(Number(number.toFixed(2))).replace(/^(-?)0\./, '$1.')

const NUMBER = '[-+]?(?:\\d+\\.?\\d*|\\.\\d+)(?:e[-+]?\\d+)?'
const GAP = '[\\s,]*'
// The two flags of an arc may stand without a gap before what follows them.
const ARC = new RegExp(
  [NUMBER, NUMBER, NUMBER, '[01]', '[01]', NUMBER, NUMBER].map((part) => `(${part})`).join(GAP),
  'g',
)

/** The path moved by `x` and `y` and made `k` times as large. */
function placePath(path, x, y, k) {
  const commands = path.match(/[a-z][^a-z]*/gi)
  return commands
    .map((command, index) => {
      const letter = command[0]
      // The first command counts from the frame's corner even in its relative form.
      const moves = letter === letter.toUpperCase() || index === 0
      const along = (value, shift) => short(Number(value) * k + (moves ? shift : 0))
      const isArc = letter.toLowerCase() === 'a'
      const places = isArc
        ? [...command.matchAll(ARC)].flatMap(([, rx, ry, turn, large, sweep, endX, endY]) => [
            short(rx * k),
            short(ry * k),
            turn,
            large,
            sweep,
            along(endX, x),
            along(endY, y),
          ])
        : (command.slice(1).match(new RegExp(NUMBER, 'g')) ?? []).map((value, place) => {
            const isDown =
              letter.toLowerCase() === 'v' || (letter.toLowerCase() !== 'h' && place % 2)
            // Pairs after a relative first move are relative to it.
            const isFirstPair = index > 0 || letter === 'M' || place < 2
            return isFirstPair ? along(value, isDown ? y : x) : short(Number(value) * k)
          })
      return letter + places.join(' ').replaceAll(' -', '-')
    })
    .join('')
}

const ACROSS = new Set(['x', 'cx', 'x1', 'x2'])
const DOWN = new Set(['y', 'cy', 'y1', 'y2'])
const LENGTHS = new Set(['r', 'rx', 'ry', 'width', 'height'])

function placeAttribute(name, value, x, y, k) {
  if (name === 'd') return placePath(value, x, y, k)
  if (name === 'points') {
    const places = value.match(new RegExp(NUMBER, 'g'))
    return places.map((place, i) => short(place * k + (i % 2 ? y : x))).join(' ')
  }
  if (ACROSS.has(name)) return short(value * k + x)
  if (DOWN.has(name)) return short(value * k + y)
  return LENGTHS.has(name) ? short(value * k) : value
}

const markup = (tag, attributes, inside = '') => {
  const written = Object.entries(attributes).map(([name, value]) => ` ${name}="${value}"`)
  return inside ? `<${tag}${written.join('')}>${inside}</${tag}>` : `<${tag}${written.join('')}/>`
}

const pascal = (name) => name.replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase())

/** One part of a drawing as markup; icon-sources.mjs tells the forms of a part. */
function draw(part) {
  if (typeof part === 'string') return part
  if (part.word) {
    const { word, at, size, ...look } = part
    const path = font.getPath(word, at[0], at[1], size, { letterSpacing: -0.02 })
    return markup('path', { d: path.toPathData(2), stroke: 'none', ...look })
  }
  const { line, lines, only, at, ...look } = part
  const drawing = lines ?? icons[pascal(line)]
  if (!drawing) throw new Error(`lucide has no drawing ${line}`)
  const [x, y, size] = at
  const shapes = drawing
    .filter((_, index) => !only || only.includes(index))
    .map(([tag, attributes]) => {
      const placed = Object.entries(attributes)
        .filter(([name]) => name !== 'key')
        .map(([name, value]) => [name, placeAttribute(name, value, x, y, size / 24)])
      return markup(tag, Object.fromEntries(placed))
    })
    .join('')
  return Object.keys(look).length > 0 ? markup('g', look, shapes) : shapes
}

const drawings = Object.entries(sources).map(
  ([name, { parts }]) => `  ${name}: \`${parts.map(draw).join('')}\`,`,
)
const frames = Object.entries(sources).map(([name, { frame }]) => `  ${name}: '${frame}',`)

const file = new URL('src/theme/icons/drawings.ts', root)
writeFileSync(
  file,
  `// Made by scripts/draw-icons.mjs; change the drawings there.
import type { IconName } from './names'

export const drawings: Readonly<Record<IconName, string>> = {
${drawings.join('\n')}
}

/** The view box that shows the whole of a drawing. */
export const iconFrames: Readonly<Record<IconName, string>> = {
${frames.join('\n')}
}
`,
)
spawnSync('npx', ['biome', 'check', '--write', 'src/theme/icons/drawings.ts'], { cwd: root })
