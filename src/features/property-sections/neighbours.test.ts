import {
  getAgeChartData,
  getIncomeMax,
  getMaxAge,
  getOccupancyMax,
  getOccupanyBarData,
} from './neighbours'

it('finds the first of the largest shares', () => {
  const AgeGroup = { Labels: ['a', 'b', 'c', 'd'], Values: [10, 25, 25, 5] }
  expect(getMaxAge({ AgeGroup })).toEqual({ key: 'b', value: 25 })
  expect(getMaxAge({ AgeGroup: { Labels: ['a'] } })).toBeNull()

  const shares = { 'Owns Outright': 30, Purchaser: 30, Renting: 40 }
  expect(getOccupancyMax(shares)).toEqual({ key: 'Renting', value: 40 })
  expect(getOccupancyMax({ ...shares, Purchaser: 40 })?.key).toBe('Purchaser')
  expect(getOccupancyMax({})).toBeNull()
})

it('compares ten income bands only', () => {
  const Labels = Array.from({ length: 12 }, (_, index) => `band ${index + 1}`)
  const Values = [1, 2, 9, 9, 1, 1, 1, 1, 1, 1, 50, 1]
  expect(getIncomeMax({ Labels, SuburbValues: { Values } })?.key).toBe('band 3')
  expect(getIncomeMax({ Labels, SuburbValues: { Values: [3] } })?.key).toBe('band 1')
  expect(getIncomeMax({ Labels: [] })).toBeNull()
})

it('gives equal bars the same colour', () => {
  const bars = getAgeChartData({ AgeGroup: { Labels: ['a', 'b', 'c', 'd'], Values: [5, 9, 5] } })
  expect(bars[2]?.frontColor).toBe(bars[0]?.frontColor)
  expect(bars[1]?.frontColor).not.toBe(bars[0]?.frontColor)
  expect(bars[3]).toEqual({ label: 'd' })
  expect(getOccupanyBarData(null)).toHaveLength(5)
})

it('draws figures that come as texts', () => {
  const AgeGroup = { Labels: ['a', 'b', 'c', 'd'], Values: ['27.4', 9, null, 'unknown'] }
  const values = getAgeChartData({ AgeGroup }).map(({ value }) => value)
  expect(values).toEqual([27.4, 9, undefined, undefined])
})
