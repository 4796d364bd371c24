import { drawsFrom } from '../country/random'

/**
 * The answer as a careless back end would give it: about `share` of its members and list entries
 * are left out or null. Its envelope stays, so that it still counts as an answer.
 */
export function withGaps(answer: unknown, seed: string, share: number): unknown {
  const next = drawsFrom(seed)

  const thinned = (value: unknown, kept: readonly string[] = []): unknown => {
    if (typeof value !== 'object' || value === null) return value
    if (Array.isArray(value)) {
      return value.map((entry) => (next() < share / 4 ? null : thinned(entry)))
    }
    const members = Object.entries(value).flatMap(([name, member]) => {
      if (kept.includes(name) || next() >= share) return [[name, thinned(member)]]
      return next() < 0.5 ? [[name, null]] : []
    })
    return Object.fromEntries(members)
  }

  return thinned(answer, ['success', 'data'])
}
