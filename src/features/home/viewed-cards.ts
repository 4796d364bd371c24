import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'
import { getListingFullAddress, showUnderContract } from '#/ui/display/common-helpers'
import { getBrandingImage } from '#/ui/display/listing-display'
import { isProject } from '#/ui/display/listing-kinds'
import type { AccommodationData } from '#/ui/homes/accommodation'
import {
  getHeroImageProfile,
  getHeroImageWhenNoImagesAvailable,
} from '#/ui/pictures/listing-pictures'
import { EListingStatus, type ProjectDetailData, UrlService } from '#/urls'
import type { ViewedEntry } from './home-records'

/** What the card of a recently viewed home shows. */
export type ViewedCard = {
  title?: string
  entityType?: string
  isEstimateProperty: boolean
  estimateBadge?: boolean
  /** "Under offer" or "Coming Soon". */
  isUnderOffer: string
  propertyImage: string
  agencyLogo: string
  agencyBrandColor?: string
  /** Null stands for a price that only the agent tells. */
  priceText?: string | null
  address: string
  accommodationData: AccommodationData
  propertyType: string
}

export function getViewedCard(entry: ViewedEntry): ViewedCard {
  const estimate = 'isEstimateProperty' in entry ? entry : undefined
  return {
    title: entry.title,
    entityType: entry.entityType,
    isEstimateProperty: Boolean(estimate),
    estimateBadge: estimate?.estimateBadge,
    isUnderOffer: showUnderContract(entry),
    propertyImage: getPicture(entry),
    agencyLogo: getBrandingImage(entry.agency?.logoFileName) ?? '',
    agencyBrandColor: entry.agency?.brandColour,
    priceText: entry.status === EListingStatus.comingSoon ? AppStrings.comingSoon : entry.priceText,
    address: entry.fullAddress || getListingFullAddress(entry),
    accommodationData: {
      bedCount: entry.bedrooms,
      bathCount: entry.bathrooms,
      carCount: entry.carparks,
      landSize: entry.landArea ?? entry.landSize,
      landSizeSystem: entry.landSizeSystem,
    },
    propertyType: isProject(entry) ? '' : (entry.sourcePropertyType ?? ''),
  }
}

function getPicture(entry: ViewedEntry): string {
  const [photo] = entry.images?.photos ?? []
  const { imageResolution6, imageWidth1, listingURL } = AppStrings
  if (entry.seoSlug && photo) {
    return `${apiConstants.imageBasePath}${listingURL}${entry.seoSlug}${imageResolution6}${photo}`
  }
  if ('isEstimateProperty' in entry) return entry.thirdPartyImage?.src ?? ''
  const getHero = isProject(entry) ? getHeroImageProfile : getHeroImageWhenNoImagesAvailable
  return getHero(entry.heroImageUrl, entry.imageUrlSlug, `${imageResolution6}${imageWidth1}`)
}

/** The page of a recently viewed home. */
type ViewedPage =
  | { kind: 'project'; projectData: ProjectDetailData }
  | { kind: 'listing'; listingId: number; pageUrl: string }
  | { kind: 'estimate'; seoSlug: string; fullAddress?: string }

/** Nothing for a link that belongs to no page of the app, such as that of one home in a project. */
export function getViewedPage(entry: ViewedEntry): ViewedPage | undefined {
  const { listingDetailLink: link, id, seoSlug, fullAddress } = entry
  if (isProject(entry)) {
    const projectData = UrlService.ProjectDetail.getDataFromProjectDetailUrl(link ?? '')
    return projectData && { kind: 'project', projectData }
  }
  if (link) {
    const listing = UrlService.ListingDetail.getDataFromListingDetailUrl(link)
    return listing && getListingPage(entry, listing.listingId)
  }
  if (typeof id === 'number') return getListingPage(entry, id)
  if (typeof seoSlug !== 'string') return undefined
  return { kind: 'estimate', seoSlug, fullAddress: fullAddress ?? undefined }
}

const getListingPage = (entry: ViewedEntry, listingId: number): ViewedPage => ({
  kind: 'listing',
  listingId,
  pageUrl: UrlService.ListingDetail.getUrlFromListingDetailData({
    streetAddress: entry.streetAddress,
    suburbName: entry.suburbName ?? '',
    state: entry.state ?? '',
    postcode: entry.postcode ?? '',
    listingId,
    isStreetHidden: entry.isStreetHidden,
  }),
})
