import type { DimensionValue, EventDimensions } from '#/analytics/events'
import type {
  AddressParts,
  AgencySummary,
  AgentSummary,
  ListingRecord,
  ProjectRecord,
} from '#/core/records'
import { entriesWith } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { clockIn, readClock, zoneOfState } from '#/ui/display/australian-time'
import { getNextInspection } from '#/ui/display/property-times'
import { dayjs } from '#/ui/display/utc-dates'
import {
  getHeroImageProfile,
  getHeroImageWhenNoImagesAvailable,
} from '#/ui/pictures/listing-pictures'
import { CommonHelpers, EListingStatus } from '#/urls'

const listingPictures = `${apiConstants.imageBasePath}listing`
const photoSize = '/750-min/'

/** Portraits, logos and banners all come in one small size. */
const getSmallPicture = (fileName: Maybe<string>) =>
  fileName ? `${listingPictures}/376-min/${fileName}` : ''

export const getImageSrc = (listing: Pick<ListingRecord, 'agents'>): string =>
  getSmallPicture(listing.agents?.[0]?.agentPhotoFileName)

export const getAgencyLogo = (agency: Maybe<AgencySummary>): string =>
  getSmallPicture(agency?.logoFileName)

export const getAgentBanner = getSmallPicture

export function getAgentName(agents: Maybe<readonly AgentSummary[]>): string {
  const { firstName, lastName } = agents?.[0] ?? {}
  return firstName || lastName ? `${firstName ?? ''} ${lastName ?? ''}` : ''
}

export const getPropertyPrice = ({
  status,
  priceText,
}: Pick<ListingRecord, 'status' | 'priceText'>): string =>
  status === EListingStatus.comingSoon ? EListingStatus.comingSoon : (priceText ?? '')

export const getInspection = ({
  inspections,
  state,
}: Pick<ListingRecord, 'inspections' | 'state'>): string =>
  getDateText('Inspection', getNextInspection(inspections, state), 'ddd DD MMM')

export const getAuctionDate = (auctionAt: Maybe<string>): string =>
  getDateText('Auction', auctionAt, 'ddd DD MMM')

export const getSoldDate = (soldAt: Maybe<string>): string =>
  getDateText('Sold', soldAt, 'DD MMM YYYY')

function getDateText(label: string, text: Maybe<string>, format: string): string {
  const date = text ? dayjs(text) : undefined
  return date?.isValid() ? `${label} ${date.format(format)}` : ''
}

type PicturedListing = Pick<
  ListingRecord,
  'images' | 'heroImageUrl' | 'imageUrlSlug' | 'streetAddress'
>

export function lisitngImages(listing: PicturedListing): string[] {
  const { heroImageUrl, imageUrlSlug } = listing
  const images = entriesWith(listing.images, 'url')
  if (images.length) return images.map(({ url }) => getImageUrl(url, listing))
  if (!heroImageUrl) return []
  return [getHeroImageWhenNoImagesAvailable(heroImageUrl, imageUrlSlug, photoSize)]
}

/** Older photos are stored by their whole path, the others by listing. */
export function getImageUrl(path: string, listing: PicturedListing): string {
  if (!path.includes('pics')) return `${listingPictures}${photoSize}${path}`
  const slug = listing.imageUrlSlug || CommonHelpers.slugify(listing.streetAddress)
  return `${listingPictures}/${slug}${photoSize}${path.slice(path.lastIndexOf('/') + 1)}`
}

export function projectLisitngImages({
  images,
  heroImageUrl,
  imageUrlSlug,
}: Pick<ProjectRecord, 'images' | 'heroImageUrl' | 'imageUrlSlug'>): string[] {
  const photos = entriesWith(images, 'url')
  if (photos.length) {
    return photos.map((photo) => getHeroImageProfile(photo.url, photo.imageUrlSlug, photoSize))
  }
  return heroImageUrl ? [getHeroImageProfile(heroImageUrl, imageUrlSlug, photoSize)] : []
}

export const getFullAddressSR = (listing: AddressParts): string =>
  CommonHelpers.getFullAddress({ ...listing, streetName: listing.streetAddress ?? '' })

type Inspections = Maybe<ProjectRecord['inspections']>
type WeeklyOpenings = Maybe<ProjectRecord['recurringInspections']>

export const getDisplaySuit = (
  inspections: Inspections,
  weekly: WeeklyOpenings,
  state?: string,
): string =>
  inspections?.length || weekly?.length ? findNearestDateTime(inspections, weekly, state) : ''

/** When a new development opens its doors later today, by the clocks of its state. */
export function findNearestDateTime(
  inspections: Inspections,
  weekly: WeeklyOpenings,
  state?: string,
): string {
  const zone = zoneOfState(state)
  const now = clockIn(zone, Date.now())
  const today = now.format('YYYY-MM-DD')
  const isOfToday = (weekday: number | string) => toWeekdayNumber(weekday) === now.day()
  const [next] = [
    ...entriesWith(inspections ?? [], 'startAt').map(({ startAt }) => readClock(zone, startAt)),
    ...entriesWith(weekly ?? [], 'weekDays', 'timeStart')
      .filter(({ weekDays }) => weekDays.some(isOfToday))
      .map(({ timeStart }) => dayjs.utc(`${today} ${timeStart}`)),
  ]
    .filter((opening) => opening.isAfter(now) && opening.isSame(now, 'day'))
    .sort((a, b) => a.diff(b))
  return next ? `Display suite open ${next.format('hh:mm A')} today` : ''
}

const weekdays = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat']

function toWeekdayNumber(weekday: number | string): number {
  const index = weekdays.indexOf(String(weekday).slice(0, 3).toLowerCase())
  return index < 0 ? Number(weekday) : index
}

/**
 * Whether the card that is put in after the given row goes there, or, in a shorter list, after the
 * last row.
 */
export const showBannerAndLocalExpert = (cards: number, index: number, slot: number): boolean =>
  index === Math.min(slot, cards - 1)

/** What the tracker learns about the listing whose pictures are looked through or shared. */
export function listingCarouselDetails(
  listingType: DimensionValue,
  listing: Maybe<ListingRecord>,
): EventDimensions | undefined {
  if (!listing) return undefined
  const { id, status, saleMethod, bedrooms, bathrooms, carparks } = listing
  return {
    ...getPlaceAndSeller(listing),
    ...(id && { listingId_GnafId: String(id) }),
    ...(status && saleMethod && { listingType }),
    tierType: listing.rank,
    bedroom: bedrooms,
    bathroom: bathrooms,
    carpark: carparks,
    propertyType: listing.primaryPropertyType,
  }
}

type ProjectWithSource = ProjectRecord &
  Pick<ListingRecord, 'sourcePropertyType' | 'sa1Code' | 'listingSource'>

export function projectCarouselMatomo(
  project: Maybe<ProjectWithSource>,
): EventDimensions | undefined {
  if (!project) return undefined
  const { projectSlug, bedroomText, bathroomText, carparkText } = project
  return {
    ...getPlaceAndSeller(project),
    ...(projectSlug && { listingId_GnafId: projectSlug }),
    bedroom: bedroomText,
    bathroom: bathroomText,
    carpark: carparkText,
    propertyType: project.sourcePropertyType,
  }
}

const getPlaceAndSeller = ({
  agency,
  agencyId,
  agentId,
  sa1Code,
  listingSource,
  ...home
}: ListingRecord | ProjectWithSource): EventDimensions => ({
  agencyId,
  agentId: agentId?.[0] ?? false,
  state: home.state,
  city: home.city,
  lgaName: home.lgaName,
  suburb: home.suburbName,
  postCode: home.postcode,
  street: home.streetAddress,
  ...(sa1Code && { sa1Code: String(sa1Code) }),
  ...(listingSource && { listingSource }),
  ...(agency?.agencySource && { agencySource: agency.agencySource }),
})
