import { type EventDimensions, mapEventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { renderMulSearchLocation } from '#/core'
import { getListingSrPageType } from '#/core/analytics/listing-words'
import type { LocationRecord, SavedSearchRecord } from '#/core/records'
import { capitalizeEachWord } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'
import { capitalizeFirstLetterOfEachWord } from '#/ui/display/common-helpers'

type Tab = { title: string; name: string; path: string }

/** Tells that a tab was opened. */
export const searchesAndAlertsPageView = ({ title, name, path }: Tab) =>
  trackMatomoPageView({
    customTitle: title,
    customUrl: `${customUrl.userSearchesAlerts}${path}`,
    customInformation: mapEventDimensions({ userAction: name }),
  })

const send = (customEventAction: string, dimensions: EventDimensions) =>
  trackMatomoEvent({
    customEventCategory: AppStrings.myAccountUser,
    customEventAction,
    customInformation: mapEventDimensions(dimensions),
  })

type Place = Pick<LocationRecord, 'state' | 'city' | 'lgaName' | 'suburbName' | 'postcode'>

const placeOf = (place: Place | undefined, write = (text?: string) => text): EventDimensions => ({
  state: place?.state,
  city: write(place?.city),
  lgaName: write(place?.lgaName),
  suburb: write(place?.suburbName),
  postCode: place?.postcode,
})

const several = (texts: readonly string[]) => (texts.length > 1 ? texts.join('||') : undefined)

const placesOf = ({ locations = [] }: SavedSearchRecord) =>
  several(
    renderMulSearchLocation(locations.map((place) => ({ ...place, state: place.state ?? '' }))),
  )

export function deleteSavedSearchMatomo(search: SavedSearchRecord): void {
  const [place] = search.locations ?? []
  send(AppStrings.deleteSavedSearch, {
    ...placeOf(place, capitalizeEachWord),
    state: place?.state?.toUpperCase(),
    propertyTypeMul: several((search.propertyTypes ?? []).flatMap(({ name }) => name ?? [])),
    suburbMul: placesOf(search),
    emailFrequency: search.sendFrequency,
    street: place?.streetName,
    schoolName: place?.schoolName,
  })
}

export function saveSearchTrackEvent(search: SavedSearchRecord, action: string): void {
  const { propertyTypes } = search
  const [place] = search.locations ?? []
  send(action, {
    ...placeOf(place),
    listingId_GnafId: search.GnafId,
    listingType: getListingSrPageType([search.saleMethod ?? '']),
    bedroom: search.bedrooms,
    bathroom: search.bathrooms,
    carpark: search.carSpaces,
    propertyType: propertyTypes?.length === 0 ? 'All' : undefined,
    propertyTypeMul: propertyTypes?.map(({ name }) => name).join('||'),
    lowerPrice: search.priceFrom,
    upperPrice: search.priceTo,
    suburbMul: placesOf(search),
    emailFrequency: search.sendFrequency,
    street: place?.street ?? place?.streetName,
  })
}

/** Takes the chosen suburbs as they were before one was removed. */
export function clickOnCrossIconMatomo([first]: readonly Place[]): void {
  const write = (text?: string) => capitalizeFirstLetterOfEachWord(text)
  if (first) send(AppStrings.deleteAuctionResult, placeOf(first, write))
}

export function clickOnTextSearchMatomo([first]: readonly Place[]): void {
  if (first) send(AppStrings.saveAuctionResults, placeOf(first))
}
