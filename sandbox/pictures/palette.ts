import type { Random } from '../country/random'

type Channels = readonly [red: number, green: number, blue: number]

const known = new Map<string, Channels>()

function channelsOf(colour: string): Channels {
  const found = known.get(colour)
  if (found) return found
  const value = Number.parseInt(colour.slice(1), 16)
  const channels: Channels = [value >> 16, (value >> 8) & 255, value & 255]
  if (known.size < 5000) known.set(colour, channels)
  return channels
}

const hex = (red: number, green: number, blue: number) =>
  `#${((1 << 24) | (Math.round(red) << 16) | (Math.round(green) << 8) | Math.round(blue)).toString(16).slice(1)}`

export function mix(from: string, to: string, share: number) {
  const [red, green, blue] = channelsOf(from)
  const [red2, green2, blue2] = channelsOf(to)
  return hex(
    red + (red2 - red) * share,
    green + (green2 - green) * share,
    blue + (blue2 - blue) * share,
  )
}

/** Cooler as it darkens and warmer as it lightens, as daylight makes it. */
export const shade = (colour: string, amount: number) =>
  amount < 0 ? mix(colour, '#141a2b', -amount) : mix(colour, '#fffaf0', amount)

const throughGlass = (colour: string, glass: string) => {
  const [red, green, blue] = channelsOf(colour)
  const [red2, green2, blue2] = channelsOf(glass)
  return hex((red * red2) / 255, (green * green2) / 255, (blue * blue2) / 255)
}

/** How bright a colour looks, from 0 to 1. */
export function brightness(colour: string) {
  const [red, green, blue] = channelsOf(colour)
  return (red * 0.299 + green * 0.587 + blue * 0.114) / 255
}

export type Light = {
  sky: readonly [top: string, middle: string, horizon: string]
  cloud: string
  /** The colour that everything is seen in. */
  tint: string
  /** How dark shadows are. */
  shadow: number
  /** How brightly the windows shine from within. */
  glow: number
}

export const lights = {
  morning: {
    sky: ['#5b9fd8', '#a6d0ee', '#eef6fa'],
    cloud: '#ffffff',
    tint: '#fffbf2',
    shadow: 0.3,
    glow: 0,
  },
  midday: {
    sky: ['#2c78c6', '#76b3e4', '#d8ecf8'],
    cloud: '#ffffff',
    tint: '#ffffff',
    shadow: 0.36,
    glow: 0,
  },
  afternoon: {
    sky: ['#4a8cc9', '#a5c9e4', '#f8ecd8'],
    cloud: '#fff8ec',
    tint: '#fff4e2',
    shadow: 0.34,
    glow: 0,
  },
  golden: {
    sky: ['#5d86b8', '#d9b9a3', '#ffdba6'],
    cloud: '#ffe3c4',
    tint: '#ffe4c6',
    shadow: 0.36,
    glow: 0.45,
  },
  dusk: {
    sky: ['#22376b', '#75699b', '#f2a683'],
    cloud: '#d88f93',
    tint: '#9a9dbc',
    shadow: 0.42,
    glow: 1,
  },
  bright: {
    sky: ['#9fbdd4', '#cfdee8', '#f3f6f6'],
    cloud: '#ffffff',
    tint: '#f6f8fb',
    shadow: 0.2,
    glow: 0.15,
  },
} as const satisfies Record<string, Light>

export const lightOf = (random: Random): Light =>
  random.pick([
    lights.morning,
    lights.midday,
    lights.midday,
    lights.afternoon,
    lights.afternoon,
    lights.golden,
    lights.dusk,
    lights.bright,
  ])

export const seenIn = (light: Light, colour: string) => throughGlass(colour, light.tint)

export const greens = {
  lawn: ['#7fa650', '#6f9a4a', '#8aa957', '#93a95e'],
  leaf: ['#4f7a3a', '#5b7f45', '#3f6b3c', '#6c8a4a', '#4a7350'],
  gum: ['#7b8f6a', '#869a78', '#6d8467'],
} as const

export const blossoms = ['#f4f1ea', '#e7a6b8', '#c25b7c', '#8f79c4', '#f0c75e', '#e2725b'] as const
