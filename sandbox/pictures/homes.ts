import { randomFrom } from '../country/random'
import { siteOf } from './facades/site'
import { styleFor } from './facades/styles'
import { lightOf, lights } from './palette'
import { bathroom } from './rooms/bathroom'
import { bedroom } from './rooms/bedroom'
import { kitchen } from './rooms/kitchen'
import { dining, living, study } from './rooms/living'
import { garden, pool, view } from './rooms/outdoor'
import { type Room, type RoomSize, roomOf, type Taste } from './rooms/shell'

const taste = (
  wall: string,
  floor: string,
  joinery: string,
  accent: string,
  fabric: string,
  metal = '#33373a',
  timber = '#b98a5c',
  stone = '#ecebe7',
): Taste => ({ wall, floor, joinery, accent, fabric, metal, timber, stone })

const tastes = [
  taste('#f2efe8', '#c79f73', '#f4f2ed', '#7f947b', '#b9b3a7'),
  taste('#eeeae2', '#8d6444', '#3f5560', '#c0714f', '#d9cfc0', '#b8924f', '#a8754a'),
  taste('#f3f3f0', '#d3b18a', '#dfe3e2', '#4f7286', '#c9c7c0'),
  taste('#f0ebe1', '#b0825a', '#6f8272', '#d0a24c', '#a9a294', '#b8924f'),
  taste('#f4f1ec', '#a5856a', '#e9e2d6', '#b27d78', '#ddd3c6', '#b8924f', '#9a6b45'),
  taste('#eceded', '#9b8b7a', '#2f3438', '#8c9ba3', '#75797c', '#33373a', '#8a6a50', '#d9d8d4'),
  taste('#f5f1e8', '#cfa877', '#c9d3cf', '#34566b', '#e6dfd2', '#33373a', '#c69a68'),
] as const

const rooms: readonly (readonly [name: RegExp, draw: (room: Room) => void, size?: RoomSize])[] = [
  [/kitchen|pantry/, kitchen, { depth: 4.7, reach: 900 }],
  [/bath|ensuite|laundry|powder|shower/, bathroom, { width: 4.4, depth: 2.9, reach: 820 }],
  [/bed|master|nursery/, bedroom, { width: 5.2, depth: 3.9 }],
  [/dining|meals/, dining],
  [/study|office|library/, study, { width: 4.6, depth: 3.2 }],
  [/living|lounge|family|rumpus|media|theatre|interior|room/, living],
  [/pool|spa/, pool],
  [/view|balcony|terrace-view|rooftop|outlook/, view],
  [/garden|yard|alfresco|outdoor|deck|patio|courtyard|rear|back/, garden],
]

/** The same garden and colours whatever the picture, another hour from picture to picture. */
function hourOf(home: string, file: string) {
  return lightOf(randomFrom(`${home} hour ${file}`))
}

export function drawFront(home: string, file: string) {
  const random = randomFrom(`${home} front`)
  const { draw, finish, viewpoint, byDay } = styleFor(random, file)
  const light = byDay ? random.pick([lights.midday, lights.afternoon]) : hourOf(home, file)
  const site = siteOf(random, light, finish, viewpoint)
  const mirrored = random.chance(0.5)
  draw(site)
  return site.stage.pen.toSvg({ mirrored })
}

/** A room or a garden of the home; nothing when the name speaks of none. */
export function drawRoom(home: string, file: string) {
  const found = rooms.find(([name]) => name.test(file))
  if (!found) return undefined
  const [, draw, size] = found
  const random = randomFrom(`${home} ${file}`)
  const room = roomOf(random, hourOf(home, file), randomFrom(`${home} taste`).pick(tastes), size)
  const mirrored = random.chance(0.5)
  draw(room)
  return room.stage.pen.toSvg({ mirrored })
}
