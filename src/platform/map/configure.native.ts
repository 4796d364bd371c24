import { setAccessToken, setWellKnownTileServer } from '@rnmapbox/maps'
import type { MapSettings } from './configure'

/** The phones' map library knows the address of the map service itself. */
export function configureMap({ accessToken }: MapSettings) {
  setWellKnownTileServer('mapbox')
  setAccessToken(accessToken)
}
