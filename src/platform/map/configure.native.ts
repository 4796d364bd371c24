import { setAccessToken } from '@rnmapbox/maps'
import type { MapSettings } from './configure'

/** The phones' map library knows the address of the map service itself. */
export function configureMap({ accessToken }: MapSettings) {
  setAccessToken(accessToken)
}
