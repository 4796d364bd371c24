import type { MapBox } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { boxCorners } from '#/core/search/map-box'
import { schoolLocation } from '#/core/search/search-locations'
import { upperCaseToLowerCase } from '#/ui/display/common-helpers'
import { CommonHelpers, type SearchLocation } from '#/urls'
import { checkFilterDefaultPrices, EListingsTabs, type PanelFilter } from './listing-filter'
import type { ChosenLocation } from './search-input'

const { slugify } = CommonHelpers

/** The corners of the device's own place go as texts, those of a searched area as numbers. */
type BoxTexts = { [Corner in keyof MapBox]: string }

type LocationEntry = Partial<SearchLocation> | BoxTexts

type PlacePart = Partial<MapBox> | BoxTexts | { locations?: LocationEntry[] }

/** A link's search; its first place stands for it. */
type TransferRecord = {
  deepLink: true
  locationType: string
  filter: { locations: ChosenLocation[] }
}

type Places = Maybe<readonly ChosenLocation[] | ChosenLocation | TransferRecord>

/** Where the inspection and auction days are searched: the map box when there is a whole one. */
export function getSearchBodyParamsForMapStore(
  mapBox: Maybe<Loose<MapBox>>,
  locations?: Places,
): PlacePart {
  if (isWholeBox(mapBox)) return mapCorners(mapBox, (corner) => Number(corner.toFixed(7)))
  if (!locations) return {}
  if (isList(locations)) return ofList(locations)
  const place = 'deepLink' in locations ? getTransferBodyParams(locations) : locations
  if (!place) return {}
  return { locations: place.locationType ? entriesOf([place]) : [place as LocationEntry] }
}

/** The same for the count of the filter panel. */
export function getSearchBodyParamsForCount(
  locations?: Maybe<readonly ChosenLocation[] | ChosenLocation>,
): PlacePart {
  if (!locations) return {}
  return isList(locations) ? ofList(locations) : { locations: entriesOf([locations]) }
}

const isList = (places: NonNullable<Places>): places is readonly ChosenLocation[] =>
  Array.isArray(places)

function ofList(locations: readonly ChosenLocation[]): PlacePart {
  const entries = entriesOf(locations)
  const [first] = entries
  return first && 'topLeftLatitude' in first ? first : { locations: entries }
}

const entriesOf = (locations: readonly ChosenLocation[]) =>
  locations.flatMap((location) => getLocationDataForApi(location) ?? [])

/** A place as the search requests name it; nothing for homes and others without an area. */
function getLocationDataForApi(location: ChosenLocation): LocationEntry | undefined {
  const type = location.locationType?.toLowerCase()
  const { postcode, city, lgaName, streetName } = location
  const state = upperCaseToLowerCase(location.state)
  const suburb = () => ({
    suburbName: upperCaseToLowerCase(location.suburbName),
    suburbNameSlug: slugify(location.suburbName ?? ''),
    state,
    postcode,
  })

  if (type === 'school' || location.schoolNameSlug) return schoolLocation(location)
  if (type === 'suburb') return suburb()
  // The search finds a region by its name, the way it finds a city.
  if (type === 'city' || type === 'region') {
    return { state, locationId: location.cityId, city, citySlug: slugify(city ?? '') }
  }
  // The answers to a search name councils otherwise than the suggestions do.
  if (type === 'lga' || type === 'lganame') {
    return { state, lgaName, lgaSlug: slugify(lgaName ?? '') }
  }
  if (type === 'state') return { state }
  if (type === 'street' || location.streetNameSlug) {
    return { ...suburb(), streetName, streetNameSlug: slugify(streetName ?? '') }
  }
  if (isWholeBox(location)) return mapCorners(location, (corner) => corner.toFixed(7))
  if (type) return undefined
  // The map leaves its marks on the places.
  const { displayText, activeMarker, ...place }: ChosenLocation & { activeMarker?: unknown } =
    location
  return place as LocationEntry
}

function getTransferBodyParams({
  locationType,
  filter,
}: TransferRecord): ChosenLocation | undefined {
  const [place] = filter.locations
  if (!place) return undefined
  const { state, suburbName, postcode, city, lgaName, cityId } = place
  switch (locationType) {
    case 'Suburb':
      return { suburbName, suburbNameSlug: suburbName, state, postcode, locationType }
    case 'City':
      return { state, locationId: cityId, city, locationType }
    case 'Lga':
      return { state, lgaName, locationType }
    case 'State':
      return { state, locationType }
    default:
      return undefined
  }
}

const isWholeBox = (box: Maybe<Loose<MapBox>>): box is MapBox =>
  boxCorners.every((corner) => box?.[corner] !== undefined && box[corner] !== null)

const mapCorners = <Written>(box: MapBox, write: (corner: number) => Written) => ({
  topLeftLatitude: write(box.topLeftLatitude),
  topLeftLongitude: write(box.topLeftLongitude),
  bottomRightLatitude: write(box.bottomRightLatitude),
  bottomRightLongitude: write(box.bottomRightLongitude),
})

/** What the filter asks of the homes. A price range over the whole scale is no limit. */
export function getFilterBodyParams(filter: PanelFilter & { sort?: string }) {
  const { bedrooms, bathrooms, carparks, features, priceTo, priceFrom, propertyTypes } = filter
  const { includeSurrounding, excludeUnderContract, exactBaths, exactBeds, exactCars } = filter
  const { landSizeFrom, landSizeTo, buildStatus } = filter
  const prices = checkFilterDefaultPrices(filter, filter.saleMethod === EListingsTabs.rent)
  return {
    ...(bedrooms && { bedrooms }),
    ...(bathrooms && { bathrooms }),
    ...(carparks && { carparks }),
    ...(isBoolean(includeSurrounding) && { includeSurrounding }),
    ...(isBoolean(excludeUnderContract) && { excludeUnderContract }),
    ...(isBoolean(exactBaths) && { exactBaths }),
    ...(isBoolean(exactBeds) && { exactBeds }),
    ...(isBoolean(exactCars) && { exactCars }),
    ...(features?.length && { features }),
    ...(!(prices.isDefaultPriceFrom && prices.isDefaultPriceTo) && { priceTo, priceFrom }),
    ...(landSizeFrom && { landSizeFrom }),
    ...(landSizeTo && { landSizeTo }),
    ...(propertyTypes && !propertyTypes.includes('All') && { propertyTypes }),
    ...(buildStatus?.length && { buildStatus }),
  }
}

const isBoolean = (value: unknown) => typeof value === 'boolean'
