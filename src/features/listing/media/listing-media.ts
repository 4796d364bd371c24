import type { ListingDetailRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import {
  type Gallery,
  getFloorImageArray,
  getHeroImageWhenNoImagesAvailable,
  getHouseImage,
  propertyReviewImage,
} from '#/ui/pictures/listing-pictures'

const carouselSize = '/750-min/'

type Pictured = Pick<ListingDetailRecord, 'images' | 'heroImageUrl' | 'imageUrlSlug'>

/** The pictures of the header; an entry that does not read stays empty in its place. */
export function getCarouselImages(listing: Maybe<Pictured>): string[] {
  const { images, heroImageUrl, imageUrlSlug } = listing ?? {}
  if (images?.length) return images.map((image) => getHouseImage(listing, image, carouselSize))
  return heroImageUrl
    ? [getHeroImageWhenNoImagesAvailable(heroImageUrl, imageUrlSlug, carouselSize)]
    : []
}

export const getSingleImage = (listing: Maybe<Pictured>): string =>
  getCarouselImages(listing)[0] ?? ''

/** What the full-screen gallery shows, and where in it the floor plans begin. */
export function getGallery(listing: ListingDetailRecord): {
  images: Gallery
  floorplanOptions?: { isDisplayButton: true; imageIndex: number }
} {
  const images = propertyReviewImage(listing, listing.images)
  const floorPlans = getFloorImageArray(listing, listing.floorPlans)
  if (!floorPlans) return { images }
  const endsWithReview = images.at(-1)?.type === 'PropertyReview'
  const imageIndex = images.length - floorPlans.length - (endsWithReview ? 1 : 0)
  return { images, floorplanOptions: { isDisplayButton: true, imageIndex } }
}
