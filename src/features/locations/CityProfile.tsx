import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import type { Maybe } from '#/core/records/api-record'
import type { RouteNames, Routes } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppStrings } from '#/theme/strings'
import { LocationHeader } from './LocationHeader'
import { LocationList } from './LocationList'
import { isPageHeld } from './loaded-pages'
import { cityPropFileViewCouncilTrackEvent } from './location-analytics'
import { fetchCityLocation } from './location-slice'
import { PlaceDescription } from './PlaceDescription'
import { PlacePage } from './PlacePage'
import { openCouncilOfCity } from './place-links'
import type { CityProfileRecord, ProfileLinkRecord } from './place-records'
import { useOpenPage } from './use-open-page'

declare module '#/shell/routes' {
  interface RouteParams {
    /** A picked suggestion comes with the city. */
    'City Profile': { id: Maybe<number>; item?: object }
  }
}

/** A city with its councils. */
export function CityProfile() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.cityScreen>>()
  const id = params.id ?? 0
  const dispatch = useAppDispatch()
  const page = useAppSelector(({ location }) => location.city[id])
  const isHeld = useAppSelector(({ location }) => isPageHeld(location.city, String(id)))
  const [wasHeldAtFirst] = useState(isHeld)
  useOpenPage(fetchCityLocation, String(id))
  return (
    <PlacePage
      key={id}
      page={page}
      load={() => dispatch(fetchCityLocation(id))}
      loads={params.item && wasHeldAtFirst ? 'never' : 'onFocus'}
      skeletonHeights={[275, 30, 75, 30, 75, 30, 75, 200]}
      header={<LocationHeader />}
    >
      {(city) => <Councils city={city} />}
    </PlacePage>
  )
}

function Councils({ city }: { city: CityProfileRecord }) {
  const { city: name, headline, synopsis, description, lgas } = city
  const openListed = (council: ProfileLinkRecord) => {
    cityPropFileViewCouncilTrackEvent({ city, item: council })
    openCouncilOfCity(council)
  }
  return (
    <LocationList
      sections={[
        {
          heading: `${AppStrings.lgasInCity}${name ?? ''}`,
          places: lgas ?? [],
          onClick: openListed,
        },
      ]}
      header={<LocationHeader heading={headline || name} subHeading={synopsis} />}
      footer={<PlaceDescription text={description} />}
    />
  )
}
