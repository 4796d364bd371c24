/** The numbers from 0 to `count` - 1 in a mixed order that can be read both ways. */
export type Permutation = { at: (index: number) => number; indexOf: (number: number) => number }

const commonDivisor = (a: number, b: number): number => (b ? commonDivisor(b, a % b) : a)

function inverseOf(step: number, count: number) {
  let [a, b, x, y] = [step, count, 1, 0]
  while (b) {
    const times = Math.floor(a / b)
    ;[a, b, x, y] = [b, a - times * b, y, x - times * y]
  }
  return ((x % count) + count) % count
}

export function permutationOf(count: number, seed: number): Permutation {
  if (count < 2) return { at: () => 0, indexOf: () => 0 }
  // Steps of about the golden section scatter neighbours well.
  let step = Math.max(1, Math.round(count * 0.618) + (seed % 7))
  while (commonDivisor(step, count) !== 1) step++
  const inverse = inverseOf(step % count, count)
  const start = seed % count
  return {
    at: (index) => (index * step + start) % count,
    indexOf: (number) => (((number - start + count) % count) * inverse) % count,
  }
}
