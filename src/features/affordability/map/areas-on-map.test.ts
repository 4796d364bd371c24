import { MapInteractionUseCase, MapMode, MapMovementUseCase } from '#/core'
import type { AffordabilitySuburb } from '#/core/affordability/records'
import { MapService } from '#/features/map/map-service'

const mapService = new MapService(undefined)
const suburb = (suburbId: number, state: string, west = 0): AffordabilitySuburb => ({
  suburbId,
  suburbName: `SUBURB ${suburbId}`,
  postcode: '3000',
  state,
  bboxCoordinates: [
    [west, 1],
    [west + 1, 0],
  ],
})
const suburbs = [suburb(1, 'VIC'), suburb(2, 'NSW', 1), suburb(3, 'VIC', 5)]

test.each([
  ['a state', MapMode.State, { boundaryType: 'state', id: 'VIC' }, { stateId: 'VIC' }],
  [
    'a state with a number',
    MapMode.State,
    { boundaryType: 'state', id: 2, state: 'VIC' },
    { stateId: 'VIC' },
  ],
  ['a state under a suburb', MapMode.Suburb, { boundaryType: 'state', id: 'VIC' }, false],
  [
    'a region whose id came as a number',
    MapMode.TouristRegion,
    { boundaryType: 'tourismRegion', id: 12 },
    { id: '12', regionName: 'Hume' },
  ],
  ['an unknown region', MapMode.TouristRegion, { boundaryType: 'tourismRegion', id: 5 }, false],
  [
    'a suburb',
    MapMode.Suburb,
    { boundaryType: 'suburb', locationId: 1 },
    { suburbId: 1, suburbName: 'SUBURB 1', postcode: '3000' },
  ],
  ['a suburb of another state', MapMode.Suburb, { boundaryType: 'suburb', locationId: 2 }, false],
  ['the last step', MapMode.Listing, { boundaryType: 'suburb', locationId: 1 }, false],
])('a tap on %s', (_what, mode, properties, area) => {
  const touristRegions = [{ id: 12, tourismRegionName: 'Hume' }]
  const tap = { mode, mapService, selectedStateId: 'VIC', touristRegions, suburbs }
  expect(new MapInteractionUseCase().execute({ ...tap, feature: { properties } })).toEqual(area)
})

test('suburbs that only touch the view count as visible, those without a box never', () => {
  const boxless = { ...suburb(4, 'VIC'), bboxCoordinates: [] as const }
  const visible = new MapMovementUseCase().execute({
    suburbs: [...suburbs, boxless],
    mapService,
    existingBoundingBox: [-1, -1, 1, 2],
  })
  expect(visible.map(({ suburbId }) => suburbId)).toEqual([1, 2])
})
