import { useEffect, useEffectEvent, useState } from 'react'
import { getPropertyFullAddress } from '#/core'
import type { Neighbour, OrbelDetailRecord } from '#/core/records'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { fetch3rdPartyPropertyImage, type PropertyImageMap } from '#/shell/property-image-request'
import { RouteNames } from '#/shell/routes'
import { placeName } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'
import { nearByPropertiesSection } from '#/ui/display/estimate-display'
import { PropertyCardStrip } from '#/ui/homes/PropertyCardStrip'
import { PropertyDetailCard } from '#/ui/homes/PropertyDetailCard'
import {
  buildNearbyPropertiesImageData,
  getTransfromNearByProperty,
  getTransfromNeighboursProperties,
} from '#/ui/pictures/property-pictures'
import { decodeHtmlEntities } from '#/ui/text/html-entities'
import {
  orbelNearbyPropertyTrackEvent,
  orbelNextPreviousPropertyTrackEvent,
} from './estimate-analytics'

type Props = { estDetails: OrbelDetailRecord }

const mostNearby = 2

/** Homes around an address that has no estimate of its own. */
export function EstimationNearbyProperties({ estDetails }: Props) {
  if (!nearByPropertiesSection(estDetails)) return null
  return (
    <NeighbourStrip
      estDetails={estDetails}
      neighbours={(estDetails.nearByProperties ?? []).slice(0, mostNearby)}
      onPress={(home) =>
        guarded('/EstimationNearbyProperties/navigateToNearbyProperty', () => {
          if (!home.slug) return
          orbelNearbyPropertyTrackEvent(home)
          openEstimate(home)
        })
      }
    />
  )
}

const isKnown = (home: Neighbour | null | undefined): home is Neighbour =>
  Object.keys(home ?? {}).length > 0

export const hasNeighbours = ({ previousProperty, nextProperty }: OrbelDetailRecord): boolean =>
  isKnown(previousProperty) || isKnown(nextProperty)

/** The homes next door. */
export function EstimationNeighboursProperties({ estDetails }: Props) {
  const { previousProperty, nextProperty } = estDetails
  return (
    <NeighbourStrip
      estDetails={estDetails}
      neighbours={[previousProperty, nextProperty].filter(isKnown)}
      isNextDoor
      onPress={(home) =>
        guarded('/EstimationNeighboursProperties/getNewData', () => {
          openEstimate(home)
          const isPrevious = home.slug === previousProperty?.slug
          const { previousPropertyClick, nextPropertyClick } = AppStrings
          const action = isPrevious ? previousPropertyClick : nextPropertyClick
          orbelNextPreviousPropertyTrackEvent(home, estDetails, action)
        })
      }
    />
  )
}

type NeighbourCard = Omit<Neighbour, 'image'> & { image?: string }

const openEstimate = (home: NeighbourCard) =>
  NavigationService.push(RouteNames.pageEstimationDetails, {
    seoSlug: home.slug ?? undefined,
    fullAddress: getPropertyFullAddress(home),
  })

type StripProps = Props & {
  neighbours: readonly Neighbour[]
  /** Of the homes next door only those whose place is known get a map picture. */
  isNextDoor?: boolean
  onPress: (home: NeighbourCard) => void
}

function NeighbourStrip({ estDetails, neighbours, isNextDoor = false, onPress }: StripProps) {
  const pictures = useMissingPictures(estDetails, neighbours, isNextDoor)
  const toCards = isNextDoor ? getTransfromNeighboursProperties : getTransfromNearByProperty
  const homes: NeighbourCard[] = toCards(neighbours, pictures) ?? []
  if (homes.length === 0) return null
  return (
    <PropertyCardStrip
      heading={`Properties neighboring ${decodeHtmlEntities(estDetails.streetAddress)}`}
      homes={homes}
      renderCard={(home) => (
        <PropertyDetailCard
          propertyImage={home.image}
          address={getAddressText(home)}
          doHideBottomSection
          onPress={() => onPress(home)}
        />
      )}
    />
  )
}

/** Addresses come in capitals too. The state, before the postcode, stays in them. */
const getAddressText = ({
  addressText,
  fullAddress,
}: Pick<Neighbour, 'addressText' | 'fullAddress'>) =>
  placeName(addressText || fullAddress).replace(/\w+(?= \d{4}$)/, (state) => state.toUpperCase())

const hasOwnPicture = ({ korImage, clImage, image, images }: Neighbour) =>
  Boolean(korImage?.[0] || clImage?.[0] || image?.coreLogic || image?.photo || images?.[0])

/** Map pictures for the homes that have none of their own. */
function useMissingPictures(
  estDetails: OrbelDetailRecord,
  neighbours: readonly Neighbour[],
  strict: boolean,
) {
  const [pictures, setPictures] = useState<PropertyImageMap>({})

  const askForPictures = useEffectEvent(async () => {
    const bare = neighbours.filter((home) => !hasOwnPicture(home))
    const wanted = buildNearbyPropertiesImageData(bare, { strict })
    return wanted?.length ? fetch3rdPartyPropertyImage(wanted) : undefined
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: another home has other neighbours
  useEffect(() => {
    let isOutdated = false
    askForPictures().then((found) => {
      if (found && !isOutdated) setPictures(found)
    })
    return () => {
      isOutdated = true
    }
  }, [estDetails.seoSlug])

  return pictures
}
