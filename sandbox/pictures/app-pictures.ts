import { Drawing } from './drawing'
import { drawFront, drawRoom } from './homes'
import { drawStreetMap } from './maps'
import {
  BLUE,
  bars,
  CORAL,
  calculator,
  city,
  coins,
  GREEN,
  gavel,
  heart,
  house,
  key,
  magnifier,
  mark,
  NAVY,
  news,
  PALE,
  paper,
  person,
  pin,
  put,
  question,
  SUN,
  type Thing,
  ticked,
} from './objects'
import { drawPortrait } from './portraits'
import { drawNews, drawStill, drawSuburb } from './scenes'

const red = house('#fff7ea', CORAL, BLUE)
const navy = house('#ffffff', NAVY, SUN)

/** Things on a clear ground, for the white cards of the tools. */
const tool = (...things: Thing[]) =>
  drawStill('tool', things, { width: 640, height: 360, clear: true })

/** A heading picture of the home-loan pages and the articles. */
const heading = (name: string, ...things: Thing[]) => drawStill(name, things)

function launcher() {
  const pen = new Drawing(900, 900)
  put(pen, mark(), 450, 765, 4.55)
  return pen.toSvg()
}

function wordMark() {
  const pen = new Drawing(484, 160)
  put(pen, mark(), 68, 138, 0.84)
  pen.text(132, 108, 'Tarnwick', 82, '#09090b', {
    'font-family': 'Golos Text',
    'font-weight': 700,
    'letter-spacing': -2.4,
  })
  return pen.toSvg()
}

/** The name of a partner beside a simple emblem. */
function partner(name: string, emblem: Thing, colour: string) {
  const pen = new Drawing(474, 192)
  put(pen, emblem, 88, 156, 0.74)
  const lines = name.split(' ')
  for (const [row, line] of lines.entries()) {
    pen.text(176, (lines.length > 1 ? 90 : 116) + row * 56, line, 56, colour, {
      'font-family': 'Golos Text',
      'font-weight': 700,
    })
  }
  return pen.toSvg()
}

function missing() {
  const pen = new Drawing(1200, 800)
  pen.rect(0, 0, 1200, 800, pen.down('#f1f4f7', '#e3e9ee'))
  pen.group({ opacity: 0.9 }, () => put(pen, mark('#b6c3ce'), 600, 530, 1.9))
  return pen.toSvg()
}

/** A home that is still a plan on blue paper. */
function comingSoon() {
  const pen = new Drawing(1200, 800)
  pen.rect(0, 0, 1200, 800, pen.slanting('#0d6cc0', NAVY))
  const grid = '<path d="M0 0H40M0 0V40" stroke="#ffffff" stroke-opacity=".09" stroke-width="2"/>'
  pen.rect(0, 0, 1200, 800, pen.tiled(40, 40, grid))
  const ink = {
    stroke: '#ffffff',
    'stroke-width': 4,
    'stroke-opacity': 0.6,
    'stroke-linejoin': 'round',
  }
  pen.path(
    'M60 600H1140M240 600V330H960V600M190 340L430 190H770L1010 340ZM330 600V420H450V600M520 420H660V520H520ZM590 420V520M730 430H900V600M730 472H900M730 514H900M730 556H900',
    'none',
    ink,
  )
  pen.path('M240 640H960M240 628V652M960 628V652', 'none', { ...ink, 'stroke-width': 2.5 })
  pen.text(600, 735, 'Coming soon', 74, '#ffffff', {
    'text-anchor': 'middle',
    'font-family': 'Golos Text',
    'font-weight': 700,
  })
  return pen.toSvg()
}

function callout() {
  const pen = new Drawing(1200, 800)
  pen.rect(0, 0, 1200, 800, pen.slanting(BLUE, NAVY))
  pen.circle(980, 330, 330, '#ffffff', { opacity: 0.08 })
  put(pen, house(), 860, 640, 2.2)
  put(pen, ticked, 1080, 650, 1.5, 6)
  for (const [row, line] of ['Thinking about', 'this home?'].entries()) {
    pen.text(84, 330 + row * 82, line, 72, '#ffffff', {
      'font-family': 'Golos Text',
      'font-weight': 700,
    })
  }
  pen.text(86, 486, 'Ask for a property review', 34, '#d6ebfb', { 'font-weight': 500 })
  return pen.toSvg()
}

function arrow(colour: string, turn: number) {
  const pen = new Drawing(60, 60)
  pen.group({ transform: `rotate(${turn} 30 30)` }, () =>
    pen.path('M30 50V12M13 29L30 11L47 29', 'none', {
      stroke: colour,
      'stroke-width': 9,
      'stroke-linecap': 'round',
      'stroke-linejoin': 'round',
    }),
  )
  return pen.toSvg()
}

/** A small course over time: rising, level or falling. */
function course(colour: string, path: string) {
  const pen = new Drawing(240, 120)
  pen.path(`${path}V116H8Z`, pen.down([0, colour, 0.32], [1, colour, 0]))
  pen.path(path, 'none', {
    stroke: colour,
    'stroke-width': 7,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  })
  return pen.toSvg()
}

function shortlist() {
  const pen = new Drawing(508, 400)
  pen.ellipse(254, 220, 230, 168, PALE)
  put(pen, house(), 226, 350, 1.55)
  put(pen, heart, 398, 200, 1.15, 8)
  return pen.toSvg()
}

function surroundings() {
  const pen = new Drawing(400, 400)
  pen.circle(200, 200, 190, PALE)
  pen.path('M40 300C120 250 280 350 362 262', 'none', { stroke: '#ffffff', 'stroke-width': 26 })
  put(pen, red, 108, 268, 0.62)
  put(pen, navy, 292, 240, 0.62)
  put(pen, house(), 214, 352, 0.72)
  put(pen, pin(), 200, 178, 0.95)
  return pen.toSvg()
}

const steps = {
  1: [calculator, coins],
  2: [house(), coins],
  3: [calculator, red],
  4: [person(), paper],
  5: [magnifier, house()],
  6: [navy, bars],
  7: [person(NAVY, '#a86f4c'), city],
  8: [person(CORAL, '#f0c8a8', '#8f3f25'), ticked],
} as const

/** The app's own pictures, each by the file name it asks for. */
const pictures: Readonly<Record<string, () => string>> = {
  launcher,
  tarnwick: wordMark,
  shortlist,
  noimage: missing,
  'placeholder-image': missing,
  comingsoon: comingSoon,
  staticmap: () => drawStreetMap('static map', { pinned: false }),

  homebackgroundimage: () => drawFront('home-5', 'home'),
  propertyheaderimage: () => drawSuburb('header'),
  rentbackgroundimage: () => drawFront('rent', 'apartment'),
  soldbackgroundimage: () => drawFront('sold-3', 'house'),
  findagentsearchimage: () => drawRoom('find-agent', 'living') ?? missing(),

  article1: () => heading('article 1', person(), house(), person(CORAL, '#a86f4c')),
  article2: () => heading('article 2', paper, key),
  article3: () => heading('article 3', house(), bars),
  article4: () => heading('article 4', magnifier, navy),

  priceestimator: () => tool(house(), bars),
  findanagent: () => tool(person(), pin()),
  finance: () => tool(calculator, coins),
  explorelocations: () => tool(city, pin()),
  surroundingsuburb: surroundings,
  subscribetoday: () => tool(news, heart),
  propertyestimate: () => tool(magnifier, house()),
  propertyestimatesr: () => tool(magnifier, house()),
  freeappraisal: () => tool(person(), ticked),
  propertyreviewcallout: callout,

  goodschools: () => partner('Good Schools', ticked, NAVY),
  homeefficiency: () => partner('Home Efficiency', house('#ffffff', GREEN, SUN), '#1d5f45'),
  archistar: () => partner('Planning Data', city, NAVY),

  upgreenarrow: () => arrow('#1f9d61', 0),
  downrightarrow: () => arrow('#d9363e', 180),
  low: () => course('#d9363e', 'M8 20L52 34L92 30L136 66L180 72L232 104'),
  average: () => course('#e39a1b', 'M8 66L52 50L92 70L136 48L180 66L232 54'),
  high: () => course('#1f9d61', 'M8 102L52 84L92 88L136 52L180 46L232 14'),

  zadiziagent: () => drawPortrait('zadizi'),
  devadagent: () => drawPortrait('devad one'),
  devadagent2: () => drawPortrait('devad two'),

  'home-loan-hero-image': () => drawFront('home-loan-2', 'house'),
  'home-loan-faq': () => heading('faq', question, house()),
  'home-loan-guide-1': () => heading('guide 1', house(), key),
  'home-loan-guide-2': () => heading('guide 2', red, navy),
  'home-loan-guide-3': () => heading('guide 3', city, coins),
  'home-loan-guide-4': () => heading('guide 4', person(), calculator),
  'home-loan-news-buyers': () => heading('buyers', gavel, house()),
  'home-loan-news-investors': () => heading('investors', bars, city),
  'home-loan-news-refinancers': () => heading('refinancers', calculator, paper),
  'home-loan-news-upgraders': () => heading('upgraders', red, house()),
}

export function drawAppPicture(file: string) {
  const name = file.replace(/\.\w+$/, '').toLowerCase()
  const step = /^homeloan([1-8])$/.exec(name)?.[1]
  if (step) return heading(name, ...steps[Number(step) as keyof typeof steps])
  return pictures[name]?.() ?? drawNews(name)
}
