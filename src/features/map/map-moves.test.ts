import { startValues } from '#/core/state/values'
import { getPinsInBox, withVisiblePins } from './map-moves'

test('a step closer keeps the homes in the chosen order, without any from around the suburb', () => {
  const pin = (id: number, weightage: number, lon = 145) =>
    ({
      id,
      weightage,
      isListing: true,
      entityType: 'listing',
      location: { lat: -37, lon },
    }) as const
  const pins = [pin(1, 5), pin(2, 9, 150), pin(3, 1), pin(4, 7)]
  const response = {
    ...startValues.listingSrResponse,
    pins,
    surroundingLocListingStartIndex: 2,
  }
  const visible = getPinsInBox(response, [144, -38, 146, -36])
  expect(visible.listingPinsInBound.map(({ id }) => id)).toEqual([1, 3, 4])
  expect(withVisiblePins(response, visible, []).surroundingLocListingStartIndex).toBe(-1)
})
