import type { Feature, Polygon } from 'geojson'
import { EGridLevel } from '../enums'

/** A cell with its place in the cell that it was cut from. */
export type LabelledCell = Feature<Polygon> & { extraId: string }

const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

/** A to Z, then AA to ZZ. */
const columnLabels = [
  ...letters,
  ...letters.flatMap((first) => letters.map((second) => first + second)),
]

export const generateExcelColumnIdentifiers = (): string[] => [...columnLabels]

/**
 * Names the cells by row from the north and column from the west, in reading order. They come column
 * by column from the west, each column from the south.
 */
export function reArrangeToGridWithExcelLabels(
  cells: readonly Feature<Polygon>[],
  rows = 10,
  columns = 10,
  level: EGridLevel = EGridLevel.large,
): LabelledCell[] {
  return Array.from({ length: rows * columns }, (_, place) => {
    const row = Math.floor(place / columns)
    const column = place % columns
    const cell = cells[column * rows + (rows - 1 - row)]
    return cell ? [{ ...cell, extraId: cellId(row, column, level) }] : []
  }).flat()
}

function cellId(row: number, column: number, level: EGridLevel): string {
  const label = columnLabels[column] ?? ''
  return level === EGridLevel.large
    ? String(row).padStart(2, '0') + label.padStart(2, '0')
    : row + label
}
