import { estimateOf } from '../country/estimates'
import {
  addressOf,
  gnafIdOf,
  type Home,
  homeSlugOf,
  homesAtNumber,
  positionOfHome,
  streetAddressOf,
} from '../country/homes'
import type { Listing } from '../country/listings'
import { comparedRecord, estimatePage, homesLike } from '../pages/estimate-page'
import { sponsorOf, sponsorRecord } from '../pages/tracked-home-page'
import { listingRecord } from '../search/listing-record'
import { picturesOfHome } from '../search/pictures'
import type { Subscriber } from '../subscriber/subscribers'

/** The own photos of a home, those of the company behind the estimates, or none. */
function imagesOf(home: Home) {
  const { picture } = estimateOf(home)
  if (!picture) return {}
  return picture === 'own'
    ? { photos: picturesOfHome(home) }
    : { otherPhotos: picturesOfHome(home) }
}

function neighbourRecord(home: Home) {
  const { place } = home
  const streetAddress = streetAddressOf(home)
  const fullAddress = `${streetAddress}, ${place.name}, ${place.state} ${place.postcode}`
  const { photos, otherPhotos } = imagesOf(home)
  return {
    slug: homeSlugOf(home),
    gnafId: gnafIdOf(home),
    addressText: fullAddress,
    fullAddress,
    streetAddress,
    streetName: addressOf(home).streetName,
    suburbName: place.name,
    state: place.state,
    postcode: place.postcode,
    location: positionOfHome(home),
    ...(photos ? { korImage: photos.slice(0, 1) } : {}),
    ...(otherPhotos ? { clImage: otherPhotos.slice(0, 1) } : {}),
  }
}

/** Gates in the country are numbered by their distance. */
const numberStep = ({ place }: Home) => (place.setting === 'country' ? 27 : 1)

/** The first home at a number further up or down the street. */
function homeAlong(home: Home, steps: number) {
  const { streetNumber, streetName } = addressOf(home)
  const number = Number(streetNumber) + steps * numberStep(home)
  return homesAtNumber(home.place, streetName, number)[0]
}

const neighbourAlong = (home: Home, steps: number) => {
  const neighbour = homeAlong(home, steps)
  return neighbour && neighbourRecord(neighbour)
}

function similarRecord(listing: Listing, site: string) {
  const record = listingRecord(listing)
  const { home, place } = listing
  const file = record.heroImageUrl?.split('/').at(-1)
  const folder = `${site}/halvostatic/images/listing/${record.imageUrlSlug}/750-min`
  return {
    id: record.id,
    saleMethod: record.saleMethod,
    rank: record.rank,
    agency: record.agency,
    image: file ? `${folder}/${file}` : '',
    priceText: record.priceText,
    fullAddress: `${streetAddressOf(home)}, ${place.name}, ${place.state} ${place.postcode}`,
    bedrooms: home.bedrooms,
    bathrooms: home.bathrooms,
    totalCarSpaces: home.carparks,
    sqm: home.landSize,
    sourcePropertyType: home.type,
  }
}

/** Of a few addresses nothing is known but where they are. */
const isBarelyKnown = (home: Home) => !estimateOf(home).range && home.number % 2 === 1

const NEARBY = [-2, -1, 1, 2]

/** The page of an address and what it may be worth, with what the reader did with it. */
export function estimateDetail(home: Home, site: string, reader?: Subscriber) {
  const { place } = home
  const sponsor = sponsorOf(home)
  const tracked = reader?.tracked.find((one) => gnafIdOf(one.home) === gnafIdOf(home))
  const borrowingPower = reader?.finances.borrowingPower
  const page = estimatePage(home)
  const shared = {
    ...page,
    ...(page.avmEstimate ? {} : { updatedAt: '' }),
    images: imagesOf(home),
    ...(sponsor ? { sponsor: sponsorRecord(sponsor, site) } : {}),
    trackId: tracked?.trackId ?? null,
    ...(tracked ? { propertyRelationship: tracked.relationship } : {}),
    ...(borrowingPower ? { borrowingPowerCalculatorDetails: borrowingPower } : {}),
  }
  if (isBarelyKnown(home)) {
    return {
      ...shared,
      isAlternatePage: true,
      nearByProperties: NEARBY.flatMap((steps) => neighbourAlong(home, steps) ?? []),
    }
  }
  return {
    ...shared,
    avmProperties: homesLike(home, 'sold').map(comparedRecord),
    similarProperties: {
      listings: homesLike(home, 'sale').map((listing) => similarRecord(listing, site)),
      listingSrPageLink: `${site}/for-sale/${place.state.toLowerCase()}/in-${place.slug}-${place.postcode}/`,
    },
    previousProperty: neighbourAlong(home, -1),
    nextProperty: neighbourAlong(home, 1),
  }
}
