import { execFileSync } from 'node:child_process'
import type { Line } from '../shape'

/** Lines as the Generic Mapping Tools print them. */
export function linesOf(region: string, ...options: string[]): Line[] {
  const printed = execFileSync('gmt', ['coast', `-R${region}`, ...options, '-M'], {
    encoding: 'utf8',
    maxBuffer: 1 << 28,
  })
  return printed
    .split('>')
    .slice(1)
    .map((segment) => {
      const [, ...rows] = segment.trim().split('\n')
      return rows.map((row) => row.split('\t').map(Number) as [number, number])
    })
    .filter((line) => line.length > 1)
}

export const keyOf = (point: [number, number] | undefined) =>
  point?.map((part) => part.toFixed(5)).join()

/** Joins the pieces that the one-degree bins of the source cut each line into. */
export function joined(pieces: Line[]): Line[] {
  const byEnd = new Map<string | undefined, Set<Line>>()
  const ends = (line: Line) => [keyOf(line[0]), keyOf(line.at(-1))]
  for (const piece of pieces) {
    for (const end of ends(piece)) byEnd.set(end, (byEnd.get(end) ?? new Set()).add(piece))
  }
  const take = (from: string | undefined) => {
    const [next] = byEnd.get(from) ?? []
    if (next) for (const end of ends(next)) byEnd.get(end)?.delete(next)
    return next && (keyOf(next[0]) === from ? next : [...next].reverse())
  }
  const lines: Line[] = []
  for (const piece of pieces) {
    if (!byEnd.get(keyOf(piece[0]))?.has(piece)) continue
    let line = take(keyOf(piece[0])) ?? piece
    for (const _side of ['end', 'start']) {
      while (keyOf(line[0]) !== keyOf(line.at(-1))) {
        const next = take(keyOf(line.at(-1)))
        if (!next) break
        line = [...line, ...next.slice(1)]
      }
      line.reverse()
    }
    lines.push(line)
  }
  return lines
}
