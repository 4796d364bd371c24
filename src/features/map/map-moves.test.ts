import { startValues } from '#/core/state/values'
import { getPinsInBox } from './map-moves'

test('a step closer keeps the homes in the chosen order', () => {
  const pin = (id: number, weightage: number, lon = 145) =>
    ({
      id,
      weightage,
      isListing: true,
      entityType: 'listing',
      location: { lat: -37, lon },
    }) as const
  const pins = [pin(1, 5), pin(2, 9, 150), pin(3, 1), pin(4, 7)]
  const visible = getPinsInBox({ ...startValues.listingSrResponse, pins }, [144, -38, 146, -36])
  expect(visible.listingPinsInBound.map(({ id }) => id)).toEqual([1, 3, 4])
})
