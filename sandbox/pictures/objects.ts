import type { Drawing } from './drawing'
import { mix, shade } from './palette'

export const BLUE = '#0073cf'
export const NAVY = '#004780'
export const PALE = '#e8f4fd'
export const SUN = '#f5b84b'
export const CORAL = '#ee7b5b'
export const GREEN = '#3ba97a'

/** A small thing on a base line, about 200 units wide and high, its foot at the origin. */
export type Thing = (pen: Drawing) => void

export function put(pen: Drawing, thing: Thing, x: number, y: number, scale = 1, turn = 0) {
  pen.group({ transform: `translate(${x} ${y}) rotate(${turn}) scale(${scale})` }, () => thing(pen))
}

export const house =
  (wall = '#ffffff', roof = BLUE, door = CORAL): Thing =>
  (pen) => {
    pen.ellipse(0, 2, 118, 9, '#0b2239', { opacity: 0.12 })
    pen.rect(48, -176, 20, 50, mix(roof, '#31424f', 0.55))
    pen.path('M-78 0V-92L0 -156L78 -92V0Z', pen.across(wall, shade(wall, -0.08)))
    pen.path(
      'M-100 -84L0 -172L100 -84L88 -70L0 -146L-88 -70Z',
      pen.across(shade(roof, 0.14), shade(roof, -0.14)),
      { 'stroke-linejoin': 'round', stroke: roof, 'stroke-width': 4 },
    )
    pen.path('M-17 0V-52A17 17 0 0 1 17 -52V0Z', door)
    pen.circle(10, -28, 2.6, '#ffffff')
    for (const x of [-60, 32]) {
      pen.rect(x, -74, 28, 32, pen.down('#bfe0f6', '#7db8e0'), {
        rx: 3,
        stroke: mix(roof, '#ffffff', 0.45),
        'stroke-width': 4,
      })
      pen.line(
        [
          [x + 14, -74],
          [x + 14, -42],
        ],
        mix(roof, '#ffffff', 0.45),
        3,
      )
    }
    for (const [x, size] of [
      [-92, 17],
      [-76, 12],
      [88, 15],
    ] as const)
      pen.ellipse(x, -size + 3, size, size, GREEN)
  }

export const calculator: Thing = (pen) => {
  pen.rect(-52, -150, 104, 150, pen.slanting('#3d5266', '#22323f'), { rx: 14 })
  pen.rect(-40, -138, 80, 34, '#cfeadf', { rx: 6 })
  pen.text(34, -112, '$650', 24, '#22323f', { 'text-anchor': 'end', 'font-weight': 700 })
  for (let key = 0; key < 12; key++) {
    const [column, row] = [key % 3, Math.floor(key / 3)]
    const tone = key === 11 ? SUN : column === 2 ? '#8fb4d1' : '#f2f5f7'
    pen.rect(-39 + column * 28, -94 + row * 22, 22, 16, tone, { rx: 4 })
  }
}

export const coins: Thing = (pen) => {
  for (const [x, count] of [
    [-44, 3],
    [2, 6],
    [48, 4],
  ] as const) {
    for (let coin = 0; coin < count; coin++) {
      const y = -8 - coin * 12
      pen.ellipse(x, y + 5, 24, 8, '#c98a22')
      pen.ellipse(x, y, 24, 8, pen.across('#ffd983', SUN))
    }
  }
}

export const key: Thing = (pen) => {
  pen.circle(-48, -40, 27, 'none', { stroke: SUN, 'stroke-width': 15 })
  pen.path('M-22 -40H78M56 -40V-18M74 -40V-14', 'none', {
    stroke: SUN,
    'stroke-width': 14,
    'stroke-linecap': 'round',
  })
  pen.path('M-66 -56A24 24 0 0 1 -44 -66', 'none', {
    stroke: '#ffe3a3',
    'stroke-width': 5,
    'stroke-linecap': 'round',
  })
}

export const magnifier: Thing = (pen) => {
  pen.path('M34 -66L76 -18', 'none', {
    stroke: NAVY,
    'stroke-width': 20,
    'stroke-linecap': 'round',
  })
  pen.circle(0, -104, 50, pen.slanting([0, '#ffffff', 0.75], [1, '#bfe0f6', 0.45]), {
    stroke: BLUE,
    'stroke-width': 13,
  })
  pen.path('M-28 -112A30 30 0 0 1 -6 -134', 'none', {
    stroke: '#ffffff',
    'stroke-width': 8,
    'stroke-linecap': 'round',
  })
}

export const pin =
  (colour = CORAL): Thing =>
  (pen) => {
    pen.ellipse(0, 0, 24, 7, '#0b2239', { opacity: 0.2 })
    pen.path(
      'M0 0C-14 -36 -50 -54 -50 -94A50 50 0 0 1 50 -94C50 -54 14 -36 0 0Z',
      pen.across(shade(colour, 0.12), colour),
    )
    pen.circle(0, -94, 20, '#ffffff')
  }

export const paper: Thing = (pen) => {
  pen.rect(-55, -150, 110, 150, '#ffffff', { rx: 8, stroke: '#c9d8e4', 'stroke-width': 3 })
  pen.rect(-40, -134, 46, 11, BLUE, { rx: 5 })
  for (const [row, width] of [78, 66, 78, 54, 70].entries())
    pen.rect(-40, -108 + row * 16, width, 6, '#d3e0ea', { rx: 3 })
  pen.path('M-36 -16Q-22 -34 -14 -18T12 -20', 'none', {
    stroke: NAVY,
    'stroke-width': 4,
    'stroke-linecap': 'round',
  })
  pen.path('M22 -20L58 -78L70 -70L34 -13L18 -6Z', SUN)
  pen.path('M18 -6L22 -20L34 -13Z', '#3d5266')
}

export const ticked: Thing = (pen) => {
  pen.rect(-56, -156, 112, 156, pen.slanting('#3d5266', '#22323f'), { rx: 12 })
  pen.rect(-46, -142, 92, 134, '#ffffff', { rx: 5 })
  pen.rect(-22, -166, 44, 22, SUN, { rx: 7 })
  for (const row of [0, 1, 2, 3]) {
    const y = -116 + row * 28
    pen.circle(-30, y, 9, row === 3 ? '#d3e0ea' : GREEN)
    if (row < 3)
      pen.path(`M-34 ${y}L-31 ${y + 3.5}L-25.5 ${y - 3.5}`, 'none', {
        stroke: '#ffffff',
        'stroke-width': 3,
      })
    pen.rect(-14, y - 4, row % 2 ? 40 : 50, 7, '#d3e0ea', { rx: 3 })
  }
}

export const bars: Thing = (pen) => {
  for (const [index, height] of [48, 74, 66, 104, 132].entries()) {
    const tone = index === 4 ? BLUE : mix(BLUE, '#ffffff', 0.62 - index * 0.1)
    pen.rect(-72 + index * 30, -height, 22, height, pen.down(shade(tone, 0.14), tone), { rx: 5 })
  }
  pen.path('M-66 -74L-34 -100L-2 -92L30 -132L64 -164', 'none', {
    stroke: CORAL,
    'stroke-width': 7,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  })
  pen.path('M44 -168L68 -168L66 -144', 'none', {
    stroke: CORAL,
    'stroke-width': 7,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  })
}

export const person =
  (coat = BLUE, skin = '#e3b08c', hair = '#3b2a22'): Thing =>
  (pen) => {
    pen.path(
      'M-58 0C-58 -54 -32 -70 0 -70C32 -70 58 -54 58 0Z',
      pen.across(shade(coat, 0.12), shade(coat, -0.08)),
    )
    pen.path('M-16 -70L0 -40L16 -70Z', '#ffffff')
    pen.rect(-12, -92, 24, 28, mix(skin, '#7a3b2a', 0.2), { rx: 9 })
    pen.ellipse(0, -114, 29, 33, skin)
    pen.path(
      'M-31 -112C-36 -160 36 -160 31 -112C22 -132 -4 -130 -14 -138C-16 -126 -28 -124 -31 -112Z',
      hair,
    )
    pen.path('M-10 -100Q0 -91 10 -100', 'none', {
      stroke: '#7a3b2a',
      'stroke-width': 3,
      'stroke-linecap': 'round',
    })
    for (const x of [-10, 10]) pen.circle(x, -114, 2.8, '#2b1f19')
  }

export const heart: Thing = (pen) => {
  pen.path(
    'M0 0C-64 -40 -76 -78 -54 -102C-36 -120 -10 -114 0 -92C10 -114 36 -120 54 -102C76 -78 64 -40 0 0Z',
    pen.slanting('#ff8d84', '#e0483f'),
  )
  pen.path('M-42 -88A20 20 0 0 1 -26 -100', 'none', {
    stroke: '#ffffff',
    'stroke-width': 7,
    'stroke-linecap': 'round',
    opacity: 0.8,
  })
}

export const gavel: Thing = (pen) => {
  pen.rect(-66, -18, 96, 18, '#8a5a36', { rx: 6 })
  pen.group({ transform: 'translate(-6 -70) rotate(-32)' }, () => {
    pen.rect(18, -7, 92, 14, '#b98a5c', { rx: 7 })
    pen.rect(-22, -38, 44, 76, pen.across('#b07a4c', '#7d5030'), { rx: 8 })
    for (const y of [-30, 22]) pen.rect(-25, y, 50, 8, SUN, { rx: 3 })
  })
}

export const news: Thing = (pen) => {
  pen.rect(-62, -142, 124, 142, '#ffffff', { rx: 8, stroke: '#c9d8e4', 'stroke-width': 3 })
  pen.rect(-48, -128, 96, 14, NAVY, { rx: 4 })
  pen.rect(-48, -104, 44, 46, pen.down('#9cd0f2', PALE), { rx: 4 })
  pen.path('M-48 -58L-30 -82L-18 -68L-10 -76L-4 -66V-58Z', GREEN)
  for (const row of [0, 1, 2, 3]) pen.rect(4, -102 + row * 12, 44, 6, '#d3e0ea', { rx: 3 })
  for (const row of [0, 1, 2]) pen.rect(-48, -46 + row * 13, 96 - row * 12, 6, '#d3e0ea', { rx: 3 })
}

export const city: Thing = (pen) => {
  for (const [x, width, height, tone] of [
    [-92, 40, 96, 0.6],
    [-46, 34, 146, 0.35],
    [-6, 46, 112, 0.5],
    [46, 36, 166, 0.2],
    [74, 34, 84, 0.6],
  ] as const) {
    const colour = mix(BLUE, '#ffffff', tone)
    pen.rect(x, -height, width, height, pen.across(shade(colour, 0.08), colour), { rx: 3 })
    const pane = '<rect x="2" y="3" width="5" height="6" fill="#ffffff" opacity=".6"/>'
    pen.rect(
      x + 5,
      -height + 8,
      width - 10,
      height - 22,
      pen.tiled(9.5, 13, pane, [x + 5, -height + 8]),
    )
  }
}

export const question: Thing = (pen) => {
  pen.path(
    'M-64 -130H64A18 18 0 0 1 82 -112V-46A18 18 0 0 1 64 -28H0L-30 0V-28H-64A18 18 0 0 1 -82 -46V-112A18 18 0 0 1 -64 -130Z',
    pen.slanting(BLUE, NAVY),
  )
  pen.text(0, -52, '?', 82, '#ffffff', { 'text-anchor': 'middle', 'font-weight': 700 })
}

/** The mark of the product: a house whose outline opens for a lens. */
export const mark =
  (colour = BLUE): Thing =>
  (pen) => {
    const stroke = {
      stroke: colour,
      'stroke-width': 13,
      'stroke-linecap': 'round',
      'stroke-linejoin': 'round',
    }
    pen.path('M8.3 -6.500H-60.500V-97L-1.8 -139L58.5 -97V-57', 'none', stroke)
    pen.circle(-1, -63.5, 25.5, 'none', stroke)
    pen.path('M18 -44L53 -10', 'none', stroke)
  }
