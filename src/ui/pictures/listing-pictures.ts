import { EPropertyImageSource } from '#/core/enums'
import type { Loose, Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { ConstImages } from '#/theme/device-constants'
import { EListingStatus, ESaleMethod } from '#/urls'
import { isValidString } from '../display/common-helpers'

const root = apiConstants.imageBasePath

/** Listing paths hold the file name as their third part, project paths as their second. */
const listingFile = (path: unknown) => (isValidString(path) ? path.split('/')[2] : undefined)
const projectFile = (path: unknown) => (isValidString(path) ? path.split('/')[1] : undefined)

/** The address of a listing picture from its stored path; sizes bring their own slashes. */
export function getHeroImageWhenNoImagesAvailable(
  heroImageUrl: Maybe<string>,
  slug: Maybe<string>,
  size: string,
): string {
  const file = listingFile(heroImageUrl)
  return slug && file ? `${root}listing/${slug}${size}${file}` : ''
}

export const getHouseImage = (
  listing: Maybe<Loose<{ imageUrlSlug: string }>>,
  image: Maybe<Loose<{ url: string }>>,
  size: string,
): string => getHeroImageWhenNoImagesAvailable(image?.url, listing?.imageUrlSlug, size)

export const getHeroImageProfile = (
  heroImageUrl: Maybe<string>,
  slug: Maybe<string>,
  size: string,
): string => getLink(slug, heroImageUrl, size, 'project-profile')

export function getLink(
  slug: Maybe<string>,
  path: Maybe<string>,
  size: string,
  family: string,
): string {
  const file = projectFile(path)
  return slug && file ? `${root}${family}/${slug}${size}${file}` : ''
}

export const getSrc = (url: Maybe<string>): string | undefined =>
  url ? url.slice(url.lastIndexOf('/') + 1) : undefined

export function getOrbelImageSource(
  record: Maybe<Loose<{ thirdPartyImage: Loose<{ type: string }> }>>,
): EPropertyImageSource {
  const type = record?.thirdPartyImage?.type
  return (
    Object.values(EPropertyImageSource).find((source) => source === type) ??
    EPropertyImageSource.NONE
  )
}

type ReviewedListing = Loose<{
  isStreetHidden: boolean
  saleMethod: string
  status: string
  gnafId: string
  agency: Loose<{ hidePropertyReview: boolean }>
}>

/** Whether the gallery ends with the call to review the property. */
export function showPropertyReview(listing: Maybe<ReviewedListing>): boolean | null {
  if (!listing) return null
  return (
    !listing.isStreetHidden &&
    listing.saleMethod !== ESaleMethod.lease &&
    listing.status === EListingStatus.onMarket &&
    listing.agency?.hidePropertyReview === false &&
    typeof listing.gnafId === 'string'
  )
}

/** A photo or floor plan with its address, or the call to review the property. */
export type GalleryItem = {
  imageSource: string
  url?: Maybe<string>
  fileName?: Maybe<string>
  page?: number
  sequence?: number
  type?: 'PropertyReview'
}

type Photo = Loose<{ url: string }>
type FloorPlan = Loose<{ fileName: string }>

/** An entry whose picture cannot be told stays empty in its place. */
export type Gallery = (GalleryItem | null)[]

const gallerySize = '/1200-w/'

export function getFloorImageArray(
  listing: Maybe<Loose<{ imageUrlSlug: string }>>,
  floorPlans: Maybe<readonly Maybe<FloorPlan>[]>,
): Gallery | null {
  const slug = listing?.imageUrlSlug
  if (typeof slug !== 'string' || !floorPlans?.length) return null
  return floorPlans.map((plan) => {
    const imageSource = getHeroImageWhenNoImagesAvailable(plan?.fileName, slug, gallerySize)
    return imageSource ? { ...plan, imageSource } : null
  })
}

type GalleryListing = ReviewedListing &
  Loose<{ imageUrlSlug: string; heroImageUrl: string; floorPlans: readonly Maybe<FloorPlan>[] }>

export function propertyReviewImage(
  listing: Maybe<GalleryListing>,
  images: Maybe<readonly Maybe<Photo>[]>,
): Gallery {
  return withReview(
    getListingPhotos(listing, images),
    getFloorImageArray(listing, listing?.floorPlans),
    listing,
  )
}

function getListingPhotos(
  listing: Maybe<GalleryListing>,
  images: Maybe<readonly Maybe<Photo>[]>,
): Gallery {
  const slug = listing?.imageUrlSlug
  if (typeof slug === 'string' && images?.length) {
    return images.map((photo) => {
      const imageSource = getHeroImageWhenNoImagesAvailable(photo?.url, slug, gallerySize)
      return imageSource ? { ...photo, imageSource } : null
    })
  }
  if (!slug || !listing?.heroImageUrl) return []
  return [
    { imageSource: getHeroImageWhenNoImagesAvailable(listing.heroImageUrl, slug, '/750-min/') },
  ]
}

export function getImageForPhotoGallery(
  slug: Maybe<string>,
  size: string,
  family: string,
  images: Maybe<readonly Maybe<Photo>[]>,
  floorPlans: Maybe<readonly Maybe<Photo>[]>,
  record: Maybe<ReviewedListing>,
): Gallery | null {
  const withAddress = (item: Maybe<Photo>) => {
    const imageSource = getLink(slug, item?.url, size, family)
    return imageSource ? { ...item, imageSource } : null
  }
  const gallery = withReview(images?.map(withAddress) ?? [], floorPlans?.map(withAddress), record)
  return gallery.length ? gallery : null
}

/** The review comes last; with floor plans it also tells how many photos there are. */
function withReview(
  photos: Gallery,
  floorPlans: Maybe<Gallery>,
  record: Maybe<ReviewedListing>,
): Gallery {
  const gallery = [...photos, ...(floorPlans ?? [])]
  if (!showPropertyReview(record)) return gallery
  const review: GalleryItem = {
    sequence: gallery.length + 1,
    imageSource: ConstImages.propertyReview,
    type: 'PropertyReview',
  }
  return [...gallery, floorPlans?.length ? { page: photos.length, ...review } : review]
}
