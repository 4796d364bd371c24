import type { Line } from '../shape'
import { keyOf } from './gmt-lines'

type Point = [number, number]

const away = ([x, y]: Point, [toX, toY]: Point) => Math.hypot(x - toX, y - toY)

/** The areas between the borders, closed far out at sea. */
export function stateGrounds(borders: Line[]): Map<string, Line> {
  const nearest = (line: Line, point: Point) =>
    line.reduce(
      (best, other, at) => (away(other, point) < away(line[best] as Point, point) ? at : best),
      0,
    )
  /** The stretch of border from one point to another. */
  const along = (from: Point, to: Point): Line => {
    const reach = (line: Line) =>
      away(line[nearest(line, from)] as Point, from) + away(line[nearest(line, to)] as Point, to)
    const [line = []] = [...borders].sort((a, b) => reach(a) - reach(b))
    const [start, end] = [nearest(line, from), nearest(line, to)]
    return start < end ? line.slice(start, end + 1) : line.slice(end, start + 1).reverse()
  }
  const westNorth: Point = [129, -14.88]
  const westSouth: Point = [129, -31.69]
  const surveyorGeneral: Point = [129, -26]
  const gulf: Point = [138, -16.54]
  const poeppel: Point = [138, -26]
  const haddon: Point = [141, -26]
  const cameron: Point = [141, -29]
  const maccabe: Point = [141, -34]
  const southBorder: Point = [140.97, -38.06]
  const danger: Point = [153.553, -28.169]
  const howe: Point = [149.978, -37.505]
  const bassWest: Point = [141, -39.2]
  const bassEast: Point = [152, -39.2]
  const capital = borders.find((line) => keyOf(line[0]) === keyOf(line.at(-1))) ?? []
  return new Map<string, Line>([
    ['WA', [...along(westNorth, westSouth), [129, -40], [105, -40], [105, -9], [129, -9]]],
    [
      'NT',
      [
        ...along(surveyorGeneral, poeppel),
        ...along(poeppel, gulf),
        [138, -9],
        [129, -9],
        ...along(westNorth, surveyorGeneral),
      ],
    ],
    [
      'SA',
      [
        ...along(surveyorGeneral, poeppel),
        ...along(poeppel, haddon),
        ...along(haddon, cameron),
        ...along(cameron, maccabe),
        ...along(maccabe, southBorder),
        [141, -40],
        [129, -40],
        ...along(westSouth, surveyorGeneral),
      ],
    ],
    [
      'QLD',
      [
        ...along(gulf, poeppel),
        ...along(poeppel, haddon),
        ...along(haddon, cameron),
        ...along(cameron, danger),
        [165, -28.1],
        [165, -9],
        [138, -9],
      ],
    ],
    [
      'NSW',
      [
        ...along(danger, cameron),
        ...along(cameron, maccabe),
        ...along(maccabe, howe),
        [165, -37.6],
        [165, -28.1],
      ],
    ],
    [
      'VIC',
      [...along(maccabe, howe), [152, -37.6], bassEast, bassWest, ...along(southBorder, maccabe)],
    ],
    ['TAS', [bassWest, bassEast, [152, -48], [141, -48]]],
    ['ACT', capital],
  ])
}
