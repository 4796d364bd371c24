import { type ReactElement, useEffect } from 'react'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppStrings } from '#/theme/strings'
import { LocationHeader } from './LocationHeader'
import { LocationList, type PlaceSection } from './LocationList'
import {
  trackLocationProfilePageViewPost,
  trackLocationProfileViewLga,
  trackLocationProfileViewState,
} from './location-analytics'
import { allStates, fetchLocation } from './location-slice'
import { PlacePage } from './PlacePage'
import { openCouncil } from './place-links'
import type { ProfileLinkRecord } from './place-records'

/** All states with their councils. */
export function LocationProfile() {
  const dispatch = useAppDispatch()
  const page = useAppSelector(({ location }) => location.locationProfile[allStates])
  useEffect(() => {
    trackLocationProfilePageViewPost()
  }, [])

  const header = (
    <LocationHeader
      heading={AppStrings.locationProfileHeading}
      subHeading={AppStrings.locationProfileSubHeading}
    />
  )
  return (
    <PlacePage
      page={page}
      load={() => dispatch(fetchLocation())}
      skeletonHeights={[275, 30, 60, 30, 60, 30, 60, 30, 60, 200]}
      header={header}
    >
      {(states) => <StateList states={states} header={header} />}
    </PlacePage>
  )
}

type StateListProps = { states: readonly ProfileLinkRecord[]; header: ReactElement }

const StateList = ({ states, header }: StateListProps) => (
  <LocationList sections={states.map(toSection)} header={header} />
)

const toSection = (state: ProfileLinkRecord): PlaceSection => ({
  heading: state.name ?? '',
  onPressHeading: () => openState(state),
  places: state.lgas ?? [],
  getSubTitle: ({ suburbCount }) =>
    `${suburbCount ?? 0} ${suburbCount === 1 ? 'Suburb' : 'Suburbs'}`,
  onClick: (council) => {
    openCouncil(council)
    trackLocationProfileViewLga(council)
  },
})

function openState({ code, profileSlug }: ProfileLinkRecord) {
  if (profileSlug && code) {
    requestAnimationFrame(() => NavigationService.push(RouteNames.stateScreen, { code }))
  }
  trackLocationProfileViewState(code)
}
