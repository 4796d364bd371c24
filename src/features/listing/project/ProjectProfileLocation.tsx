import type { GeoPoint } from '#/core/records'
import { LocationSection } from '#/features/property-sections/LocationSection'
import { getStaticMapImageUrl } from '#/ui/display/common-helpers'
import { trackMapLayerSwitchProjectProfile } from './project-analytics'

type Props = {
  staticMapUrl?: string
  location?: Partial<GeoPoint>
  address: string
  onMoveMap: () => void
  /** The map has turned into a picture from above by itself. */
  onTurnSatellite: () => void
}

export function ProjectProfileLocation({
  staticMapUrl,
  location,
  address,
  onMoveMap,
  onTurnSatellite,
}: Props) {
  const picture = getStaticMapImageUrl(staticMapUrl)
  if (!picture) return null
  return (
    <LocationSection
      picture={picture}
      location={location}
      address={address}
      mapMoveMatomo={onMoveMap}
      trackViewNearMapSatellite={onTurnSatellite}
      trackMapLayerChange={trackMapLayerSwitchProjectProfile}
    />
  )
}
