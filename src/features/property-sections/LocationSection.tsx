import { type ComponentProps, useState } from 'react'
import type { GeoPoint } from '#/core/records'
import { isPosition } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { LocationMapCard } from './LocationMapCard'
import { LocationMapModel } from './LocationMapModel'

type Props = Omit<ComponentProps<typeof LocationMapModel>, 'toggleModal' | 'location'> & {
  /** The address of a picture of the map. */
  picture: string
  /** Without it the picture stands alone. */
  location: Maybe<Partial<GeoPoint>>
}

/** Where a home lies: a picture of the map, which opens the map itself. */
export function LocationSection({ picture, location, ...map }: Props) {
  const [isMapOpen, setIsMapOpen] = useState(false)
  return (
    <>
      <LocationMapCard
        locationImg={{ uri: picture }}
        handleLocationModal={isPosition(location) ? () => setIsMapOpen(true) : undefined}
      />
      {isMapOpen && isPosition(location) && (
        <LocationMapModel {...map} location={location} toggleModal={() => setIsMapOpen(false)} />
      )}
    </>
  )
}
