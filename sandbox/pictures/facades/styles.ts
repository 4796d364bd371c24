import type { Random } from '../../country/random'
import { apartments, tower, walkUp } from './apartments'
import { brickVeneer, hamptons } from './family-homes'
import { bungalow, cottage, queenslander, terrace } from './heritage-homes'
import { barn, midCentury, modernBox, townhouses } from './modern-homes'
import { homestead, land } from './open-land'
import { type Finish, type Site, STREET, type Viewpoint } from './site'

type Style = {
  draw: (site: Site) => void
  viewpoint: Viewpoint
  finishes: readonly Finish[]
}

const finish = (
  wall: string,
  second: string,
  roof: string,
  door: string,
  trim = '#f5f2eb',
  timber = '#a8754a',
): Finish => ({ wall, second, roof, door, trim, timber })

const styles = {
  brickVeneer: {
    draw: brickVeneer,
    viewpoint: { distance: 14, height: 2.4 },
    finishes: [
      finish('#b5654a', '#e9e2d4', '#5b5f66', '#2f4a5e'),
      finish('#c49a73', '#efe9dc', '#7a4a3a', '#3f5a4a'),
      finish('#8f6a5a', '#d9d4cb', '#484d54', '#a8754a'),
      finish('#d8cbb8', '#f1ede4', '#6a6f75', '#7a2e2a'),
      finish('#a9a49c', '#e8e6e1', '#3f444b', '#c9862f'),
    ],
  },
  bungalow: {
    draw: bungalow,
    viewpoint: { distance: 14, height: 2.4, span: 18 },
    finishes: [
      finish('#a9b8a2', '#e6e0cf', '#9c4a3a', '#7a2e2a'),
      finish('#e5ddcb', '#c9b79a', '#5b5f66', '#2f5a55'),
      finish('#8fa0ac', '#eceae4', '#4f555c', '#b5563f'),
      finish('#d9c49c', '#f0e8d6', '#8a4b3c', '#33493c'),
      finish('#5f7280', '#e9e6df', '#5b5f66', '#d9a441'),
    ],
  },
  queenslander: {
    draw: queenslander,
    viewpoint: { distance: 17, height: 2.8 },
    finishes: [
      finish('#eef0ee', '#dfe3e4', '#6d777f', '#27425a'),
      finish('#bccbc9', '#f3f0e8', '#a04a3c', '#7a2e2a'),
      finish('#f1e6c8', '#f6f1e4', '#7f8a8f', '#3f6b5a'),
      finish('#8ea3b5', '#e8ecee', '#59626a', '#e0a84a'),
    ],
  },
  hamptons: {
    draw: hamptons,
    viewpoint: { distance: 17, height: 2.8 },
    finishes: [
      finish('#eef0ee', '#dfe3e4', '#5a626b', '#27425a', '#ffffff'),
      finish('#c3ccd1', '#eef1f2', '#4d555e', '#2f3a44', '#ffffff'),
      finish('#5c6f80', '#e7ecef', '#454c54', '#c78d4a', '#ffffff'),
      finish('#e6ddcc', '#f3efe6', '#6a665f', '#4c5f4e', '#ffffff'),
    ],
  },
  terrace: {
    draw: terrace,
    viewpoint: { distance: 17, height: 2.4 },
    finishes: [
      finish('#e2d8c4', '#2b2f31', '#7b8288', '#1f3d38'),
      finish('#b9c3c6', '#f3f1ea', '#6d757c', '#8c3530'),
      finish('#d7ab8f', '#343b36', '#7b8288', '#27425a'),
      finish('#f0ede6', '#2a3b34', '#5d656c', '#c9862f'),
    ],
  },
  cottage: {
    draw: cottage,
    viewpoint: { distance: 14, height: 2.2, span: 16 },
    finishes: [
      finish('#c9d3d6', '#dfe3e4', '#8a949a', '#a33b32'),
      finish('#f0ece2', '#dfe3e4', '#a04a3c', '#2f5a55'),
      finish('#a7b59b', '#eeeae0', '#7f898e', '#55304a'),
      finish('#e8cf9f', '#f4eedd', '#6f7a80', '#2f4a5e'),
      finish('#55636e', '#eeeae0', '#8a949a', '#e0b04a'),
    ],
  },
  modernBox: {
    draw: modernBox,
    viewpoint: { distance: 16, height: 2.3 },
    finishes: [
      finish('#f1efea', '#8b8f92', '#4a5057', '#a33b32'),
      finish('#e3ddd2', '#6f6a64', '#4a5057', '#a33b32', '#f5f2eb', '#8b6244'),
      finish('#4a5058', '#dcd8d0', '#3a4047', '#c78d4a', '#f5f2eb', '#c08a55'),
      finish('#ffffff', '#b9b2a6', '#4a5057', '#2f4a5e', '#f5f2eb', '#6d5443'),
    ],
  },
  barn: {
    draw: barn,
    viewpoint: { distance: 16, height: 2.3, span: 18.6 },
    finishes: [
      finish('#3f454b', '#eeece6', '#3a4047', '#c78d4a', '#f5f2eb', '#b98a5c'),
      finish('#f1efea', '#5a636b', '#4a5057', '#2f4a5e', '#f5f2eb', '#a8754a'),
      finish('#8b6244', '#dedad1', '#4a5057', '#33493c', '#f5f2eb', '#6d5443'),
    ],
  },
  midCentury: {
    draw: midCentury,
    viewpoint: { distance: 15, height: 2.2 },
    finishes: [
      finish('#d9c7ae', '#f0ebe0', '#3a4047', '#e0813f', '#f7f4ec', '#9a6b45'),
      finish('#b5674b', '#f0ebe0', '#3a4047', '#2f8f8a', '#f7f4ec', '#7d5a3e'),
      finish('#eeeae1', '#f0ebe0', '#3a4047', '#e3b23c', '#4a5a5e', '#a8754a'),
    ],
  },
  townhouses: {
    draw: townhouses,
    viewpoint: { distance: 16, height: 2.5 },
    finishes: [
      finish('#a07a66', '#ece8e0', '#4a5057', '#2f4a5e'),
      finish('#8d8a86', '#f3f1ec', '#3f454c', '#c78d4a', '#f5f2eb', '#9a6b45'),
      finish('#c9b8a4', '#55606a', '#3f454c', '#33493c', '#f5f2eb', '#c08a55'),
      finish('#6b4f46', '#dcd3c5', '#55504c', '#7a2e2a', '#f5f2eb', '#8a6a50'),
    ],
  },
  apartments: {
    draw: apartments,
    viewpoint: { distance: 40, height: 2.4, span: 36, horizon: 660 },
    finishes: [
      finish('#a57a64', '#ece9e3', '#8d979c', '#1f3d38'),
      finish('#5c6268', '#e9e6df', '#8d979c', '#1f3d38', '#f5f2eb', '#c08a55'),
      finish('#d9cdb9', '#8f9aa0', '#8d979c', '#1f3d38'),
      finish('#8a5646', '#d8d2c8', '#8d979c', '#1f3d38'),
      finish('#e8e4dc', '#a9b3a8', '#8d979c', '#1f3d38', '#f5f2eb', '#8b6244'),
    ],
  },
  walkUp: {
    draw: walkUp,
    viewpoint: { distance: 24, height: 2.4, span: 26, horizon: 560 },
    finishes: [
      finish('#d8c6a6', '#f0ebe0', '#5b5f66', '#2f5a55'),
      finish('#b06a4e', '#f0ebe0', '#5b5f66', '#27425a'),
      finish('#c9bfb2', '#e9e6df', '#5b5f66', '#7a2e2a', '#4a5057'),
    ],
  },
  tower: {
    draw: tower,
    viewpoint: { distance: 80, height: 2.4, span: 78, horizon: 728 },
    finishes: [
      finish('#eeeae1', '#f6f5f1', '#3a4047', '#2f4a5e'),
      finish('#eeeae1', '#d9c9b2', '#3a4047', '#2f4a5e'),
      finish('#eeeae1', '#aab6bb', '#3a4047', '#2f4a5e'),
    ],
  },
  homestead: {
    draw: homestead,
    viewpoint: { distance: 17, height: 2.6, span: 24.5 },
    finishes: [
      finish('#cdb795', '#ece9e3', '#8d979c', '#1f3d38'),
      finish('#eeeae0', '#ece9e3', '#a04a3c', '#2f4a5e'),
      finish('#b8a48c', '#ece9e3', '#5f6c66', '#7a2e2a'),
    ],
  },
  land: {
    draw: land,
    viewpoint: { distance: 26, height: 11, span: 30, horizon: 210 },
    finishes: [finish('#cdbfae', '#ece9e3', '#5b6067', '#2f4a5e')],
  },
} as const satisfies Record<string, Style>

type StyleName = keyof typeof styles

/** The styles that fit the kind of home that a file name speaks of. */
const stylesByKind: readonly (readonly [kind: RegExp, names: readonly StyleName[]])[] = [
  [/apartment|unit|flat|studio|penthouse|block/, ['apartments', 'walkUp', 'tower']],
  [/townhouse|town-house|duplex|villa/, ['townhouses']],
  [/terrace/, ['terrace']],
  [/land|lot|vacant/, ['land']],
  [/rural|acreage|farm|lifestyle/, ['homestead']],
]

const houses: readonly StyleName[] = [
  'brickVeneer',
  'bungalow',
  'queenslander',
  'hamptons',
  'cottage',
  'modernBox',
  'barn',
  'midCentury',
  'terrace',
]

export function styleFor(random: Random, file: string) {
  const names = stylesByKind.find(([kind]) => kind.test(file))?.[1] ?? houses
  const name = random.pick(names)
  const { draw, viewpoint, finishes }: Style = styles[name]
  // Roofs and doors change between homes of one style, so that neighbours in a list differ.
  const finish: Finish = {
    ...random.pick(finishes),
    roof: random.pick(finishes).roof,
    door: random.pick(finishes).door,
  }
  const span = (viewpoint.span ?? STREET) * (0.95 + random.next() * 0.16)
  return { draw, finish, viewpoint: { ...viewpoint, span }, byDay: name === 'land' }
}
