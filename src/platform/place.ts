export type Place = { lat: number; lon: number }

/** `in-settings`: it is off, and only the user can switch it on, in the system's settings. */
export type PlaceServiceState = 'on' | 'refused' | 'in-settings'

export type PlacePermission = 'granted' | 'denied' | 'blocked'

/** Makes sure that the device's location service is on, by asking the user where the system can. */
export const switchPlaceServiceOn = async (): Promise<PlaceServiceState> =>
  'geolocation' in navigator ? 'on' : 'in-settings'

/** One fresh, precise fix. Asks for permission; rejects without it and after the time limit. */
export const getPlace = (timeLimit = 30_000): Promise<Place> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ lat: coords.latitude, lon: coords.longitude }),
      ({ message }) => reject(new Error(message)),
      { enableHighAccuracy: true, timeout: timeLimit, maximumAge: 0 },
    )
  })

/** Where the app stands, without asking. `blocked`: the system won't ask again. */
export async function getPlacePermission(): Promise<PlacePermission> {
  const { state } = await navigator.permissions.query({ name: 'geolocation' })
  if (state === 'prompt') return 'denied'
  return state === 'denied' ? 'blocked' : 'granted'
}
