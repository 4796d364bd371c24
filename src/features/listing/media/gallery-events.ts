import { EAnalyticsEventAction, mapEventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent } from '#/analytics/tracker'
import { slugify } from '#/core'
import type { EAppsPageType } from '#/core/enums'
import type { AnalyticsPort } from '#/core/ports'
import type { ListingDetailRecord, ProjectDetailRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { detailPageAdditionalListTrackEvent } from '#/features/search/listing-events'
import { RouteNames } from '#/shell/routes'
import { AppStrings } from '#/theme/strings'
import type { Gallery } from '#/ui/pictures/listing-pictures'
import type { PictureChoice } from '#/ui/pictures/property-pictures'
import { photoCarouselListingsTrackEvent } from '../listing-analytics'
import { createProjectAnalytics } from '../project/project-analytics'

/** A home that is not advertised. */
type Estimate = Loose<{
  gnafId: string
  sponsor: Loose<{ agencyId: number | string }>
  state: string
  suburbName: string
  postcode: string
  streetAddress: string
  bedrooms: number
  bathrooms: number
  carSpaces: number
  propertyType: string
  sa1Code: string | number
}>

type Opener =
  | {
      screenName: typeof RouteNames.listingDetails
      propertyData: ListingDetailRecord
      /** Leads to the first of the floor plans, which follow the photos. */
      floorplanOptions?: { isDisplayButton: boolean; imageIndex: number }
      /** The gallery holds floor plans and nothing else. */
      clickFloorPlanButton?: boolean
    }
  | {
      screenName: typeof RouteNames.projectProfileDetails
      projectDetail: ProjectDetailRecord
      appsPageType: EAppsPageType
    }
  | {
      screenName: typeof RouteNames.pageEstimationDetails
      propertyData: Estimate
      propertyImageData?: PictureChoice
    }
  | { screenName: typeof RouteNames.trackedPropertyDetail }

/** The pictures of a property, and the page that shows them in full. */
export type GalleryData = Opener & {
  images?: Maybe<Gallery>
  /** The picture to begin with. */
  index: number
  showEnquireButton?: boolean
}

/** Reports that the user has moved on to another picture. */
export function trackPageChange(data: GalleryData, index: number, analytics: AnalyticsPort): void {
  switch (data.screenName) {
    case RouteNames.projectProfileDetails:
      trackProjectEvent(data, EAnalyticsEventAction.PhotoCarousel, analytics)
      break
    case RouteNames.pageEstimationDetails:
      orbelPhotoCarouselTrackEvent(data.propertyData, data.propertyImageData)
      break
    case RouteNames.listingDetails: {
      const { propertyData, floorplanOptions, clickFloorPlanButton, images } = data
      if (clickFloorPlanButton || index === floorplanOptions?.imageIndex) {
        detailPageAdditionalListTrackEvent(propertyData, AppStrings.viewFloorPlanEventAction)
      } else if (index === (images?.length ?? 0) - 1) {
        detailPageAdditionalListTrackEvent(
          propertyData,
          AppStrings.displayPopupPropertyReviewEventAction,
        )
      } else {
        photoCarouselListingsTrackEvent(propertyData)
      }
    }
  }
}

export function trackProjectEvent(
  { projectDetail, appsPageType }: Extract<GalleryData, { projectDetail: unknown }>,
  action: string,
  analytics: AnalyticsPort,
): void {
  createProjectAnalytics(analytics, projectDetail, appsPageType).trackCommonEventInteraction(
    action,
    '',
    customUrl.projectProfileParent,
  )
}

export function orbelPhotoCarouselTrackEvent(
  estimate: Maybe<Estimate>,
  picture: Maybe<PictureChoice>,
): void {
  if (!estimate) return
  trackMatomoEvent({
    customEventCategory: AppStrings.orbel,
    customEventAction: AppStrings.photoCarousel,
    customInformation: mapEventDimensions({
      listingId_GnafId: estimate.gnafId,
      agencyId: estimate.sponsor?.agencyId && String(estimate.sponsor.agencyId),
      state: estimate.state,
      suburb: estimate.suburbName,
      bedroom: estimate.bedrooms,
      bathroom: estimate.bathrooms,
      carpark: estimate.carSpaces,
      propertyType: estimate.propertyType,
      sa1Code: estimate.sa1Code,
      imageSource: picture?.type,
      postCode: estimate.postcode,
      street: estimate.streetAddress && slugify(estimate.streetAddress),
    }),
  })
}
