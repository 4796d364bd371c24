import { type Random, randomFrom } from '../country/random'
import { Drawing } from './drawing'
import { brightness, mix, shade } from './palette'
import { paintPerson } from './portraits'

export type Brand = { name: string; colour: string; contrast: string }

const invented: readonly Brand[] = [
  { name: 'Larkmoor', colour: '#0f2e4d', contrast: '#ffffff' },
  { name: 'Quill & Harrow', colour: '#1f4d3d', contrast: '#ffffff' },
  { name: 'Sunday Lane', colour: '#f2b705', contrast: '#14181d' },
  { name: 'Tidewell', colour: '#0b7a75', contrast: '#ffffff' },
  { name: 'Hatherley', colour: '#7a1f3d', contrast: '#ffffff' },
]

const titled = (slug: string) =>
  slug
    .split('-')
    .map((word) => (word === 'and' ? '&' : word.charAt(0).toUpperCase() + word.slice(1)))
    .join(' ')

/**
 * A file name may tell the name and the two colours of its agency:
 * "logo-45-marlow-and-finch-0f2e4d-ffffff.png".
 */
export function brandOf(file: string): Brand {
  const [, name, colour, contrast] =
    /^[a-z]+-\d+-([a-z-]+)-([0-9a-f]{6})-([0-9a-f]{6})/.exec(file) ?? []
  return name
    ? { name: titled(name), colour: `#${colour}`, contrast: `#${contrast}` }
    : randomFrom(`brand ${file}`).pick(invented)
}

/** Emblems in a square a hundred units wide. */
const emblems: readonly ((pen: Drawing, ink: string, ground: string, initial: string) => void)[] = [
  (pen, ink) => {
    pen.path('M12 50L50 16L88 50V86H60V60H40V86H12Z', 'none', {
      stroke: ink,
      'stroke-width': 9,
      'stroke-linejoin': 'round',
    })
  },
  (pen, ink, ground, initial) => {
    pen.circle(50, 50, 42, ink)
    pen.text(50, 69, initial, 54, ground, {
      'text-anchor': 'middle',
      'font-weight': 700,
      'font-family': 'Golos Text',
    })
  },
  (pen, ink) => {
    pen.path('M8 62L50 22L92 62L78 62L50 36L22 62Z', ink)
    pen.path('M22 84L50 58L78 84L64 84L50 71L36 84Z', ink, { opacity: 0.65 })
  },
  (pen, ink) => {
    for (const [x, top] of [
      [10, 52],
      [32, 34],
      [54, 14],
      [76, 42],
    ] as const)
      pen.rect(x, top, 15, 88 - top, ink, { rx: 2 })
  },
  (pen, ink) => {
    pen.path('M50 10C84 34 88 66 50 90C12 66 16 34 50 10Z', ink)
    pen.path('M50 30V90M50 56L66 44M50 68L34 56', 'none', {
      stroke: '#000000',
      'stroke-opacity': 0.28,
      'stroke-width': 4,
    })
  },
  (pen, ink) => {
    pen.path('M14 58A36 36 0 0 1 86 58Z', ink)
    for (const y of [68, 80]) pen.rect(y === 68 ? 14 : 26, y, y === 68 ? 72 : 48, 6, ink, { rx: 3 })
  },
  (pen, ink, ground) => {
    pen.rect(12, 12, 76, 76, ink, { rx: 12 })
    pen.path('M28 60L50 38L72 60V74H28Z', ground)
  },
  (pen, ink) => {
    pen.circle(32, 50, 20, 'none', { stroke: ink, 'stroke-width': 9 })
    pen.path('M52 50H92M78 50V66M90 50V62', 'none', {
      stroke: ink,
      'stroke-width': 9,
      'stroke-linecap': 'round',
    })
  },
]

const widthOf = (text: string, size: number, spacing: number) =>
  [...text].reduce(
    (sum, letter) =>
      sum +
      spacing +
      size *
        (/[ilIjtfr .&']/.test(letter)
          ? 0.36
          : /[mwMW]/.test(letter)
            ? 0.88
            : /[A-Z]/.test(letter)
              ? 0.68
              : 0.57),
    0,
  )

/** The mark of an agency in its two colours, from the left edge on; gives its width. */
export function sign(pen: Drawing, { name, colour, contrast }: Brand) {
  const random = randomFrom(`logo ${name}`)
  const accent = accentOn(random, colour, contrast)
  const family = random.pick(['Golos Text', 'DM Sans'])
  const [first = name, ...rest] = name.split(' ')
  const upper = random.chance(0.45)
  const stacked = rest.length > 0 && random.chance(0.5)
  const spacing = upper ? 4 : -0.5
  const size = stacked ? 50 : 66
  const cased = (text: string) => (upper ? text.toUpperCase() : text)
  const lines = stacked ? [first, rest.join(' ')] : [name]
  const start = random.chance(0.75) ? 132 : 26
  if (start > 100) {
    pen.group({ transform: 'translate(18 16)' }, () =>
      random.pick(emblems)(pen, accent, colour, first.charAt(0)),
    )
  }
  lines.forEach((line, row) => {
    const ink = row === 1 ? accent : contrast
    pen.text(start, stacked ? 58 + row * 50 : 89, cased(line), size, ink, {
      'font-family': family,
      'font-weight': row === 1 ? 500 : 700,
      'letter-spacing': spacing,
    })
  })
  return start + Math.max(...lines.map((line) => widthOf(cased(line), size, spacing))) + 30
}

function accentOn(random: Random, colour: string, contrast: string) {
  if (brightness(contrast) < 0.5 || random.chance(0.5)) return contrast
  const warm = random.pick(['#e8b04b', '#f0805a', '#9fd3c7', '#d9c7a0'])
  const accent = mix(warm, '#ffffff', 0.25)
  return brightness(accent) - brightness(colour) > 0.35 ? accent : contrast
}

export function drawLogo(file: string) {
  const brand = brandOf(file)
  // The width is known only once the words are set.
  const width = Math.round(sign(new Drawing(0, 0), brand))
  const pen = new Drawing(width, 132)
  pen.rect(0, 0, width, 132, brand.colour)
  sign(pen, brand)
  return pen.toSvg()
}

/** An agency's advertisement between the homes of a list. */
export function drawBanner(file: string) {
  const brand = brandOf(file)
  const pen = new Drawing(1200, 310)
  pen.rect(0, 0, 1200, 310, pen.across(brand.colour, shade(brand.colour, -0.22)))
  pen.circle(1010, 330, 300, brand.contrast, { opacity: 0.1 })
  const scale = Math.min(1.05, 780 / sign(new Drawing(0, 0), brand))
  pen.group({ transform: `translate(34 34) scale(${scale})` }, () => sign(pen, brand))
  pen.text(60, 232, 'Thinking of selling?', 40, brand.contrast, { 'font-weight': 700 })
  pen.text(60, 272, 'Ask your local expert what your home is worth', 27, brand.contrast, {
    opacity: 0.85,
  })
  pen.group({ transform: 'translate(850 0) scale(.53)' }, () => paintPerson(pen, file))
  return pen.toSvg()
}
