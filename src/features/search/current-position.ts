import type { MapBox } from '#/core/records'
import { getPlace, getPlacePermission, type Place, switchPlaceServiceOn } from '#/platform/place'
import { syncStore } from '#/platform/sync-store'
import { calculateBoundingBox, isCoordinateInAustralia } from '#/shell/distances'
import { logError } from '#/shell/error-log'
import { handleToast } from '#/shell/toasts'
import { isAndroid } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { showSettingsAlert } from './settings-alert'

type Bounds = { minLat: number; maxLat: number; minLon: number; maxLon: number }

const failureCounter = 'location_permission_denial_count'
const kilometresAround = 2

/**
 * Looks for the device and calls back with the box around it and its place, if that lies in
 * Australia. The promise ends with the search, however it went. Once the signal is aborted,
 * a fix is ignored.
 */
export async function getCurrentPositionWithBounds(
  onFound: (box: MapBox, coordinates: Place) => void,
  inModal = false,
  signal?: AbortSignal,
): Promise<void> {
  if (!(await checkLocationEnabled())) return
  const position = await getPlace().catch(handleLocationError)
  if (signal?.aborted) return
  const found = position && validateAndProcessLocation(position, inModal)
  if (found) onFound(found.boundingBox, found.coordinates)
}

async function checkLocationEnabled(): Promise<boolean> {
  try {
    const state = await switchPlaceServiceOn()
    if (state === 'refused') throw new Error('The user left the location service off')
    if (state === 'in-settings') {
      showSettingsAlert(AppStrings.locationPermissionTitle, AppStrings.locationPermissionIOSDesc)
    }
    return state === 'on'
  } catch (error) {
    logError({ error, eventName: 'requestUserLocation/checkLocationEnabled' })
    return false
  }
}

function validateAndProcessLocation(coordinates: Place, inModal: boolean) {
  try {
    const { lat, lon } = coordinates
    if (!isCoordinateInAustralia([lon, lat])) {
      handleToast("Heads up! You're currently outside the area we serve.", true, false, inModal)
      return undefined
    }
    const boundingBox = getBoundingBox(calculateBoundingBox([lon, lat], kilometresAround))
    return { coordinates, boundingBox }
  } catch (error) {
    logError({ error, eventName: 'requestUserLocation/validateAndProcessLocation' })
    return undefined
  }
}

const getBoundingBox = ({ minLat, maxLat, minLon, maxLon }: Bounds): MapBox => ({
  topLeftLatitude: toSevenDecimals(maxLat),
  topLeftLongitude: toSevenDecimals(minLon),
  bottomRightLatitude: toSevenDecimals(minLat),
  bottomRightLongitude: toSevenDecimals(maxLon),
})

const toSevenDecimals = (degrees: number) => Number(degrees.toFixed(7))

/** The first failure passes in silence: the user has just answered the system's own question. */
async function handleLocationError(): Promise<undefined> {
  try {
    const failures = (syncStore.getNumber(failureCounter) ?? 0) + 1
    syncStore.set(failureCounter, failures)
    if (failures >= 2) await requestLocationPermission()
  } catch (error) {
    logError({ error, eventName: 'requestUserLocation/handleLocationError' })
  }
}

async function requestLocationPermission(): Promise<void> {
  try {
    if ((await getPlacePermission()) === 'granted') return
    showSettingsAlert(AppStrings.locationPermissionTitle, AppStrings.locationPermissionDesc)
  } catch (error) {
    const system = isAndroid ? 'android' : 'ios'
    logError({ error, eventName: `/${system}/requestUserLocationPermission` })
  }
}
