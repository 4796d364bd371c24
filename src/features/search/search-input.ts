import dayjs from 'dayjs'
import {
  capitalizeEachWord,
  EAlertTypes,
  EGroupIcon,
  type ESaveSearchFrequency,
  getSelectedLocationNameFromSrPageResponse,
} from '#/core'
import type { ListingSrResponse, LocationRecord, MapBox, SelectedLocation } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { isBBoxExist } from '#/core/search/map-box'
import { ESoldTimePeriod, UrlService } from '#/urls'
import { checkFilterDefaultPrices, EListingsTabs, type PanelFilter } from './listing-filter'

/** How many suburbs one search may cover. */
export const MAX_SUBURB_SEARCH_ALLOWED = 5

/**
 * A place as the search entry offers it and as its hosts keep it once chosen. Its kind is the title
 * of its group, "Suburb" or "Property", or still the one the API gave; the device's own place has
 * the box around it.
 */
export type ChosenLocation = Omit<LocationRecord, 'locationType'> &
  Partial<MapBox> & {
    locationType?: string
    streetNameFirst?: string
    filter?: { displayName?: string }
  }

type Group = { groupLabel: string; groupId: string; groupIconType: EGroupIcon }

/** The chosen places in the form in which the searches of the core take them. */
export const getSelectedLocationObj = (locations: readonly ChosenLocation[]): SelectedLocation[] =>
  locations.map((location) => ({
    displayName: getDisplayName(location),
    value: toLocationRecord(location),
    groupLabel: '',
    groupId: '',
    groupIconType: EGroupIcon.locationPin,
    isSelected: false,
    ...getGroup(location),
  }))

/** The core tells the kind of a chosen place by its group and its fields, not by its type. */
export const toLocationRecord = (location: ChosenLocation) => location as LocationRecord

function getDisplayName(location: ChosenLocation): string {
  const { displayText, address, streetAddress, streetName, filter } = location
  if (displayText) return displayText
  if (address && streetAddress) return address
  return (streetName && streetAddress) || filter?.displayName || 'street'
}

function getGroup(location: ChosenLocation): Group | undefined {
  const { locationType, gnafId, streetNameFirst, streetNameSlug } = location
  if (locationType === 'lga') return council
  if (locationType) {
    return group(capitalizeEachWord(locationType), locationType.toLowerCase(), 'LOCATION_PIN')
  }
  if (gnafId) return group('Property', 'property', 'PROPERTY')
  if (streetNameFirst || streetNameSlug) return street
  return getGroupId(location)
}

/** The group of a place whose fields alone tell what it is; a suburb has none then. */
export function getGroupId(location: Maybe<ChosenLocation>): Group | undefined {
  if (!location) return undefined
  const { schoolNameSlug, streetName, suburbName, lgaName, city, state } = location
  if (schoolNameSlug) return group('School', 'school', 'SCHOOL')
  if (streetName) return street
  if (suburbName) return undefined
  if (lgaName) return council
  if (city) return group('City', 'city', 'LOCATION_PIN')
  return state ? group('State', 'state', 'LOCATION_PIN') : undefined
}

const group = (groupLabel: string, groupId: string, groupIconType: EGroupIcon): Group => ({
  groupLabel,
  groupId,
  groupIconType,
})

const street = group('Street', 'street', 'STREET')
const council = group('Local Council Area', 'lga', 'STREET')

/** The places of a recent search with the names that it was kept under. */
export const getRecentSearchLocation = <Location extends object>(
  names: readonly string[],
  locations: readonly Location[],
) => locations.map((location, index) => ({ ...location, displayText: names[index] }))

/** The chosen places as the answer to their search names them; nothing where they stay as they are. */
export function getLocationTypeFromListingSrResponse(
  chosen: Maybe<readonly ChosenLocation[]>,
  response: ListingSrResponse,
): ChosenLocation[] | undefined {
  const { streetESRecords, schoolInfo, locationESRecords } = response
  if (!chosen?.length || streetESRecords?.length) return undefined
  const names = getSelectedLocationNameFromSrPageResponse(response)
  if (schoolInfo?.length) {
    // The answer leaves out the slugs by which the next search finds the school.
    return chosen.map((school, index) => ({
      ...school,
      ...schoolInfo[index],
      displayText: names[index] ?? school.displayText,
    }))
  }
  if (!locationESRecords?.length) return undefined
  return chosen.map((location, index) => ({
    ...location,
    displayText: names[index] ?? location.displayText,
    locationType: locationESRecords[index]?.locationType,
    locationId: locationESRecords[index]?.locationId,
  }))
}

const plainCharacters: Record<string, string> = {
  '’': "'",
  '‘': "'",
  '“': '"',
  '”': '"',
  '—': '-',
  '–': '-',
  '…': '...',
  é: 'e',
  á: 'a',
  ó: 'o',
  ö: 'o',
  ü: 'u',
}

/** Phones put typographic characters into what is typed; the location search knows plain ones. */
export const normalizeText = (text: string): string =>
  text.replace(/[’‘“”—–…éáóöü]/g, (character) => plainCharacters[character] ?? character)

/** Marks prices as none when they span the whole range. Changes the given filter. */
export function handlePriceFromTo(
  filter: { priceFrom?: number; priceTo?: number },
  lowest: number,
  highest: number,
): void {
  if (filter.priceFrom !== lowest || filter.priceTo !== highest) return
  filter.priceFrom = 0
  filter.priceTo = 0
}

/** What the badge of the filter button counts. */
export function getFilterCount(filter: PanelFilter): number {
  const { priceFrom, priceTo, soldWithin } = filter
  const isRent = filter.saleMethod === EListingsTabs.rent
  const { isDefaultPriceFrom, isDefaultPriceTo } = checkFilterDefaultPrices(filter, isRent)
  const isSet = [
    filter.excludeUnderContract,
    filter.propertyTypes.length,
    (priceFrom || priceTo) && !(isDefaultPriceFrom && isDefaultPriceTo),
    filter.bedrooms,
    filter.bathrooms,
    filter.carparks,
    filter.landSizeFrom || filter.landSizeTo,
    soldWithin && soldWithin !== ESoldTimePeriod.oneYear,
    filter.buildStatus.length,
  ]
  return isSet.filter(Boolean).length + filter.features.length
}

/** Searches of every frequency are saved as alerts about lists. */
export const getSaveSearchAlertType = (_frequency?: ESaveSearchFrequency): EAlertTypes =>
  EAlertTypes.list

/** Whether a search says where to look, without which it cannot be saved. */
export const checkSaveSearchParams = (
  search: Loose<MapBox & { locations: readonly unknown[] }>,
): boolean => Boolean(search.locations?.length) || isBBoxExist(search)

export function getSchoolName({
  locations,
}: {
  locations?: Maybe<readonly Loose<{ full_name: string; schoolName: string }>[]>
}): string {
  const [school] = locations ?? []
  return school?.full_name || school?.schoolName || ''
}

/** The day that the page of an inspection or auction search is about. Sundays stand for themselves. */
export function getDataFromUrl(url: string): string {
  const page = UrlService.ListingSr.getDataFromAnyListingSrUrl(url)
  const today = dayjs()
  const fallback = today.day() === 0 ? today.format('YYYY-MM-DD') : ''
  return page?.inspectionDate || page?.auctionDate || fallback
}

export const filterBySelectedDate = <Entry extends { date?: Maybe<string> }>(
  entries: Maybe<readonly Entry[]>,
  date: Maybe<string>,
): Entry | undefined => entries?.find((entry) => entry.date === date)
