import { mix, shade } from '../palette'
import { footShade, pendant, solid, stool, vase } from './furniture'
import { backWindow, indoors, type Room, shell, sideWindow, sunlight } from './shell'

export function kitchen(room: Room) {
  const { stage, random, light, taste, width, height, depth } = room
  const { pen } = stage
  const end = shell(room, 'boards')
  sideWindow(room, 1.2, 2, 0.1, 2.3)
  sunlight(room, 1.2, 2)
  const joinery = indoors(light, taste.joinery)
  const back = depth - 0.6
  const run = stage.plane(back)
  const left = -width / 2 + 0.1
  const right = width / 2 - 0.1
  // Splashback between the bench and the cupboards.
  const tile = indoors(
    light,
    random.pick(['#f3f1ea', mix(taste.accent, '#f6f2ea', 0.7), '#e4e0d7']),
  )
  end.rect(left, 0.9, right - left, 0.8, tile)
  end.rect(
    left,
    0.9,
    right - left,
    0.8,
    end.tiled(
      20,
      10,
      `<path d="M0 0H20M0 0V5M10 5V10M0 5H20" stroke="${shade(tile, -0.2)}" stroke-width=".7" fill="none"/>`,
    ),
  )
  const hasWindow = random.chance(0.45)
  if (hasWindow) backWindow(room, end, [-1, 1.08], [2, 0.95], { panes: 2, curtains: false })
  const fridge = right - 0.95
  const door = (x: number, y: number, wide: number, tall: number, z = run) => {
    z.rect(x, y, wide, tall, shade(joinery, -0.28))
    z.rect(
      x + 0.008,
      y + 0.008,
      wide - 0.016,
      tall - 0.016,
      pen.slanting(shade(joinery, 0.14), shade(joinery, -0.05)),
    )
  }
  const shelfZ = stage.plane(depth - 0.36)
  const cells = Math.round((fridge - left) / 0.62)
  const cell = (fridge - left) / cells
  for (let cupboard = 0; cupboard < cells; cupboard++) {
    const x = left + cupboard * cell
    const overWindow = hasWindow && x + cell > -1.05 && x < 1.05
    const hood = !hasWindow && cupboard === 3
    if (overWindow) continue
    if (hood) {
      shelfZ.rect(x + 0.06, 1.62, cell - 0.12, 1.1, pen.across('#f3f3f1', '#b9bcbd'))
      continue
    }
    shelfZ.rect(x, 1.56, cell, 0.05, '#1b1410', { opacity: 0.3 })
    door(x, 1.6, cell, height - 1.75, shelfZ)
  }
  solid(room, [left, 0.08, back], [fridge - left, 0.8, 0.6], taste.joinery, taste.stone)
  for (let cupboard = 0; cupboard < cells; cupboard++) {
    const x = left + cupboard * cell
    if (cupboard === 3) {
      run.rect(x, 0.1, cell, 0.76, '#24282b')
      run.rect(x + 0.06, 0.2, cell - 0.12, 0.4, pen.slanting('#4b5258', '#1a1d20'))
      run.rect(x + 0.06, 0.68, cell - 0.12, 0.025, '#d4d6d6')
      continue
    }
    door(x, 0.1, cell, 0.76)
    run.rect(x + cell * 0.3, 0.78, cell * 0.4, 0.016, indoors(light, taste.metal))
  }
  solid(room, [left, 0.88, back - 0.03], [fridge - left, 0.04, 0.63], taste.stone)
  vase(room, left + 0.5, 0.92, depth - 0.3)
  solid(room, [fridge, 0, back - 0.05], [0.95, 1.9, 0.65], '#c9cccd')
  const cold = stage.plane(back - 0.05)
  cold.rect(fridge, 0, 0.95, 1.9, pen.across('#eceeee', '#b4b9bb'))
  cold.rect(fridge + 0.47, 0.02, 0.01, 1.86, '#7d8386')
  for (const x of [fridge + 0.42, fridge + 0.51]) cold.rect(x, 0.7, 0.018, 0.7, '#82888b')
  door(fridge, 1.92, 0.95, height - 2.05, cold)
  // The island, with its stone running down the ends.
  const islandZ = 1.35
  footShade(room, -1.6, islandZ, 3.2, 1)
  const island = random.chance(0.5) ? taste.accent : taste.joinery
  solid(room, [-1.5, 0, islandZ + 0.25], [3, 0.9, 0.7], mix(island, taste.joinery, 0.25))
  const front = stage.plane(islandZ + 0.25)
  const panel = indoors(light, mix(island, taste.joinery, 0.25))
  for (let x = -1.5; x < 1.5; x += 0.12) front.rect(x, 0, 0.012, 0.88, shade(panel, -0.22))
  for (const x of [-1.62, 1.54]) solid(room, [x, 0, islandZ], [0.08, 0.9, 0.95], taste.stone)
  solid(room, [-1.62, 0.9, islandZ], [3.24, 0.06, 0.95], taste.stone)
  vase(room, 0.8, 0.96, islandZ + 0.5)
  bowl(room, -0.5, 0.96, islandZ + 0.45)
  const shape = random.chance(0.35) ? 'globe' : 'dome'
  for (const x of [-0.9, 0, 0.9]) pendant(room, x, islandZ + 0.5, 1.95, taste.metal, shape)
  for (const x of [-0.95, 0, 0.95]) stool(room, x, islandZ - 0.25, taste.timber)
}

function bowl({ stage, light }: Room, x: number, level: number, z: number) {
  const plane = stage.plane(z)
  for (const [fruit, out] of [
    ['#e2a13d', -0.08],
    ['#8faa4b', 0.01],
    ['#d9653f', 0.09],
  ] as const) {
    plane.ellipse(x + out, level + 0.12, 0.06, 0.06, indoors(light, fruit))
  }
  plane.polygon(
    [
      [x - 0.19, level + 0.11],
      [x + 0.19, level + 0.11],
      [x + 0.09, level],
      [x - 0.09, level],
    ],
    indoors(light, '#f4f0e8'),
  )
}
