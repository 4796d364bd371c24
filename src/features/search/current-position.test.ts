import { syncStore } from '#/platform/sync-store'
import { openToastHost } from '#/shell/toasts'
import { getCurrentPositionWithBounds } from './current-position'

let mockPlace: { lat: number; lon: number } | undefined
let mockPermission = 'denied'
jest.mock('#/platform/place', () => ({
  switchPlaceServiceOn: async () => 'on',
  getPlace: async () => mockPlace ?? Promise.reject(new Error('refused')),
  getPlacePermission: async () => mockPermission,
}))

const mockAlerts: string[] = []
jest.mock('./settings-alert', () => ({
  showSettingsAlert: (_: string, message: string) => mockAlerts.push(message),
}))

const locate = async (inModal?: boolean) => {
  const found: unknown[] = []
  await getCurrentPositionWithBounds((...place) => found.push(...place), inModal)
  return found
}

test('gives the place with the box of 2 km around it, inside Australia only', async () => {
  const toasts: string[] = []
  const close = openToastHost(({ message }) => toasts.push(message), true)
  mockPlace = { lat: -37.8136, lon: 144.9631 }
  expect(await locate(true)).toEqual([
    {
      topLeftLatitude: -37.7956136,
      topLeftLongitude: 144.9403326,
      bottomRightLatitude: -37.8315864,
      bottomRightLongitude: 144.9858674,
    },
    mockPlace,
  ])
  mockPlace = { lat: -9.5, lon: 144 }
  expect(await locate(true)).toEqual([])
  expect(toasts).toEqual(["Heads up! You're currently outside the area we serve."])
  close()
})

test('the first failure is silent; later ones point to the settings while permission is missing', async () => {
  mockPlace = undefined
  const counts: unknown[] = []
  for (mockPermission of ['blocked', 'denied', 'granted', 'blocked']) {
    expect(await locate()).toEqual([])
    counts.push([syncStore.getNumber('location_permission_denial_count'), mockAlerts.length])
  }
  expect(counts).toEqual([
    [1, 0],
    [2, 1],
    [3, 1],
    [4, 2],
  ])
})
