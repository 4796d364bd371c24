import type { LayoutChangeEvent } from 'react-native'
import type { ListingDetailRecord, PartnerDisclaimerRecord } from '#/core/records'
import { trackListingSchoolOutLink } from '#/features/map/map-analytics'
import { ChildCare } from '#/features/property-sections/ChildCare'
import { EducationCard } from '#/features/property-sections/EducationCard'
import { viewMapCatchmentMatomo } from '#/features/property-sections/education-analytics'
import { GovernmentPlanningAndZones } from '#/features/property-sections/GovernmentPlanningAndZones'
import { SuburbInfo } from '#/features/property-sections/SuburbInfo'
import { SuburbTrendInfo } from '#/features/property-sections/SuburbTrendInfo'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { getChildcareList, isMeetTheNeighborsAvailable } from '#/ui/display/listing-display'
import { getStreetAddressForGovPlanning } from '#/ui/display/listing-kinds'
import { useOwnTop } from '#/ui/scrolling/use-own-top'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import {
  childCareTrackEvent,
  educationTrackEvent,
  meetNeighbourMarketInsightsListing,
  suburbTrendMarketInsightsListing,
} from '../listing-analytics'
import { getSuburbTrendFilterListing } from '../listing-analytics-records'

// What lies around an advertised home.

type Props = { propertyDetail: ListingDetailRecord }
type ScrollingProps = Props & { scrollToPosition: ScrollToPosition }

export function ListingNearbySchool({ propertyDetail: listing, scrollToPosition }: ScrollingProps) {
  const { onLayout, scrollToTop } = useOwnTop(scrollToPosition)
  return (
    <EducationCard
      educationIcon={iconConstants.education}
      headerTitle={AppStrings.nearbySchools}
      schoolData={listing.nearbySchoolsKor ?? {}}
      stateForDisclaimer={listing.state ?? undefined}
      onLayout={onLayout}
      matamoFn={() => educationTrackEvent(listing)}
      onPressHandle={scrollToTop}
      onClickSchoolViewButton={(school) => viewMapCatchmentMatomo(listing, school)}
      onCLickonLinkMatomofn={trackListingSchoolOutLink}
    />
  )
}

export function ListingChildCare({ propertyDetail: listing, scrollToPosition }: ScrollingProps) {
  if (!listing.childcareData?.length) return null
  return (
    <ChildCare
      childCareList={getChildcareList(listing.childcareData)}
      subTitle={AppStrings.localChildcareServicesAvailable}
      scrollToPosition={scrollToPosition}
      matamoFn={() => childCareTrackEvent(listing)}
    />
  )
}

export const ListingPlanning = ({ propertyDetail: listing }: Props) => (
  <GovernmentPlanningAndZones
    govPlaningAndZones={listing.zoningDetails}
    streetAddress={listing.id ? getStreetAddressForGovPlanning(listing) : ''}
  />
)

type FiguresProps = Props & { disclaimers: PartnerDisclaimerRecord | undefined }
type TrendProps = FiguresProps & { onHandleLayout: (event: LayoutChangeEvent) => void }

export function ListingSuburbTrend({
  propertyDetail: listing,
  disclaimers,
  onHandleLayout,
}: TrendProps) {
  const { suburbMonthlyYearlyTrend, suburbName, postcode, state } = listing
  if (!suburbMonthlyYearlyTrend) return null
  return (
    <SuburbTrendInfo
      initialSuburbTrendsResponse={suburbMonthlyYearlyTrend}
      suburbInfo={{
        suburbName: suburbName ?? '',
        postcode: postcode ?? '',
        state: state ?? '',
      }}
      matomoDetails={getSuburbTrendFilterListing(listing)}
      onHandleMarkerInsightMatomoEvent={() => suburbTrendMarketInsightsListing(listing)}
      partnerDisclaimerInfo={disclaimers}
      onHandleLayout={onHandleLayout}
    />
  )
}

export function ListingSuburbInfo({ propertyDetail: listing, disclaimers }: FiguresProps) {
  const { suburbTrends, suburbName, postcode, state } = listing
  const insights = suburbTrends?.PocketInsights
  if (!isMeetTheNeighborsAvailable(insights?.AreaStatistics)) return null

  const openSuburb = () =>
    guarded('/PDP/ListingSuburbInfo/navigateToSuburbPage', () => {
      if (!state || !postcode || !suburbName) return
      NavigationService.push(RouteNames.subUrbScreen, { state, postcode, name: suburbName })
      meetNeighbourMarketInsightsListing(listing)
    })

  return (
    <SuburbInfo
      title={suburbName ?? ''}
      state={state ?? ''}
      data={insights}
      onExploreSuburb={openSuburb}
      disclaimerInfo={disclaimers}
    />
  )
}
