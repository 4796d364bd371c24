const steps = [1, 2, 2.5, 5, 10]

/** An axis of round prices for the given number of sections, that starts below the lowest price. */
export function getPriceScale(prices: readonly number[], sections: number) {
  const lowest = Math.min(...prices)
  const highest = Math.max(...prices)
  const least = Math.max((highest - lowest) / sections, finestLabel(highest))
  const power = 10 ** Math.floor(Math.log10(least))
  const candidates = [...steps, ...steps.map((step) => step * 10)].map((step) => step * power)
  const fits = (step: number) => startFor(step, lowest) + step * sections >= highest
  const step = candidates.find((one) => one >= least && fits(one)) ?? least
  return { start: startFor(step, lowest), step }
}

/** Prices closer than this read alike on the axis. */
const finestLabel = (price: number) => (price >= 1_000_000 ? 10_000 : price >= 1000 ? 1000 : 1)

const startFor = (step: number, lowest: number) =>
  Math.max(0, (Math.ceil(lowest / step) - 1) * step)

export type ChartPoint = { x: number; y: number }

/** A smooth line through points that lie equally far apart. It never runs beyond their heights. */
export function getLinePath(points: readonly ChartPoint[]): string {
  const slopes = points.slice(1).map(({ y }, index) => y - (points[index]?.y ?? y))
  const tangents = points.map((_, index) => {
    const [before, after] = [slopes[index - 1] ?? slopes[index], slopes[index] ?? slopes[index - 1]]
    if (!before || !after || before * after < 0) return 0
    return (2 * before * after) / (before + after)
  })
  return points.reduce((path, { x, y }, index) => {
    const last = points[index - 1]
    if (!last) return `M${x},${y}`
    const third = (x - last.x) / 3
    const leaving = last.y + (tangents[index - 1] ?? 0) / 3
    const arriving = y - (tangents[index] ?? 0) / 3
    return `${path}C${last.x + third},${leaving} ${x - third},${arriving} ${x},${y}`
  }, '')
}
