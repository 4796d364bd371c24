/** A source of numbers that gives the same row for the same seed. */
export type Random = {
  /** From 0 up to but not including 1. */
  next: () => number
  /** A whole number, both ends included. */
  whole: (from: number, to: number) => number
  pick: <Item>(items: readonly Item[]) => Item
  chance: (probability: number) => boolean
}

function hashOf(text: string) {
  let hash = 2166136261
  for (let index = 0; index < text.length; index++) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16777619)
  }
  return hash >>> 0
}

/** Neighbouring numbers make poor seeds as they are: the first draws would resemble each other. */
const spreadOut = (seed: number) => {
  const mixed = Math.imul((seed | 0) ^ (seed >>> 16), 0x45d9f3b)
  return Math.imul(mixed ^ (mixed >>> 16), 0x45d9f3b) ^ Math.floor(seed / 4294967296)
}

/** The bare row of numbers, for work that is done tens of thousands of times in one search. */
export function drawsFrom(seed: string | number): () => number {
  let state = typeof seed === 'number' ? spreadOut(seed) : hashOf(seed)
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }
}

export const wholeFrom = (next: () => number, from: number, to: number) =>
  from + Math.floor(next() * (to - from + 1))

export function randomFrom(seed: string | number): Random {
  const next = drawsFrom(seed)
  return {
    next,
    whole: (from, to) => wholeFrom(next, from, to),
    pick: (items) => {
      const item = items[Math.floor(next() * items.length)]
      if (item === undefined) throw new Error('There is nothing to pick from')
      return item
    },
    chance: (probability) => next() < probability,
  }
}

/** The same items in an order of their own. */
export function shuffled<Item>(items: readonly Item[], random: Random): Item[] {
  const mixed = [...items]
  for (let last = mixed.length - 1; last > 0; last--) {
    const other = random.whole(0, last)
    const moved = mixed[last] as Item
    mixed[last] = mixed[other] as Item
    mixed[other] = moved
  }
  return mixed
}
