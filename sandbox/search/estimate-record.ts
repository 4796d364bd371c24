import type { OrbelPropertyRecord } from '#/core/records/estimate'
import type { Estimate } from '../country/estimates'
import { addressOf, gnafIdOf, homeSlugOf, positionOfHome, streetAddressOf } from '../country/homes'
import { placeFields } from './listing-record'
import { picturesOfHome } from './pictures'

export function estimateRecord(estimate: Estimate): OrbelPropertyRecord {
  const { home, range, band, picture } = estimate
  const { place } = home
  const seoSlug = homeSlugOf(home)
  const streetAddress = streetAddressOf(home)
  const [front] = picturesOfHome(home)
  return {
    seoSlug,
    gnafId: gnafIdOf(home),
    // Unlike a listing's, this street address holds the numbers.
    streetAddress,
    streetName: addressOf(home).streetName,
    fullAddress: `${streetAddress}, ${place.name}, ${place.state} ${place.postcode}`,
    isStreetHidden: false,
    ...placeFields(place),
    ...(estimate.hasPosition ? { location: positionOfHome(home) } : {}),
    bedrooms: home.bedrooms,
    bathrooms: home.bathrooms,
    carSpaces: home.carparks,
    propertyType: home.type,
    sourcePropertyType: home.type,
    sa1Code: place.sa1Code,
    ...(picture === 'own' ? { image: { photo: `${place.id}/pics/${front}` } } : {}),
    ...(picture === 'partner' ? { image: { coreLogic: front } } : {}),
    ...(range ? { avmLow: range.low, avmHigh: range.high } : {}),
    avmConfidenceBand: band,
  }
}
