import { getLinePath, getPriceScale } from './chart-geometry'

it.each([
  [[755_000, 770_000], 750_000, 5000],
  [[612_500, 1_250_000], 600_000, 200_000],
  [[1_000_000], 990_000, 10_000],
  [[480, 495, 520], 470, 10],
])('puts %j on round lines', (prices, start, step) => {
  const scale = getPriceScale(prices, 5)
  expect(scale).toEqual({ start, step })
  expect(scale.start).toBeLessThan(Math.min(...prices))
  expect(scale.start + 5 * scale.step).toBeGreaterThanOrEqual(Math.max(...prices))
})

it('draws a smooth line within the heights of its points', () => {
  const points = [10, 10, 40, 70, 70, 20].map((y, index) => ({ x: index * 30, y }))
  const heights = [...getLinePath(points).matchAll(/,([\d.]+)/g)].map(([, y]) => Number(y))
  expect(heights).toHaveLength(1 + 3 * 5)
  expect(Math.min(...heights)).toBe(10)
  expect(Math.max(...heights)).toBe(70)
})
