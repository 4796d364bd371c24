import type { EventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { EAccommodationType, useSharedService } from '#/core'
import { describeListing } from '#/core/analytics/listing-strategy'
import type { ListingDetailRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { getPropertyAddressUpdated } from '#/features/saved/property-address'
import { detailPageAdditionalListTrackEvent } from '#/features/search/listing-events'
import { openWebAddress } from '#/platform/outside-links'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppSelector } from '#/shell/store'
import { AppStrings } from '#/theme/strings'
import { getListingFullAddress } from '#/ui/display/common-helpers'
import { getPropertyPrice } from '#/ui/display/listing-display'
import { getFloorImageArray } from '#/ui/pictures/listing-pictures'
import { EListingStatus, UrlService } from '#/urls'
import { getCalculationDetails } from './finance/calculation-details'
import { getViewListingMatomoDimensions, trackViewPhotoGallery } from './listing-analytics'
import { getCarouselImages, getGallery, getSingleImage } from './media/listing-media'
import { getSavedByText, renderSimilarPropertiesHeading } from './page/listing-texts'

/** What the parts of a listing's page have in common: its texts, its pictures, where they lead. */
export function useListingDetails({
  propertyDetail,
}: {
  propertyDetail: Maybe<ListingDetailRecord>
}) {
  const { listingService, listingAnalyticsService, repaymentCalculatorService } = useSharedService()
  const friends = useAppSelector(({ MSP }) => MSP.friendsDetails)
  const listing = propertyDetail ?? undefined

  const handleMatomo = (action: string) => detailPageAdditionalListTrackEvent(listing, action)

  const openWithReport = (action: string, url: Maybe<string>) => {
    handleMatomo(action)
    return url ? openWebAddress(url) : undefined
  }

  return {
    address: listing?.id ? getListingFullAddress(listing) : '',
    priceText: listing ? getPropertyPrice(listing) : '',
    memoizedImages: getCarouselImages(listing),
    getSavedByText: getSavedByText(friends, listing?.id),
    handleMatomo,
    getSingleImage,
    renderSimilarPropertiesHeading: () => renderSimilarPropertiesHeading(listing),
    getCalculationDetails: () =>
      getCalculationDetails(listing, repaymentCalculatorService.getDefaultCalculatorValues()),

    onPressFloorPlan: () =>
      guard('onPressFloorPlan', () => {
        if (!listing) return
        handleMatomo(AppStrings.clickFloorPlanEventAction)
        handleMatomo(AppStrings.viewFloorPlanEventAction)
        NavigationService.navigate(RouteNames.photoGallery, {
          data: {
            showEnquireButton: true,
            images: getFloorImageArray(listing, listing.floorPlans),
            index: 0,
            address: getPropertyAddressUpdated(listing),
            id: listing.id,
            propertyData: listing,
            screenName: RouteNames.listingDetails,
            clickFloorPlanButton: true,
          },
        })
      }),

    navigateToGallery: (index: number) =>
      guard('navigateToGallery', () => {
        if (!listing) return
        trackViewPhotoGallery(listing)
        NavigationService.navigate(RouteNames.photoGallery, {
          data: {
            showEnquireButton: true,
            ...getGallery(listing),
            index,
            propertyData: listing,
            screenName: RouteNames.listingDetails,
          },
        })
      }),

    onPressVideo: () =>
      guard('onPressVideo', () =>
        openWithReport(AppStrings.viewVideoEventAction, listing?.videoURL),
      ),

    /** Told by the player in the page each time it starts. */
    handleYouTubeVideo: () =>
      guard('handleYouTubeVideo', () => handleMatomo(AppStrings.viewVideoEventAction)),

    onPressVirtualTour: () =>
      guard('onPressVirtualTour', () =>
        openWithReport(AppStrings.view3DTourEventAction, listing?.virtualTourURL),
      ),

    handleExternalUrlTab: (title: string, url: string) =>
      guard('handleExternalUrlTab', () => {
        if (title === AppStrings.el) handleMatomo(AppStrings.viewExtLink1EventAction)
        if (title === AppStrings.ell) handleMatomo(AppStrings.viewExtLink2EventAction)
        return openWebAddress(url)
      }),

    /** Opens the advertisement that offers the same home now. */
    onPressSaleRent: () =>
      guard('onPressSaleRent', () => {
        const listingId = listing?.onMarketDetails?.id
        if (!listingId) return
        NavigationService.push(RouteNames.listingDetails, { listingId })
        getViewListingMatomoDimensions(listing)
      }),

    onPressOrbelRedirection: () => {
      if (listing?.status !== EListingStatus.sold || !listing.orbelUrl) return
      const estimate = UrlService.PriceEstimator.getDataFromUrl(listing.orbelUrl)
      if (!estimate) return
      const { seoSlug } = estimate
      NavigationService.push(RouteNames.pageEstimationDetails, { seoSlug })
    },

    onHandleMatomo: () =>
      guard('onHandleMatomo', () => {
        if (!listing) return
        const { status, saleMethod } = listing
        listingAnalyticsService.photocarouselOrGalleryTrackEvent(
          AppStrings.listingEventCategory,
          AppStrings.photoCarouselTrackEvent,
          {
            ...describe(listing),
            listingType:
              status && saleMethod
                ? listingService.getListingTypeByStatus(status, saleMethod)
                : undefined,
          },
          EAccommodationType.Simple,
          customUrl.listings,
        )
      }),
  }
}

const guard = (name: string, handler: () => unknown) =>
  guarded(`/useListingDetails/${name}`, handler)

const describe = (listing: ListingDetailRecord): EventDimensions => ({
  ...describeListing(listing),
  sa1Code: listing.sa1Code ? String(listing.sa1Code) : undefined,
  agencySource: listing.agency?.agencySource,
})
