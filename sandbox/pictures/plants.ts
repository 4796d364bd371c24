import { type Random, randomFrom } from '../country/random'
import type { Drawing, Point } from './drawing'
import { outline } from './drawing'
import { blossoms, greens, type Light, mix, seenIn, shade } from './palette'
import type { Plane } from './stage'

const TURN = Math.PI * 2

/** A ragged leafy patch. */
function clump(random: Random, x: number, y: number, radius: number, corners = 8): string {
  const start = random.next() * TURN
  const points: Point[] = []
  for (let corner = 0; corner < corners; corner++) {
    const angle = start + (corner / corners) * TURN
    const reach = radius * (corner % 2 ? 0.66 + random.next() * 0.2 : 0.95 + random.next() * 0.35)
    points.push([x + Math.cos(angle) * reach, y + Math.sin(angle) * reach * 0.8])
  }
  return outline(points)
}

/** How dark, how many, how large and how far towards the sun each layer of leaves is. */
const LEAF_LAYERS = [
  [-0.5, 15, 0.36, 0],
  [-0.32, 26, 0.24, 0.05],
  [-0.12, 36, 0.16, 0.11],
  [0.07, 44, 0.11, 0.17],
  [0.25, 40, 0.075, 0.25],
] as const

type Layer = { path: string; tone: number }

/** Crowns of leaves a hundred units wide and high, drawn once and used in every size. */
const crowns: Layer[][] = Array.from({ length: 12 }, (_, crown) => {
  const random = randomFrom(`crown ${crown}`)
  return LEAF_LAYERS.map(([tone, count, radius, lift]) => {
    let path = ''
    for (let index = 0; index < count; index++) {
      const angle = random.next() * TURN
      const out = Math.sqrt(random.next()) * (0.84 - lift * 0.4)
      path += clump(
        random,
        (Math.cos(angle) * out - lift) * 50,
        (Math.sin(angle) * out - lift * 1.2) * 50,
        radius * 50,
        radius > 0.2 ? 10 : 6,
      )
    }
    return { path, tone }
  })
})

/** Leaves filling an oval, from the shaded ones behind to the sunlit ones in front. */
export function foliage(pen: Drawing, random: Random, at: Point, [rx, ry]: Point, leaf: string) {
  const side = random.chance(0.3) ? -1 : 1
  // From afar every other layer is enough.
  const step = rx + ry < 44 ? 2 : 1
  for (const [layer, { path, tone }] of random.pick(crowns).entries()) {
    if (layer % step === 0) pen.stamp(path, shade(leaf, tone), at, [(side * rx) / 50, ry / 50])
  }
}

const petals = Array.from({ length: 6 }, (_, bunch) => {
  const random = randomFrom(`petals ${bunch}`)
  let path = ''
  for (let index = 0; index < 17; index++) {
    const angle = random.next() * TURN
    const out = Math.sqrt(random.next()) * 44
    path += clump(random, Math.cos(angle) * out, Math.sin(angle) * out, 6.5)
  }
  return path
})

export type TreeKind = 'round' | 'gum' | 'blossom' | 'cypress' | 'palm'

/** The soft shade that a plant or a thing leaves on the ground below it. */
function groundShade(plane: Plane, x: number, width: number, light: Light) {
  plane.ellipse(
    x,
    0.02,
    width / 2,
    width * 0.07,
    plane.pen.radiating(
      [0, '#101a20', light.shadow * 1.5],
      [0.6, '#101a20', light.shadow * 0.8],
      [1, '#101a20', 0],
    ),
  )
}

export function tree(
  plane: Plane,
  random: Random,
  light: Light,
  kind: TreeKind,
  x: number,
  height: number,
) {
  const { pen, scale } = plane
  const bark = seenIn(light, kind === 'gum' ? '#d8cfc2' : '#6b5646')
  groundShade(plane, x, height * 0.7, light)

  const crown = (offset: number, level: number, width: number, tall: number, leaf: string) =>
    foliage(
      pen,
      random,
      plane.at(x + offset, level),
      [(width / 2) * scale, (tall / 2) * scale],
      seenIn(light, leaf),
    )

  if (kind === 'palm') return palm(plane, random, light, x, height)
  if (kind === 'cypress') {
    for (let step = 0; step < 5; step++) {
      const level = height * (0.16 + step * 0.185)
      crown(0, level, height * (0.27 - step * 0.042), height * 0.32, '#3f6247')
    }
    return
  }

  const spread = kind === 'gum' ? GUM_BOUGHS : ROUND_BOUGHS
  const leaf = random.pick(
    kind === 'gum'
      ? greens.gum
      : kind === 'blossom'
        ? ['#9b86cf', '#e3a9bb', '#efd3d8']
        : greens.leaf,
  )
  const side = random.chance(0.5) ? 1 : -1
  const girth = height * (kind === 'gum' ? 0.026 : 0.034)
  plane.polygon(
    [
      [x - girth * 1.3, 0],
      [x + girth * 1.3, 0],
      [x + girth * 0.5, height * 0.7],
      [x - girth * 0.5, height * 0.7],
    ],
    pen.across(bark, shade(bark, -0.45)),
  )
  for (const [out, level] of spread) {
    const fork = height * Math.max(0.22, level - 0.3)
    plane.line(
      [
        [x, fork],
        [x + side * out * height, level * height],
      ],
      shade(bark, -0.18),
      girth * 0.8,
      { 'stroke-linecap': 'round' },
    )
  }
  for (const [out, level, size] of spread) {
    const wide = height * size * (0.88 + random.next() * 0.24)
    crown(side * out * height, height * level, wide, wide * (kind === 'gum' ? 0.6 : 0.82), leaf)
  }
}

/** Where the leaves of a tree are, as shares of its height: aside, up, and how wide. */
const GUM_BOUGHS = [
  [-0.23, 0.56, 0.27],
  [0.21, 0.63, 0.3],
  [-0.13, 0.76, 0.32],
  [0.13, 0.83, 0.3],
  [-0.02, 0.94, 0.24],
] as const
const ROUND_BOUGHS = [
  [-0.2, 0.54, 0.36],
  [0.21, 0.55, 0.36],
  [0, 0.58, 0.42],
  [-0.12, 0.74, 0.4],
  [0.13, 0.76, 0.38],
  [0.01, 0.9, 0.26],
] as const

function palm(plane: Plane, random: Random, light: Light, x: number, height: number) {
  const { pen } = plane
  const bark = seenIn(light, '#8d7a66')
  const top: Point = [x + height * 0.05, height * 0.8]
  plane.polygon(
    [
      [x - 0.16, 0],
      [x + 0.16, 0],
      [top[0] + 0.1, top[1]],
      [top[0] - 0.1, top[1]],
    ],
    pen.across(bark, shade(bark, -0.4)),
  )
  const leaf = seenIn(light, '#4f7d45')
  for (let frond = 0; frond < 13; frond++) {
    const side = frond % 2 ? 1 : -1
    const rise = (0.9 - frond * 0.13) * height * 0.26
    const reach = side * height * (0.2 + random.next() * 0.1)
    const [x0, y0] = plane.at(...top)
    const [x1, y1] = plane.at(top[0] + reach * 0.5, top[1] + Math.max(rise, 0) + height * 0.06)
    const [x2, y2] = plane.at(top[0] + reach, top[1] + rise - height * 0.1)
    const thick = plane.scale * height * 0.035
    pen.path(
      `M${x0} ${y0}Q${x1} ${y1 - thick} ${x2} ${y2}Q${x1} ${y1 + thick} ${x0} ${y0 + thick * 0.4}Z`,
      shade(leaf, (frond % 4) * 0.12 - 0.25),
    )
  }
}

/** A low planting: clipped, loose, grassy or in flower. */
export function shrub(
  plane: Plane,
  random: Random,
  light: Light,
  x: number,
  width: number,
  height: number,
) {
  const { pen, scale } = plane
  const look = random.next()
  groundShade(plane, x, width * 1.25, light)
  if (look < 0.22) {
    const blade = seenIn(light, random.pick(['#8c9a5b', '#6f8f5a', '#a3a06b']))
    for (let index = 0; index < 16; index++) {
      const lean = (index / 15 - 0.5) * 2
      const [x0, y0] = plane.at(x + lean * width * 0.12, 0)
      const [x1, y1] = plane.at(x + lean * width * 0.25, height * 0.9)
      const [x2, y2] = plane.at(x + lean * width * 0.62, height * (1.15 - Math.abs(lean) * 0.6))
      pen.path(`M${x0} ${y0}Q${x1} ${y1} ${x2} ${y2}`, 'none', {
        stroke: shade(blade, random.next() * 0.5 - 0.25),
        'stroke-width': scale * 0.045,
      })
    }
    return
  }
  const leaf = seenIn(light, random.pick(greens.leaf))
  const [left, top] = plane.at(x, height / 2)
  const size: Point = [(width / 2) * scale, (height / 2) * scale]
  foliage(pen, random, [left, top], size, leaf)
  if (look > 0.62) {
    const petal = seenIn(light, random.pick(blossoms))
    pen.stamp(random.pick(petals), petal, [left, top], [size[0] / 50, size[1] / 50])
  }
}

/** A metre of clipped leaves, a hundred units wide and high. */
const hedgerows: Layer[][] = Array.from({ length: 5 }, (_, metre) => {
  const random = randomFrom(`hedge ${metre}`)
  const layer = (tone: number, count: number, from: number, share: number) => {
    let path = ''
    for (let index = 0; index < count; index++) {
      const height = from + random.next() * share
      path += clump(random, random.next() * 100, -height * 100, 4 + random.next() * 4, 6)
    }
    return { path, tone }
  }
  return [layer(-0.3, 22, 0.05, 0.9), layer(-0.02, 20, 0.25, 0.74), layer(0.2, 18, 0.62, 0.37)]
})

/** A clipped hedge between two points on the ground. */
export function hedge(
  plane: Plane,
  random: Random,
  light: Light,
  x: number,
  width: number,
  height: number,
) {
  const { pen, scale } = plane
  const leaf = seenIn(light, random.pick(greens.leaf))
  groundShade(plane, x + width / 2, width * 1.06, light)
  plane.rect(x, 0, width, height, pen.down(shade(leaf, 0.08), shade(leaf, -0.4)), { rx: 0.08 })
  const metres = Math.max(1, Math.round(width))
  const stretch = width / metres
  for (let metre = 0; metre < metres; metre++) {
    const at = plane.at(x + metre * stretch, 0)
    for (const { path, tone } of random.pick(hedgerows)) {
      pen.stamp(path, shade(leaf, tone), at, [(scale * stretch) / 100, (scale * height) / 100])
    }
  }
}

const TREE_LINE_WIDTH = 1300

/** Rows of far trees, a hundred units high. */
const treeLines: string[][] = Array.from({ length: 5 }, (_, line) => {
  const random = randomFrom(`tree line ${line}`)
  return [1, 0.74, 0.5].map((share) => {
    let path = ''
    for (let x = -20; x < TREE_LINE_WIDTH; x += 13) {
      const tall =
        100 * share * (0.6 + 0.25 * Math.sin(x / 71 + share * 9 + line) + random.next() * 0.2)
      path += clump(random, x, 16 - tall, 22, 12)
      path += `M${x - 14} 3V${Math.round(20 - tall)}h28V3Z`
    }
    return path
  })
})

/** A far row of trees that closes the view. */
export function treeLine(
  pen: Drawing,
  random: Random,
  ground: number,
  height: number,
  colour: string,
) {
  const tones = [mix(colour, '#ffffff', 0.2), colour, shade(colour, -0.16)]
  random.pick(treeLines).forEach((path, row) => {
    pen.stamp(path, tones[row] ?? colour, [-20, ground], [1, height / 100])
  })
}
