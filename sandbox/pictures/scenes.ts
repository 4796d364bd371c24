import { type Random, randomFrom } from '../country/random'
import { Drawing } from './drawing'
import { hills, skyline } from './facades/horizons'
import { window } from './facades/openings'
import { hipRoof } from './facades/roofs'
import { type Site, siteOf, sky } from './facades/site'
import { volume } from './facades/walls'
import { drawFront, drawRoom } from './homes'
import {
  BLUE,
  bars,
  CORAL,
  calculator,
  city,
  coins,
  gavel,
  house,
  key,
  magnifier,
  NAVY,
  paper,
  person,
  put,
  type Thing,
} from './objects'
import { type Light, lightOf, lights, mix, seenIn, shade } from './palette'
import { tree } from './plants'

const WALLS = ['#e8e4da', '#d8c8b2', '#c9a58a', '#b86f55', '#eef0ee', '#aab4b6'] as const
const ROOFS = ['#5b6067', '#8a4b3c', '#a4563f', '#7d8488', '#494f57'] as const

function overlook(random: Random, light: Light, horizon: number) {
  return siteOf(
    random,
    light,
    {
      wall: '#e8e4da',
      second: '#ffffff',
      trim: '#f5f2eb',
      roof: '#5b6067',
      door: '#2f4a5e',
      timber: '#a8754a',
    },
    { distance: 34, height: 15, span: 44, horizon },
  )
}

/** Streets of roofs and trees down to the hills or the city. */
export function drawSuburb(seed: string) {
  const random = randomFrom(`suburb ${seed}`)
  const light = random.pick([
    lights.morning,
    lights.midday,
    lights.afternoon,
    lights.golden,
    lights.dusk,
  ])
  const site = overlook(random, light, 235)
  const { stage } = site
  const { pen } = stage
  sky(site)
  const top = stage.at([0, 0, 260])[1]
  if (random.chance(0.5)) hills(site, top + 2)
  else skyline(site, top + 1, 130)
  const grass = seenIn(light, '#86a35a')
  pen.rect(0, top, 1200, 800 - top, pen.down(mix(grass, light.sky[2], 0.3), grass))
  for (const row of [84, 66, 52, 40, 28, 17, 7, -2, -10]) streetRow(site, row)
  return pen.toSvg()
}

function streetRow(site: Site, row: number) {
  const { stage, random, light } = site
  const asphalt = seenIn(light, '#84898d')
  if (row === 17 || row === -2) stage.floor(-80, row - 5, 160, 3.4, asphalt)
  const half = 600 / stage.scaleAt(row)
  for (let x = -half - 12 + random.next() * 6; x < half + 4; x += 12.5 + random.next() * 4) {
    const width = 9 + random.next() * 2.5
    const tall = random.chance(0.25) ? 5.4 : 2.8
    const wall = random.pick(WALLS)
    const home: Site = { ...site, finish: { ...site.finish, wall, roof: random.pick(ROOFS) } }
    const front = volume(home, [x, 0, row], [width, tall, 7], 'render', wall)
    for (let level = 0.8; level < tall && row < 45; level += 2.6) {
      for (const at of [0.14, 0.62])
        window(home, front, [x + width * at, level], [width * 0.2, 1.3], {
          curtains: false,
          sill: false,
        })
    }
    hipRoof(home, { x, width, eaves: tall, rise: 2.3, z: row, depth: 7 }, 'tiles')
    const plane = stage.plane(row - 1.5)
    const kind = random.pick(['round', 'round', 'gum', 'blossom'] as const)
    if (row < 60 || random.chance(0.4))
      tree(plane, random, light, kind, x - 2 + random.next(), 4.5 + random.next() * 3)
  }
}

/** Towers over the water. */
function drawCity(seed: string) {
  const random = randomFrom(`city ${seed}`)
  const light = lightOf(random)
  const shore = 560
  const site = overlook(random, light, shore)
  const { pen } = site.stage
  sky(site)
  skyline(site, shore, 400)
  const water = mix(light.sky[0], '#3f8fa6', 0.4)
  pen.rect(0, shore, 1200, 800 - shore, pen.down(mix(water, light.sky[2], 0.55), water))
  for (let glint = 0; glint < 90; glint++) {
    const y = shore + random.next() ** 1.6 * (800 - shore)
    pen.rect(
      random.next() * 1200,
      y,
      20 + random.next() * 80,
      1.5 + (y - shore) / 60,
      light.glow > 0.6 ? '#ffd79a' : '#ffffff',
      { opacity: 0.26 },
    )
  }
  return pen.toSvg()
}

/** Things on a plain coloured ground, the way an article is headed. */
export function drawStill(
  seed: string,
  things: readonly Thing[],
  { width = 1200, height = 800, clear = false } = {},
) {
  const random = randomFrom(`still ${seed}`)
  const pen = new Drawing(width, height)
  const ground = random.pick(['#dcebf7', '#fbead0', '#e1f0e6', '#f8e2da', '#e6e4f3'])
  const base = height * 0.83
  const unit = height / 290
  if (clear) {
    pen.ellipse(width / 2, height * 0.5, width * 0.42, height * 0.42, '#e8f4fd')
    pen.circle(width * 0.84, height * 0.2, height * 0.06, '#f5b84b', { opacity: 0.8 })
    pen.circle(width * 0.14, height * 0.3, height * 0.04, '#0073cf', { opacity: 0.35 })
  } else {
    pen.rect(0, 0, width, height, pen.down(shade(ground, 0.35), ground))
    pen.circle(width * 0.74, height * 0.36, height * 0.44, '#ffffff', { opacity: 0.4 })
    pen.circle(width * 0.2, height * 0.24, height * 0.2, '#ffffff', { opacity: 0.3 })
    pen.rect(
      0,
      base - 4,
      width,
      height - base + 4,
      pen.down(mix(ground, BLUE, 0.16), mix(ground, BLUE, 0.08)),
    )
  }
  const step = Math.min(width / (things.length + 0.6), 230 * unit)
  things.forEach((thing, index) => {
    const x = width / 2 + (index - (things.length - 1) / 2) * step
    const scale = unit * (things.length === 1 ? 1.1 : index === 0 ? 1 : 0.82)
    pen.ellipse(x, base, 74 * scale, 7 * scale, '#0b2239', { opacity: 0.12 })
    put(pen, thing, x, base, scale)
  })
  return pen.toSvg()
}

/** What an article's headline speaks of; any of them when it speaks of none. */
const topics: readonly (readonly [words: RegExp, draw: (seed: string) => string | undefined])[] = [
  [/garden|outdoor|lawn|tree/, (seed) => drawRoom(seed, 'garden')],
  [/kitchen|renovat|interior|style/, (seed) => drawRoom(seed, 'kitchen')],
  [/winter|warm|weatherboard|facade/, (seed) => drawFront(seed, 'house')],
  [/auction|bid|clearance|sold/, (seed) => drawStill(seed, [gavel, house()])],
  [
    /loan|rate|borrow|bank|financ|deposit|budget|afford/,
    (seed) => drawStill(seed, [calculator, coins]),
  ],
  [/rent|tenant|lease|landlord/, (seed) => drawStill(seed, [city, key])],
  [
    /price|market|value|growth|boom|invest/,
    (seed) => drawStill(seed, [house('#ffffff', NAVY), bars]),
  ],
  [/contract|legal|convey|guide|insurance/, (seed) => drawStill(seed, [paper, key])],
  [
    /agent|seller|selling/,
    (seed) => drawStill(seed, [person(), house(), person(CORAL, '#a86f4c')]),
  ],
  [/city|apartment|tower|unit/, drawCity],
  [/suburb|school|zone|coast|move|street|hotspot/, drawSuburb],
  [/buy|search|first-home|find/, (seed) => drawStill(seed, [magnifier, house()])],
]

/** The picture of an article: a place, a home or the things it is about. */
export function drawNews(headline: string) {
  const topic = topics.find(([words]) => words.test(headline)) ?? randomFrom(headline).pick(topics)
  return topic[1](headline) ?? drawCity(headline)
}
