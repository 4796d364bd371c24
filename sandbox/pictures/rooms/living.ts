import { mix } from '../palette'
import {
  armchair,
  art,
  chair,
  pendant,
  pottedPlant,
  rug,
  sofa,
  solid,
  table,
  tableLamp,
  vase,
} from './furniture'
import { backWindow, indoors, type Room, shell, sideWindow, sunlight } from './shell'

export function living(room: Room) {
  if (room.random.chance(0.35)) hearth(room)
  else lounge(room)
}

/** A fireplace between shelves, with chairs drawn up to it. */
function hearth(room: Room) {
  const { stage, random, light, taste, width, height, depth } = room
  const { pen } = stage
  const end = shell(room, 'boards')
  sideWindow(room, 1.4, 2.2, 0.1, 2.3)
  const timber = indoors(light, taste.timber)
  for (const left of [-width / 2 + 0.15, 1.1]) {
    const wide = width / 2 - 1.25
    end.rect(left, 0.1, wide, 2.25, indoors(light, mix(taste.accent, taste.wall, 0.55)))
    for (const level of [0.85, 1.35, 1.85]) {
      for (let x = left + 0.08; x < left + wide - 0.3; x += 0.1 + random.next() * 0.3) {
        const tall = 0.16 + random.next() * 0.2
        const tone = random.pick([taste.accent, taste.fabric, '#f3efe6', '#33495c', '#c98f5a'])
        end.rect(x, level, 0.05 + random.next() * 0.06, tall, indoors(light, tone))
      }
      end.rect(left, level - 0.05, wide, 0.05, timber)
    }
    solid(room, [left, 0.08, depth - 0.4], [wide, 0.6, 0.4], taste.joinery, taste.timber)
  }
  const breast = solid(
    room,
    [-1, 0, depth - 0.45],
    [2, height, 0.45],
    mix(taste.wall, '#d9d4ca', 0.35),
  )
  breast.rect(-0.72, 0.32, 1.44, 0.66, '#1d2124')
  breast.ellipse(
    0,
    0.4,
    0.62,
    0.3,
    pen.radiating([0, '#ffcf6e', 0.95], [0.5, '#f08a3c', 0.6], [1, '#f08a3c', 0]),
  )
  for (const [x, tall] of [
    [-0.3, 0.2],
    [-0.1, 0.32],
    [0.12, 0.26],
    [0.32, 0.18],
  ] as const) {
    breast.polygon(
      [
        [x - 0.09, 0.34],
        [x + 0.09, 0.34],
        [x + 0.01, 0.34 + tall],
      ],
      '#ffd98a',
    )
  }
  solid(room, [-1.08, 1.12, depth - 0.6], [2.16, 0.09, 0.2], taste.timber)
  art(room, breast, [-0.6, 1.42], [1.2, 0.85])
  rug(room, -1.9, 0.5, 3.8, 2.4, mix(taste.accent, '#ece5d8', 0.72))
  sunlight(room, 1.4, 2.2)
  armchair(room, -1.95, 2, taste.fabric)
  armchair(room, 1.15, 2, taste.fabric)
  table(room, [-0.6, 0.38, 1.5], [1.2, 0.7], { round: true })
  vase(room, 0, 0.38, 1.85)
  pottedPlant(room, width / 2 - 0.5, depth - 0.9, 1.7)
  pendant(room, 0, 1.9, 2.25, taste.metal, 'globe')
}

function lounge(room: Room) {
  const { stage, random, taste, width, depth } = room
  const end = shell(room, 'boards')
  const wide = random.chance(0.55)
  if (wide) {
    backWindow(room, end, [-1.7, 0.08], [3.4, 2.25], { panes: 4 })
  } else {
    sideWindow(room, 1.6, 2)
    art(room, end, [-0.95, 1.15], [0.85, 1.05])
    art(room, end, [0.1, 1.15], [0.85, 1.05])
  }
  if (wide) {
    // The television stands along the wall, so the seats look across the room.
    solid(room, [width / 2 - 0.45, 0.12, 1.2], [0.45, 0.42, 2.3], taste.timber)
    stage.face(
      [
        [width / 2 - 0.03, 0.75, 1.5],
        [width / 2 - 0.03, 0.75, 3.1],
        [width / 2 - 0.03, 1.65, 3.1],
        [width / 2 - 0.03, 1.65, 1.5],
      ],
      '#1f2326',
    )
  } else {
    solid(room, [width / 2 - 0.5, 0, 3.3], [0.5, 2.1, 1], taste.joinery)
  }
  rug(room, -1.8, 0.5, 3.6, 2.3, mix(taste.accent, '#ece5d8', 0.68))
  if (!wide) sunlight(room, 1.6, 2)
  sofa(room, -1.3, depth - 1.5, 2.6)
  pottedPlant(room, -width / 2 + 0.55, depth - 0.6, 1.7)
  table(room, [-0.6, 0.38, 1.2], [1.2, 0.7], { round: random.chance(0.5) })
  vase(room, 0.1, 0.38, 1.5)
  armchair(room, -2.3, 0.9)
  if (random.chance(0.5)) armchair(room, 1.45, 0.75)
  pendant(room, 0, 1.8, 2.2, taste.metal, 'globe')
}

export function dining(room: Room) {
  const { random, taste, depth } = room
  const end = shell(room, 'boards')
  backWindow(room, end, [-1.5, 0.08], [3, 2.25], { panes: 3, curtains: random.chance(0.5) })
  art(room, end, [-2.75, 1.1], [0.7, 0.95])
  pottedPlant(room, 2.45, depth - 0.6, 1.7)
  const seat = random.chance(0.5) ? taste.timber : taste.metal
  if (random.chance(0.5)) {
    sideWindow(room, 1.1, 2.3, 0.1, 2.3)
    sunlight(room, 1.1, 2.3)
  }
  rug(room, -1.7, 0.7, 3.4, 2.5, '#e3dccf')
  for (const x of [-0.95, -0.22, 0.51]) chair(room, x, 2.65, seat)
  table(room, [-1.2, 0.75, 1.3], [2.4, 1.05])
  vase(room, 0, 0.75, 1.8)
  for (const x of [-0.5, 0.5]) pendant(room, x, 1.8, 1.75, taste.metal)
  for (const x of [-0.95, -0.22, 0.51]) chair(room, x, 1.05, seat)
}

export function study(room: Room) {
  const { stage, random, light, taste, depth, width } = room
  const end = shell(
    room,
    'boards',
    random.chance(0.5) ? mix(taste.accent, '#f3eee5', 0.55) : taste.wall,
  )
  sideWindow(room, 1.2, 1.7)
  const shelf = indoors(light, taste.timber)
  const books = ['#c96f4a', '#e8dfcf', '#3f5e6b', '#d9b25f', '#7c8f6e', '#f3efe6', taste.accent]
  for (const level of [1.45, 1.95]) {
    for (let x = -1.1; x < 1.1; ) {
      const thick = 0.035 + random.next() * 0.045
      if (random.chance(0.82))
        end.rect(
          x,
          level + 0.04,
          thick,
          0.2 + random.next() * 0.12,
          indoors(light, random.pick(books)),
        )
      x += thick + 0.004
    }
    end.rect(-1.25, level, 2.5, 0.045, shelf)
    end.rect(-1.25, level - 0.05, 2.5, 0.05, '#1b1410', { opacity: 0.2 })
  }
  rug(room, -1.5, 0.6, 3, 2, mix(taste.accent, '#ece5d8', 0.7))
  sunlight(room, 1.2, 1.7)
  table(room, [-1.1, 0.74, depth - 0.85], [2.2, 0.7])
  const desk = stage.plane(depth - 0.4)
  desk.rect(-0.42, 0.92, 0.84, 0.5, '#24282b', { rx: 0.02 })
  desk.rect(-0.4, 0.94, 0.8, 0.46, desk.pen.slanting('#5f8fb8', '#cfe0ea'))
  desk.rect(-0.04, 0.74, 0.08, 0.2, '#b9bdbf')
  tableLamp(room, -0.85, 0.74, depth - 0.45, taste.metal)
  vase(room, 0.85, 0.74, depth - 0.45)
  chair(room, -0.22, depth - 1.1, taste.metal)
  pottedPlant(room, width / 2 - 0.6, depth - 0.7, 1.8)
  armchair(room, 1.3, 1.1)
}
