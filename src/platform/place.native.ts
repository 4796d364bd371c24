import * as Location from 'expo-location'
import { Platform } from 'react-native'
import type { Place, PlacePermission, PlaceServiceState } from './place'

export async function switchPlaceServiceOn(): Promise<PlaceServiceState> {
  if (await Location.hasServicesEnabledAsync()) return 'on'
  if (Platform.OS !== 'android') return 'in-settings'
  return Location.enableNetworkProviderAsync().then(
    () => 'on',
    () => 'refused',
  )
}

export async function getPlace(timeLimit = 30_000): Promise<Place> {
  const { granted } = await Location.requestForegroundPermissionsAsync()
  if (!granted) throw new Error('The user does not share the place of the device')

  let timer: ReturnType<typeof setTimeout> | undefined
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The place was not found in time')), timeLimit)
  })
  const fix = Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High })
  const { coords } = await Promise.race([fix, limit]).finally(() => clearTimeout(timer))
  return { lat: coords.latitude, lon: coords.longitude }
}

export async function getPlacePermission(): Promise<PlacePermission> {
  const { granted, canAskAgain } = await Location.getForegroundPermissionsAsync()
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}
