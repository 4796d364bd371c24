import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { RouteNames, type Routes } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppStrings } from '#/theme/strings'
import { LocationHeader } from './LocationHeader'
import { LocationList } from './LocationList'
import { isPageHeld } from './loaded-pages'
import { trackStateProfileViewCity, trackStateProfileViewCouncil } from './location-analytics'
import { fetchStateLocation } from './location-slice'
import { PlaceDescription } from './PlaceDescription'
import { PlacePage } from './PlacePage'
import { openCity, openCouncil } from './place-links'
import type { ProfileLinkRecord, StateProfileRecord } from './place-records'
import { useOpenPage } from './use-open-page'

/** A state with its cities and councils. */
export function StateProfile() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.stateScreen>>()
  const code = params.code.toLowerCase()
  const dispatch = useAppDispatch()
  const page = useAppSelector(({ location }) => location.state[code])
  const isHeld = useAppSelector(({ location }) => isPageHeld(location.state, code))
  const [wasHeldAtFirst] = useState(isHeld)
  useOpenPage(fetchStateLocation, code)
  return (
    <PlacePage
      key={code}
      page={page}
      load={() => dispatch(fetchStateLocation(code))}
      loads={wasHeldAtFirst ? 'never' : 'onFocus'}
      skeletonHeights={[275, 10, 75, 15, 30, 75, 30, 75, 30, 75, 200]}
      header={<LocationHeader />}
    >
      {(state) => <Places state={state} />}
    </PlacePage>
  )
}

function Places({ state }: { state: StateProfileRecord }) {
  const { name, synopsis, description, cities, lgas } = state
  const sections = [
    {
      heading: `${RouteNames.stateprofileuppertext} ${name ?? ''}`,
      places: cities ?? [],
      onClick: (city: ProfileLinkRecord) => {
        trackStateProfileViewCity(city)
        openCity(city)
      },
    },
    {
      heading: `${AppStrings.lgasInCity}${name ?? ''}`,
      places: lgas ?? [],
      onClick: (council: ProfileLinkRecord) => {
        trackStateProfileViewCouncil(council)
        openCouncil(council)
      },
    },
  ].filter(({ places }) => places.length > 0)
  return (
    <LocationList
      sections={sections}
      header={<LocationHeader heading={name} subHeading={synopsis} />}
      footer={<PlaceDescription text={description} />}
    />
  )
}
