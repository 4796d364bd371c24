import type { MapRegion } from '#/platform/map'
import { firstLook, lookAfterMove } from './location-map-look'

const home = { lat: -37.8, lon: 145 }

const region = (metresNorth: number, isUserInteraction = true): MapRegion => ({
  center: [home.lon, home.lat + metresNorth / 111_195],
  zoomLevel: 17,
  isUserInteraction,
  visibleBounds: [
    [0, 0],
    [0, 0],
  ],
})

test('shows the home from above while the user looks near it', () => {
  expect(lookAfterMove(firstLook, region(0, false), home)).toBe(firstLook)

  const near = lookAfterMove(firstLook, region(290), home)
  expect(near).toMatchObject({ isSatellite: true, isSatelliteLocked: false })
  const away = lookAfterMove(near, region(310), home)
  expect(away).toMatchObject({ isSatellite: false, isSatelliteLocked: true })
  expect(lookAfterMove(away, region(0), home)).toEqual(near)

  const chosen = { ...firstLook, isStreetChosen: true }
  expect(lookAfterMove(chosen, region(0), home)).toBe(chosen)
})
