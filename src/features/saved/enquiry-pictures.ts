import { slugify } from '#/core'
import type { Maybe } from '#/core/records/api-record'
import type { PropertyPictures } from '#/core/records/estimate-detail'
import { apiConstants } from '#/shell/configuration'
import type { PropertyImageMap, PropertyImageRequestItem } from '#/shell/property-image-request'
import { getFullAddresswithoutState } from '#/ui/display/common-helpers'
import { EListingStatus } from '#/urls'
import type {
  EnquiredListing,
  EnquiredProperty,
  LovedProperty,
  Offer,
  SentEnquiries,
} from './enquiry-records'
import { getPropertyAddress } from './property-address'

const { imageBasePath: root, googleApiImagePath } = apiConstants

type Item = EnquiredListing | EnquiredProperty

/** What to ask map pictures for: the homes that came without any picture. */
export const getPictureRequests = (items: readonly Item[]): PropertyImageRequestItem[] =>
  items.flatMap((item) => {
    const { seoSlug, fullAddress, gnafId, location } = item
    const hasPicture =
      ('heroImageUrl' in item && item.heroImageUrl) || Object.keys(item.image ?? {}).length > 0
    if (hasPicture || !seoSlug || !fullAddress) return []
    return {
      ...(item.status === EListingStatus.comingSoon
        ? { listingId: 'id' in item ? item.id : undefined }
        : gnafId && { gnafId }),
      seoSlug,
      fullAddress: getPropertyAddress(item).trim(),
      ...(location && { latitude: location.lat, longitude: location.lon }),
    }
  })

/** Puts the found pictures into the items, each as an address or a path under its source's name. */
export function processPropertyDetails(
  sent: SentEnquiries,
  pictures: PropertyImageMap,
): SentEnquiries {
  const withPicture = <Kind extends Item>(item: Kind): Kind => {
    if (item.isWithdrawn || item.isLeased) return item
    const found = pictures[item.seoSlug || slugify(getPropertyAddress(item))]?.image
    const image = found && chooseFound(found)
    return image ? { ...item, image } : item
  }
  return {
    enquiry: sent.enquiry.map(withPicture),
    iLoveThisProperties: sent.iLoveThisProperties.map(withPicture),
    makeAnOffer: sent.makeAnOffer.map(withPicture),
    appraisalProperties: sent.appraisalProperties.map(withPicture),
  }
}

function chooseFound({ coreLogic, satellite, google }: PropertyPictures) {
  if (coreLogic) return { coreLogic }
  if (satellite) return { satellite: mapPicture(satellite) }
  return google ? { google: `${googleApiImagePath}/300-w/${google}` } : undefined
}

/** A value that is an address already stays as it is. */
const mapPicture = (file: string) =>
  isAddress(file) ? file : `${root}google-map-image/750-min/${file}`

const isAddress = (text: string) => /^https?:/.test(text)

const lastSegment = (path: string) => path.slice(path.lastIndexOf('/') + 1)

export const transformLoveThisPropertyList = (
  items: readonly EnquiredProperty[],
  pictures: PropertyImageMap,
): LovedProperty[] =>
  items.map((item) => ({ ...item, headImageSource: getLovedPicture(item, pictures) }))

/** A photo is best; what was found for the home goes before what came with it. */
function getLovedPicture(
  { seoSlug, image: own = {} }: EnquiredProperty,
  pictures: PropertyImageMap,
): string | null {
  const found: PropertyPictures = pictures[seoSlug ?? '']?.image ?? {}
  const photoOf = (path: string) => `${root}listing/${seoSlug}/750-min/${path}`
  const outsidePhotoOf = (path: string) => `${root}pe/${seoSlug}/750-min/${lastSegment(path)}`

  if (seoSlug && found.photo) return photoOf(lastSegment(found.photo))
  if (seoSlug && found.coreLogic) return outsidePhotoOf(found.coreLogic)
  const map = found.google || found.satellite || own?.satellite || own?.google
  if (map) return mapPicture(map)
  if (seoSlug && own?.coreLogic) return outsidePhotoOf(own.coreLogic)
  return seoSlug && own?.photo ? photoOf(own.photo.split('/')[2] ?? own.photo) : null
}

export const transformOfferCardList = (items: readonly EnquiredListing[]): Offer[] =>
  items.map((item) => {
    const file = item.heroImageUrl?.split('/')[2]
    return {
      ...item,
      imageUrl: file && `${root}listing/${item.imageUrlSlug}/400-w/${file}`,
      addressWithoutState: getFullAddresswithoutState(item),
    }
  })

/** The picture of a home that an appraisal was asked for. */
export function getAppraisalPicture({
  image,
  seoSlug,
}: Pick<EnquiredProperty, 'image' | 'seoSlug'>): Maybe<string> {
  const { photo, google, satellite, coreLogic } = image ?? {}
  if (photo) return `${root}listing/${seoSlug}/376-min/${photo}`
  const map = google || satellite
  if (map) return mapPicture(map)
  return coreLogic && `${root}pe/${seoSlug}/300-w/${lastSegment(coreLogic)}`
}
