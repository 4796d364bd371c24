import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { ECalculatorPageType, EFollowPropertyRelationship, useSharedService } from '#/core'
import { EToastMsg } from '#/core/enums'
import type { OrbelDetailRecord } from '#/core/records'
import { RepaymentCalculator } from '#/features/calculators/RepaymentCalculator'
import { HomeLoanInquiryPageSource } from '#/features/forms/brokers/home-loan-brokers'
import { ChildCare } from '#/features/property-sections/ChildCare'
import { orbelEducationSeeMoreEvent } from '#/features/property-sections/education-analytics'
import { GovernmentPlanningAndZones } from '#/features/property-sections/GovernmentPlanningAndZones'
import { PropertyDescription } from '#/features/property-sections/PropertyDescription'
import { getRelevantDataPoints } from '#/features/property-sections/relevant-data-points'
import { SuburbTrendInfo } from '#/features/property-sections/SuburbTrendInfo'
import { useBorrowingPowerUtils } from '#/features/web/use-borrowing-power-utils'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { NavigationService } from '#/shell/navigation'
import { EDisclaimerPageType } from '#/shell/partner-disclaimer'
import type { RouteNames, Routes } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import {
  isShowLoveThisProperty,
  showBrandingButton,
  showGetApprailsalSection,
  similarPropertiesSection,
} from '#/ui/display/estimate-display'
import { getChildcareList } from '#/ui/display/listing-display'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { ScrollAnchors, useScrollAnchor, useScrollToSection } from '#/ui/scrolling/scroll-anchors'
import { useScroll } from '#/ui/scrolling/use-scroll'
import { BuiltInSteps } from '#/ui/sections/BuiltInSteps'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { FailedPage } from '#/ui/states/FailedPage'
import { ScreenLoadingSkeleton } from '#/ui/states/ScreenLoadingSkeleton'
import { AffordabilityCard } from './AffordabilityCard'
import { getTransformedAvmProperties } from './comparable-sales'
import {
  EstimationLocation,
  EstimationNearbySchool,
  EstimationSuburbInfo,
} from './EstimateSections'
import { EstimationRecentSales } from './EstimationRecentSales'
import { EstimatorDetailHeader, HeaderPreviousNext } from './EstimatorDetailHeader'
import {
  getMatomoCalculatorDetails,
  getSuburbTrendFilterOrbel,
  getViewListingOrbelMatomoDimensions,
  orbelCommonTrackEvent,
  orbelSubmitAppraisalNowTrackEvent,
  orbelViewAppraisalNowTrackEvent,
  suburbTrendMarketInsightsOrbel,
} from './estimate-analytics'
import type { EstimationDetailsParams } from './estimate-params'
import type { PropertyImageChoice } from './estimate-picture'
import { GetAppraisal } from './GetAppraisal'
import {
  EstimationNearbyProperties,
  EstimationNeighboursProperties,
  hasNeighbours,
} from './NeighbouringProperties'
import { PropertyForm } from './PropertyForm'
import { RentSaleHistory } from './RentSaleHistory'
import { isOwner } from './relationship'
import { SimilarProperties } from './SimilarProperties'
import { UpdateTrackPrefModal } from './UpdateTrackPrefModal'
import { useEstimate } from './use-estimate'
import { useEstimateTracking } from './use-estimate-tracking'
import { usePriceEstimationDetails } from './use-price-estimation-details'

/** The page of one home and what it may be worth. */
export function PriceEstimationDetails() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.pageEstimationDetails>>()
  useStatusBarEffect(false)
  const home = (params.isForBorrowingPowerCalculator && params.routeProperty) || params
  // Another home in the same screen is another page, which opens at its top.
  return <EstimatePage key={home.seoSlug} {...home} />
}

function EstimatePage({ seoSlug, fullAddress, address }: EstimationDetailsParams) {
  const { estimate, problem, picture, mapPicture, tryAgain } = useEstimate(seoSlug)
  if (estimate) {
    return (
      <ScrollAnchors>
        <Sections record={estimate} picture={picture} mapPicture={mapPicture} />
      </ScrollAnchors>
    )
  }
  if (problem === EToastMsg.listingNotFound)
    return <NotFound address={fullAddress || address || ''} />
  if (problem) return <FailedPage onTryAgain={tryAgain} containerStyle={styles.problem} />
  return (
    <ScreenLoadingSkeleton
      width="full"
      borderRadius={0}
      skeletonHeights={[42, 250, 100, 50, 30, 30, 40]}
    />
  )
}

const NotFound = ({ address }: { address: string }) => (
  <EmptyScreen
    containerStyle={styles.problem}
    iconName={iconConstants.noLocation}
    size={64}
    viewBox="0 0 64 64"
    noStroke
    primaryText={address}
    secondaryText={`No details found for ${address || 'this'} property `}
    buttonText={AppStrings.backToSearch}
    leftIconName={iconConstants.leftArrowWhite}
    buttonIconSize={24}
    buttonIconViewBox="0 0 24 24"
    onPress={NavigationService.goBack}
  />
)

type Props = { record: OrbelDetailRecord; picture: PropertyImageChoice; mapPicture: string }

function Sections({ record, picture, mapPicture }: Props) {
  const [scrollView, scrollToPosition] = useScroll()
  const scrollToSection = useScrollToSection(scrollToPosition)
  const onTrendLayout = useScrollAnchor('suburbTrend')
  const onCalculatorLayout = useScrollAnchor('repayments')
  const { orbelCalculatorAnalyticsService } = useSharedService()
  const details = usePriceEstimationDetails({ estDetails: record, propertyImageData: picture })
  const tracking = useEstimateTracking(record, picture)
  const { propertyRelationship } = tracking.status
  const matomoDetails = getMatomoCalculatorDetails(record, picture)
  const { navigateToBorrowingPowerCalculator } = useBorrowingPowerUtils({ matomoDetails })
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.pageEstimationDetails>>()
  const isCalculatorAskedFor = params.isForBorrowingPowerCalculator
  const openBorrowingPower = useEffectEvent(navigateToBorrowingPowerCalculator)
  useEffect(() => {
    if (isCalculatorAskedFor) openBorrowingPower()
  }, [isCalculatorAskedFor])

  const { borrowingAmount } = record.borrowingPowerCalculatorDetails ?? {}

  const { isAlternatePage, suburbMonthlyYearlyTrend: trend, childcareData } = record
  const isInterestOffered = !isAlternatePage && isShowLoveThisProperty(record)
  const isInterested =
    propertyRelationship.toLowerCase() === EFollowPropertyRelationship.interested.toLowerCase()
  const shared = { estDetails: record, propertyImageData: picture, scrollToPosition }

  const dataPoints = getRelevantDataPoints(
    {
      propertyType: record.sourcePropertyType,
      landPricePerSqm: record.landPricePerSqm,
      growth: trend?.growth,
      rentalYield: trend?.rentalYield,
    },
    () => scrollToSection('suburbTrend'),
  )

  const showCalculator = () => {
    orbelCalculatorAnalyticsService.trackOnRepaymentCTA(matomoDetails, customUrl.repaymentOrbel)
    scrollToSection('repayments', -10)
  }

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView
        ref={scrollView}
        bottomOffset={24}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        nestedScrollEnabled
        contentContainerStyle={styles.content}
      >
        <BuiltInSteps first={3}>
          <HeaderPreviousNext />
          <EstimatorDetailHeader
            estDetails={record}
            memoizedImages={details.memoizedImages}
            navigateToGallery={details.navigateToGallery}
            propertyImageData={picture}
            trackPropertyStatus={tracking.status}
            addTrackPropertyWithData={tracking.start}
            removeTrackPropertyWithData={tracking.stop}
            getViewListingMatomoDimensions={getViewListingOrbelMatomoDimensions}
            trackPropertyMatomo={orbelCommonTrackEvent}
            eventCategory={AppStrings.orbel}
          />
          {/* One key for both places: the form keeps what was typed when it moves up. */}
          {isInterested && isInterestOffered && (
            <PropertyForm key="interest" estimationDetails={record} />
          )}
          {isShowLoveThisProperty(record) && showGetApprailsalSection(record) && (
            <GetAppraisal
              showBrandingTab={showBrandingButton(record) ?? false}
              agencyData={record.sponsor}
              fullAddress={record.fullAddress ?? ''}
              gnafId={record.gnafId ?? ''}
              seoSlug={record.seoSlug ?? ''}
              isOwner={isOwner(propertyRelationship)}
              matomoFn={orbelViewAppraisalNowTrackEvent}
              submitMatomoFn={(firstName, phone, email, isOwner) =>
                orbelSubmitAppraisalNowTrackEvent(
                  { firstName, phone, email, isOwner },
                  record,
                  picture,
                )
              }
              eventCategory={AppStrings.orbel}
            />
          )}
          {record.pyloGraph && !isAlternatePage && (
            <PropertyDescription estimationDetails={record} relevantDataPoints={dataPoints} />
          )}
          {!isAlternatePage && <AffordabilityCard onPress={showCalculator} />}
          <RentSaleHistory history={record.history} scrollToPosition={scrollToPosition} />
          {!isAlternatePage && (
            <EstimationRecentSales
              avmProperties={getTransformedAvmProperties(record.avmProperties)}
              onHandlePropertyPress={details.onHandlePropertyPress}
              heading={AppStrings.recentSalesOfComparableProperties}
              estDetails={record}
            />
          )}
          <EstimationLocation {...shared} googleMapImage={mapPicture} />
          <EstimationNearbySchool {...shared} />
          {!isAlternatePage && (
            <RepaymentCalculator
              // A new result of the user is another start.
              key={borrowingAmount}
              pageSource={HomeLoanInquiryPageSource.ORBEL_PAGE}
              pageType={ECalculatorPageType.ORBEL}
              calculationDetails={details.getCalculationDetails()}
              borrowingAmount={borrowingAmount}
              matomoDetails={matomoDetails}
              onHandleLayout={onCalculatorLayout}
              onNavigateToBorrowingPower={navigateToBorrowingPowerCalculator}
              url={customUrl.repaymentOrbel}
            />
          )}
          {childcareData?.length ? (
            <ChildCare
              childCareList={getChildcareList(childcareData)}
              subTitle={AppStrings.localChildcareServicesAvailable}
              scrollToPosition={scrollToPosition}
              matamoFn={() =>
                orbelEducationSeeMoreEvent(record, AppStrings.childCareEventAction, picture.type)
              }
            />
          ) : null}
          <GovernmentPlanningAndZones
            govPlaningAndZones={record.zoningDetails}
            streetAddress={record.streetAddress ?? ''}
          />
          {trend && (
            <SuburbTrendInfo
              initialSuburbTrendsResponse={trend}
              suburbInfo={{
                suburbName: record.suburbName ?? '',
                postcode: record.postcode ?? '',
                state: record.state ?? '',
              }}
              onHandleMarkerInsightMatomoEvent={() => suburbTrendMarketInsightsOrbel(record)}
              matomoDetails={getSuburbTrendFilterOrbel(record)}
              onHandleLayout={onTrendLayout}
              disclaimerPageType={EDisclaimerPageType.orbelDetail}
              partnerDisclaimerInfo={record.clDisclaimers ?? undefined}
            />
          )}
          <EstimationSuburbInfo estDetails={record} />
          {!isInterested && isInterestOffered && (
            <PropertyForm key="interest" estimationDetails={record} />
          )}
          {hasNeighbours(record) ? (
            <EstimationNeighboursProperties estDetails={record} />
          ) : (
            <EstimationNearbyProperties estDetails={record} />
          )}
          {similarPropertiesSection(record) && (
            <SimilarProperties estDetails={record} propertyImageData={picture} />
          )}
        </BuiltInSteps>
      </KeyboardAwareScrollView>
      <Button
        isFloatingButton
        activeOpacity={0.8}
        buttonTitle={
          propertyRelationship ? AppStrings.viewPropertyDashboard : AppStrings.trackPropertyValue
        }
        onPress={propertyRelationship ? tracking.showMyProperties : tracking.openForm}
      />
      <UpdateTrackPrefModal
        visible={tracking.isLimitReached}
        closeModal={tracking.hideLimit}
        onPressUpdate={() => {
          tracking.hideLimit()
          tracking.showMyProperties()
        }}
      />
    </View>
  )
}

const floatingButtonSpace = 80

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  content: { paddingBottom: floatingButtonSpace },
  problem: { flex: 1, backgroundColor: AppColors.white },
})
