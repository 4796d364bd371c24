// What the engine of the phones has of ES2023. The type checker's `lib` for it would bring `toSorted` too.
interface ReadonlyArray<T> {
  findLast(test: (value: T, index: number) => unknown): T | undefined
  findLastIndex(test: (value: T, index: number) => unknown): number
  toReversed(): T[]
  with(index: number, value: T): T[]
}

interface Array<T>
  extends Pick<ReadonlyArray<T>, 'findLast' | 'findLastIndex' | 'toReversed' | 'with'> {}
