import { places } from '../../../country/places'
import type { Line } from '../shape'

export const METRES_PER_DEGREE = 111_195

/** Douglas-Peucker with a tolerance in metres that may differ from point to point. */
export function simplified(line: Line, toleranceAt: (point: [number, number]) => number): Line {
  const kept = new Set([0, line.length - 1])
  const spans: [number, number][] = [[0, line.length - 1]]
  for (let span = spans.pop(); span; span = spans.pop()) {
    const [from, to] = span
    const [x0, y0] = line[from] as [number, number]
    const [x1, y1] = line[to] as [number, number]
    const squeeze = Math.cos((y0 * Math.PI) / 180)
    const dx = (x1 - x0) * squeeze
    const dy = y1 - y0
    const length = dx * dx + dy * dy
    let worst = 1
    let worstAt = 0
    for (let index = from + 1; index < to; index++) {
      const point = line[index] as [number, number]
      const px = (point[0] - x0) * squeeze
      const py = point[1] - y0
      const along = length ? Math.max(0, Math.min(1, (px * dx + py * dy) / length)) : 0
      const off = Math.hypot(px - along * dx, py - along * dy) * METRES_PER_DEGREE
      const excess = off / toleranceAt(point)
      if (excess > worst) {
        worst = excess
        worstAt = index
      }
    }
    if (worstAt) {
      kept.add(worstAt)
      spans.push([from, worstAt], [worstAt, to])
    }
  }
  return line.filter((_, index) => kept.has(index))
}

const CELLS_PER_DEGREE = 20
const cellOf = ([lon, lat]: [number, number]) =>
  [Math.floor(lon * CELLS_PER_DEGREE), Math.floor(lat * CELLS_PER_DEGREE)] as const
const settled = new Set(places.map((place) => cellOf([place.lon, place.lat]).join()))
const toleranceOfCell = new Map<string, number>()

/** Fine where people live and look closely, coarse on empty shores. */
export function toleranceAt(point: [number, number]) {
  const [column, row] = cellOf(point)
  const key = `${column},${row}`
  const known = toleranceOfCell.get(key)
  if (known) return known
  let reach = 0
  const isSettledWithin = (cells: number) => {
    for (let x = -cells; x <= cells; x++) {
      for (let y = -cells; y <= cells; y++) {
        if (settled.has(`${column + x},${row + y}`)) return true
      }
    }
    return false
  }
  while (reach < 5 && !isSettledWithin(reach)) reach++
  const tolerance = [10, 22, 90, 200, 300][reach] ?? 400
  toleranceOfCell.set(key, tolerance)
  return tolerance
}
