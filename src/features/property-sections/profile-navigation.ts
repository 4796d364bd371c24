import type { LocationRecord } from '#/core/records'
import type { Loose } from '#/core/records/api-record'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { trackLocationProfileCouncilSearch } from './profile-search-event'

type ProfileLocation = Loose<
  Pick<
    LocationRecord,
    'state' | 'postcode' | 'suburbName' | 'lgaName' | 'city' | 'streetName' | 'locationId'
  > & { locationType: string }
>

export function locationProfileNavigation(item: ProfileLocation) {
  trackLocationProfileCouncilSearch(item)
  const { state, postcode, suburbName, lgaName, locationId } = item
  switch (item.locationType) {
    case 'suburb':
      return NavigationService.push(RouteNames.subUrbScreen, {
        postcode: postcode ?? '',
        state: state ?? '',
        name: suburbName ?? '',
      })
    case 'lga':
      return NavigationService.push(RouteNames.councilScreen, {
        state: state ?? '',
        lgaName: lgaName ?? '',
      })
    case 'state':
      return NavigationService.push(RouteNames.stateScreen, { code: state ?? '' })
    case 'city':
      return NavigationService.push(RouteNames.cityScreen, { id: locationId, item })
    default:
      return NavigationService.push(RouteNames.locationScreen)
  }
}
