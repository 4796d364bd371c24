import { getPropertyFullAddress, useSharedService } from '#/core'
import type { ComparableSale, OrbelDetailRecord, SimilarListing } from '#/core/records'
import { useSetAppliedFilters } from '#/core/state'
import { getCalculationDetails } from '#/features/listing/finance/calculation-details'
import { setFilterData } from '#/features/search/listing-filter'
import {
  clearSrListings,
  saveSelectedProperty,
  setRouteValue,
} from '#/features/search/listing-search-slice'
import type { ChosenLocation } from '#/features/search/search-input'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { getdisplayText } from '#/ui/display/estimate-display'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { UrlService } from '#/urls'
import {
  orbelNearbyPropertyTrackEvent,
  orbelViewPhotoGalleryTrackEvent,
} from './estimate-analytics'
import { type PropertyImageChoice, trackedPropertyImages } from './estimate-picture'

type Options = { estDetails: OrbelDetailRecord; propertyImageData: PropertyImageChoice }

/** The pictures of an estimate's page, and where its parts lead. */
export function usePriceEstimationDetails({ estDetails, propertyImageData: picture }: Options) {
  const dispatch = useAppDispatch()
  const setAppliedFilters = useSetAppliedFilters()
  const { repaymentCalculatorService } = useSharedService()
  const pictures = trackedPropertyImages(estDetails, picture)

  return {
    memoizedImages: pictures,

    navigateToGallery: (index: number) =>
      guard('navigateToGallery', () => {
        orbelViewPhotoGalleryTrackEvent(estDetails, picture)
        NavigationService.navigate(RouteNames.photoGallery, {
          data: {
            images: pictures.map((imageSource) => ({ imageSource })),
            index,
            address: estDetails.fullAddress?.split(',').slice(0, -1).join(','),
            id: estDetails._id,
            propertyData: estDetails,
            screenName: RouteNames.pageEstimationDetails,
            propertyImageData: picture,
          },
        })
      }),

    onHandlePropertyPress: (property: ComparableSale) =>
      guard('onHandlePropertyPress', () => {
        if (!property.seoSlug) return
        orbelNearbyPropertyTrackEvent(property)
        NavigationService.push(RouteNames.pageEstimationDetails, {
          seoSlug: property.seoSlug,
          fullAddress: getPropertyFullAddress(property),
        })
      }),

    onPressSuburbName: () =>
      guard('onPressSuburbName', () => {
        const link = estDetails.similarProperties?.listingSrPageLink
        const search = link ? UrlService.ListingSr.getDataFromListingSrUrl(link) : undefined
        const [suburb] = getdisplayText(search?.locations) ?? []
        if (!suburb) return
        const { suburbName, postcode, state, displayText } = suburb
        const location: ChosenLocation = {
          suburbName,
          postcode,
          state,
          displayText,
          locationType: 'Suburb',
        }
        dispatch(saveSelectedProperty([location]))
        setAppliedFilters(setFilterData({ saleMethod: 'Buy' }))
        NavigationService.navigateToListingSearch({
          locations: [location],
          filter: { saleMethod: 'Buy', propertyTypes: [] },
        })
        dispatch(setRouteValue(EListingSrTabs.listTab))
        dispatch(clearSrListings(true))
      }),

    onHandleOtherPropertyPress: ({ id, saleMethod }: SimilarListing) =>
      guard('onHandleOtherPropertyPress', () => {
        if (!id) return
        NavigationService.push(RouteNames.listingDetails, {
          listingId: id,
          saleMethod: saleMethod ?? undefined,
        })
      }),

    getCalculationDetails: () =>
      getCalculationDetails(estDetails, repaymentCalculatorService.getDefaultCalculatorValues()),
  }
}

const guard = (name: string, handler: () => unknown) =>
  guarded(`/usePriceEstimationDetails/${name}`, handler)
