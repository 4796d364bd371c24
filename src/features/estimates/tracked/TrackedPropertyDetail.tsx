import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { mapEventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { capitalizeEachWord, getPropertyFullAddress } from '#/core'
import type { ComparableSale } from '#/core/records'
import { EquityCalculator } from '#/features/calculators/EquityCalculator'
import { equityCalculatorClick } from '#/features/calculators/equity-analytics'
import { HomeLoanInquiryPageSource } from '#/features/forms/brokers/home-loan-brokers'
import { LatestNews } from '#/features/home/LatestNews'
import { PropertyDescription } from '#/features/property-sections/PropertyDescription'
import { getRelevantDataPoints } from '#/features/property-sections/relevant-data-points'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { NavigationService } from '#/shell/navigation'
import { RouteNames, type Routes } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { isShowLoveThisProperty } from '#/ui/display/estimate-display'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { CardRow } from '#/ui/scrolling/CardRow'
import { ScrollAnchors, useScrollAnchor, useScrollToSection } from '#/ui/scrolling/scroll-anchors'
import { useScroll } from '#/ui/scrolling/use-scroll'
import { BuiltInSteps } from '#/ui/sections/BuiltInSteps'
import { HomeSection } from '#/ui/sections/HomeSection'
import { ScreenLoadingSkeleton } from '#/ui/states/ScreenLoadingSkeleton'
import { getTransformedAvmProperties } from '../comparable-sales'
import { EstimationRecentSales } from '../EstimationRecentSales'
import { EstimatorDetailHeader } from '../EstimatorDetailHeader'
import { type PropertyImageChoice, trackedPropertyImages } from '../estimate-picture'
import { GetAppraisal } from '../GetAppraisal'
import { RentSaleHistory } from '../RentSaleHistory'
import { isOwner, mayBeOwner } from '../relationship'
import { trackedPropertiesChanged } from '../tracked-properties-slice'
import { UpdateTrackPrefModal } from '../UpdateTrackPrefModal'
import { openMyProperties, useTracking } from '../use-tracking'
import { getAgentAgencyCards } from './agent-cards'
import { ComparableProperties } from './ComparableProperties'
import { Search } from './Search'
import { agentCardWidth, TrackPropertiesAgentAgencies } from './TrackPropertiesAgentAgencies'
import { TrackPropertiesTools } from './TrackPropertiesTools'
import { TrackPropertySuburbTrend } from './TrackPropertySuburbTrend'
import {
  getTrackedHomeDimensions,
  trackCommonTrackEvent,
  trackPropertyViewAppraisalTrackEvent,
  trackSubmitAppraisalNowTrackEvent,
} from './tracked-property-analytics'
import { type TrackedProperty, useTrackedProperty } from './use-tracked-property'

/** The page of a home that the user tracks. */
export function TrackedPropertyDetail() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.trackedPropertyDetail>>()
  const { home, picture } = useTrackedProperty(Number(params?.trackId))
  useStatusBarEffect(false)

  if (home) {
    return (
      <ScrollAnchors>
        <Sections home={home} picture={picture} />
      </ScrollAnchors>
    )
  }
  return (
    <ScreenLoadingSkeleton
      width="full"
      borderRadius={0}
      skeletonHeights={[200, 100, 50, 30, 30, 40, 40]}
    />
  )
}

type Props = { home: TrackedProperty; picture: PropertyImageChoice }

function Sections({ home, picture }: Props) {
  const { propertyDetail: property, sponsoredAgency, suburbTrendsMetrics: trend } = home
  const [scrollView, scrollToPosition] = useScroll()
  const scrollToSection = useScrollToSection(scrollToPosition)
  const onTrendLayout = useScrollAnchor('suburbTrend')
  const tracked = { property, picture, sponsoredAgency }
  const tracking = useTracking({
    home: { gnafId: property.gnafId, ...home.trackedPropertyInfo },
    screenName: 'trackedPropertyDetail',
    onStopped: (isHere) => {
      trackCommonTrackEvent(tracked, AppStrings.unTrackPropertyClick)
      if (isHere) openMyProperties()
    },
  })

  const pictures = trackedPropertyImages(property, picture)

  const dataPoints = getRelevantDataPoints(
    {
      propertyType: property.sourcePropertyType,
      landPricePerSqm: property.landPricePerSqm,
      growth: trend?.growth,
      rentalYield: trend?.rentalYield,
    },
    () => scrollToSection('suburbTrend'),
  )

  const openGallery = (index: number) =>
    NavigationService.navigate(RouteNames.photoGallery, {
      data: {
        images: pictures.map((imageSource) => ({ imageSource })),
        index,
        address: property.fullAddress?.split(',').slice(0, -1).join(','),
        id: property._id,
        propertyData: property,
        screenName: RouteNames.trackedPropertyDetail,
      },
    })

  return (
    <>
      <KeyboardAwareScrollView
        ref={scrollView}
        style={styles.page}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        nestedScrollEnabled
      >
        <BuiltInSteps first={3}>
          <Search containerStyle={styles.search} />
          <EstimatorDetailHeader
            estDetails={property}
            memoizedImages={pictures}
            navigateToGallery={openGallery}
            propertyImageData={picture}
            trackPropertyStatus={tracking.status}
            addTrackPropertyWithData={tracking.start}
            removeTrackPropertyWithData={tracking.stop}
            trackPropertyMatomo={(_home, _picture, action) =>
              trackCommonTrackEvent(tracked, action)
            }
            eventCategory={AppStrings.user}
          />
          {isShowLoveThisProperty(property) && (
            <GetAppraisal
              showBrandingTab={!property.onMarketListing?.id}
              agencyData={sponsoredAgency}
              fullAddress={property.fullAddress ?? ''}
              gnafId={property.gnafId ?? ''}
              seoSlug={property.seoSlug ?? ''}
              isOwner={isOwner(tracking.status.propertyRelationship)}
              isDisplaySaleIcon={false}
              matomoFn={trackPropertyViewAppraisalTrackEvent}
              submitMatomoFn={(firstName, phone, email, isOwner) =>
                trackSubmitAppraisalNowTrackEvent({ firstName, phone, email, isOwner }, tracked)
              }
              eventCategory={AppStrings.user}
            />
          )}
          {mayBeOwner(
            tracking.status.propertyRelationship || home.trackedPropertyInfo?.propertyRelationship,
          ) && <HomeEquity home={home} picture={picture} trackId={tracking.status.trackId} />}
          {property.pyloGraph && !property.isAlternatePage && (
            <PropertyDescription estimationDetails={property} relevantDataPoints={dataPoints} />
          )}
          <RentSaleHistory history={property.history} scrollToPosition={scrollToPosition} />
          <TrackPropertiesTools />
          <ComparableProperties
            property={property}
            comparableSoldListings={home.comparableSoldListings}
          />
          {!property.isAlternatePage && (
            <EstimationRecentSales
              avmProperties={getTransformedAvmProperties(property.avmProperties)}
              heading={`${AppStrings.comparablePropertiesForSale}${property.suburbName ?? ''}`}
              showEstimationInfo={false}
              onHandlePropertyPress={openEstimate}
            />
          )}
          <TrackPropertySuburbTrend
            property={property}
            suburbMonthlyYearlyTrend={trend}
            onHandleLayout={onTrendLayout}
          />
          {!property.onMarketListing?.id && (
            <AgentAgencies home={home} isOwner={isOwner(tracking.status.propertyRelationship)} />
          )}
          <LatestNews
            LatestNewsData={home.articleDetails}
            listHeading={AppStrings.latestPropertyNews}
          />
        </BuiltInSteps>
      </KeyboardAwareScrollView>
      <UpdateTrackPrefModal
        visible={tracking.isLimitReached}
        closeModal={tracking.hideLimit}
        onPressUpdate={() => {
          tracking.hideLimit()
          openMyProperties()
        }}
      />
    </>
  )
}

/** The home may have got another `trackId` since it was loaded, or none. */
function HomeEquity({ home, picture, trackId }: Props & { trackId: number | null }) {
  const dispatch = useAppDispatch()
  const { propertyDetail: property, sponsoredAgency, trackedPropertyInfo: info } = home
  const dimensions = mapEventDimensions({
    ...getTrackedHomeDimensions({ property, picture, sponsoredAgency }),
    propertyType: capitalizeEachWord(property.propertyType),
  })
  const report = (action: string) =>
    equityCalculatorClick(
      AppStrings.user,
      action,
      dimensions,
      customUrl.trackPropertyEquityCalculator,
    )

  return (
    <EquityCalculator
      equityCalculatorData={{
        propertyValue: info?.propertyValue,
        loanBalance: info?.loanBalance,
        isTolvPropertyValue: info?.isTolvPropertyValue,
        trackId,
        seoSlug: property.seoSlug,
        minPropertyValue: 0,
      }}
      propertyDetails={property}
      pageSource={HomeLoanInquiryPageSource.TRACK_PROPERTY_PAGE}
      matomoDetails={dimensions}
      onFirstTimeInteraction={() => report(AppStrings.equityCalculatorInteraction)}
      onClickExpertAdvice={() => report(AppStrings.clickEquityCalculatorExpertAdvice)}
      onSaved={() => dispatch(trackedPropertiesChanged())}
    />
  )
}

const openEstimate = (sale: ComparableSale) => {
  if (!sale.seoSlug) return
  NavigationService.push(RouteNames.pageEstimationDetails, {
    seoSlug: sale.seoSlug,
    fullAddress: getPropertyFullAddress(sale),
  })
}

function AgentAgencies({ home, isOwner }: { home: TrackedProperty; isOwner: boolean }) {
  const cards = getAgentAgencyCards(home)
  if (!cards.length) return null
  const { sponsoredAgency, propertyDetail } = home
  const heading = sponsoredAgency ? `${sponsoredAgency.agencyName ?? ''} agents` : 'Agencies'
  return (
    <View style={styles.agents}>
      <HomeSection heading={heading}>
        <CardRow
          data={cards}
          getKey={({ data }, index) => String(data.id ?? index)}
          cardWidth={agentCardWidth}
          gap={12}
          renderCard={(card) => (
            <TrackPropertiesAgentAgencies
              {...card}
              propertyDetails={propertyDetail}
              isOwner={isOwner}
            />
          )}
        />
      </HomeSection>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  content: { paddingBottom: 24 },
  search: { margin: 0, padding: 16, backgroundColor: AppColors.white },
  agents: { marginTop: 4 },
})
