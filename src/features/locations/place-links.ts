import type { Maybe } from '#/core/records/api-record'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppStrings } from '#/theme/strings'
import { UrlService } from '#/urls'
import type { ProfileLinkRecord } from './place-records'

export const getTitle = ({ name, headline }: ProfileLinkRecord): string | undefined =>
  [name, headline].find((text): text is string => typeof text === 'string' && text !== '')

/** The path of the place's page on the web site; the empty text for a place without one. */
export const getPath = ({ slug, profileSlug }: ProfileLinkRecord): string =>
  slug || profileSlug || ''

/** "12 For Sale | 3 For Rent", without what there is none of; a line breaks between the two only. */
export const rentSaleCount = ({ buy_count, rent_count }: ProfileLinkRecord): string =>
  [buy_count && `${buy_count}\u00a0For\u00a0Sale`, rent_count && `${rent_count}\u00a0For\u00a0Rent`]
    .filter(Boolean)
    .join(' | ') || AppStrings.noPropertyAvailable

/** The council that a path of the web site is about. */
export function getDataLink({ slug }: { slug?: Maybe<string> }) {
  const place = slug ? UrlService.LocationProfiles.getDataFromLgaProfileUrl(slug) : undefined
  return place?.lgaName ? { state: place.state, lgaName: place.lgaName } : undefined
}

// The event of a press goes out first; the next page has a frame to itself.

export function openCouncil({ slug }: ProfileLinkRecord) {
  if (slug) requestAnimationFrame(() => NavigationService.push(RouteNames.councilScreen, { slug }))
}

/** The councils of a city tell their state, and so are found without a path too. */
export function openCouncilOfCity(council: ProfileLinkRecord) {
  const { slug, state_code: state, name: lgaName } = council
  if (slug || !state || !lgaName) return openCouncil(council)
  requestAnimationFrame(() => NavigationService.push(RouteNames.councilScreen, { state, lgaName }))
}

export function openCity({ id, slug }: ProfileLinkRecord) {
  if (slug) requestAnimationFrame(() => NavigationService.push(RouteNames.cityScreen, { id }))
}
