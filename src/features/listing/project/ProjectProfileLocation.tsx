import { useState } from 'react'
import type { GeoPoint } from '#/core/records'
import { LocationMapCard } from '#/features/property-sections/LocationMapCard'
import { LocationMapModel } from '#/features/property-sections/LocationMapModel'
import { getStaticMapImageUrl } from '#/ui/common-helpers'
import { trackMapLayerSwitchProjectProfile } from './project-analytics'

type Props = {
  staticMapUrl?: string
  location?: GeoPoint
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
  const [isMapOpen, setIsMapOpen] = useState(false)
  const picture = getStaticMapImageUrl(staticMapUrl)
  if (!picture) return null

  return (
    <>
      <LocationMapCard
        locationImg={{ uri: picture }}
        handleLocationModal={location ? () => setIsMapOpen(true) : undefined}
      />
      {isMapOpen && location && (
        <LocationMapModel
          toggleModal={() => setIsMapOpen(false)}
          address={address}
          location={location}
          mapMoveMatomo={onMoveMap}
          trackViewNearMapSatellite={onTurnSatellite}
          trackMapLayerChange={trackMapLayerSwitchProjectProfile}
        />
      )}
    </>
  )
}
