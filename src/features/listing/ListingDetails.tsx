import { type RouteProp, useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { useSharedService } from '#/core'
import { EAffordabilityTag } from '#/core/enums'
import type { ListingDetailRecord, PartnerDisclaimerRecord } from '#/core/records'
import { AgentInfo, type AgentInfoHandle } from '#/features/forms/listing/AgentInfo'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { guarded } from '#/shell/guarded'
import type { ListingDetailsParams, RouteNames, Routes } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { heightScale } from '#/theme/scaling'
import { getPropertyStatusText } from '#/ui/display/listing-display'
import { getSaleMethod } from '#/ui/display/listing-kinds'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import {
  ScrollAnchors,
  useHasReached,
  useScrollAnchor,
  useScrollToSection,
} from '#/ui/scrolling/scroll-anchors'
import { useScroll } from '#/ui/scrolling/use-scroll'
import { BuiltInSteps } from '#/ui/sections/BuiltInSteps'
import { FailedPage } from '#/ui/states/FailedPage'
import { NoPageAvailable } from '#/ui/states/NoPageAvailable'
import { ScreenLoadingSkeleton } from '#/ui/states/ScreenLoadingSkeleton'
import { EListingStatus, ESaleMethod } from '#/urls'
import { AffordabilityTagCard } from './finance/AffordabilityTagCard'
import { ListingRepayments } from './finance/ListingRepayments'
import { CanYouAfford, CostOfOwnership, PurchasingPower } from './finance/PurchasingPower'
import { viewContactAgentMatomo } from './listing-analytics'
import { getMatomoDetails } from './listing-analytics-records'
import { YoutubeVideoCard } from './media/YoutubeVideoCard'
import { AuctionTimes } from './page/AuctionTimes'
import { ExternalLinks } from './page/ExternalLinks'
import { InspectionTimes } from './page/InspectionTimes'
import { ListingDescription } from './page/ListingDescription'
import { ListingHeader } from './page/ListingHeader'
import { ListingDetailLocation, StaticMap } from './page/ListingLocation'
import { ListingOptions } from './page/ListingOptions'
import { ListingSavedInfo } from './page/ListingSavedInfo'
import {
  ListingChildCare,
  ListingNearbySchool,
  ListingPlanning,
  ListingSuburbInfo,
  ListingSuburbTrend,
} from './page/ListingSurroundings'
import { PriceGuide } from './page/PriceGuide'
import { PropertiesList } from './page/PropertiesList'
import { PropertyFeatures } from './page/PropertyFeatures'
import { PropertyStatusTile } from './page/PropertyStatusTile'
import { StickyAgent } from './page/StickyAgent'
import { BeforeYouBuy } from './partners/BeforeYouBuy'
import { HomeEnergyCTA, HomeEnergyScore } from './partners/HomeEnergyScore'
import { MakeAnOfferCard } from './partners/MakeAnOfferCard'
import { useListing } from './use-listing'
import { useListingDetails } from './use-listing-details'

/** The page of one advertised home. */
export function ListingDetails() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.listingDetails>>()
  useStatusBarEffect(false)
  // Another listing in the same screen is another page, which opens at its top.
  return <ListingPage key={params.listingId} {...params} />
}

const goneStatuses: readonly unknown[] = [EListingStatus.withdrawn, EListingStatus.leased]

function ListingPage({ listingId, pageUrl }: ListingDetailsParams) {
  const { listing, disclaimers, isLoading, hasFailed, tryAgain } = useListing(listingId, pageUrl)
  if (goneStatuses.includes(listing?.withdrawnOrLeasedDetails?.status)) return <NoPageAvailable />
  if (isLoading) {
    return (
      <ScreenLoadingSkeleton
        width="full"
        spaces={3}
        skeletonHeights={[275, 16, 8, 8, 12, 130, 150]}
      />
    )
  }
  if (listing) {
    return (
      <ScrollAnchors>
        <Sections listing={listing} disclaimers={disclaimers} />
      </ScrollAnchors>
    )
  }
  return hasFailed ? <FailedPage onTryAgain={tryAgain} containerStyle={styles.page} /> : null
}

type SectionsProps = {
  listing: ListingDetailRecord
  disclaimers: PartnerDisclaimerRecord | undefined
}

function Sections({ listing, disclaimers }: SectionsProps) {
  const [scrollView, scrollToPosition] = useScroll()
  const scrollToSection = useScrollToSection(scrollToPosition)
  const { hasReached: isAtForm, scrolling } = useHasReached('calculateLayoutForAgent')
  const details = useListingDetails({ propertyDetail: listing })
  const { listingCalculatorAnalyticsService } = useSharedService()
  const saleMethod = getSaleMethod(listing)
  const isForSale = saleMethod === ESaleMethod.sale
  const enquiry = useRef<AgentInfoHandle>(null)
  const [enquiryEvent, setEnquiryEvent] = useState('')
  const onRepaymentsLayout = useScrollAnchor('repayments')
  const onSuburbTrendLayout = useScrollAnchor('suburbTrend')

  const scrollToAgent = (distance = 0) => scrollToSection('calculateLayoutForAgent', distance)
  const scrollToRepayments = () => scrollToSection('repayments', -10)

  /** The form is built last, maybe after somebody has asked for an inspection. */
  const isInspectionDue = useRef(false)
  const registerEnquiry = (form: AgentInfoHandle | null) => {
    enquiry.current = form
    if (form && isInspectionDue.current) form.checkInspection()
    if (form) isInspectionDue.current = false
  }
  const askForInspection = () => {
    if (enquiry.current) enquiry.current.checkInspection()
    else isInspectionDue.current = true
    scrollToAgent()
  }

  const openRepayments = () => {
    listingCalculatorAnalyticsService.trackOnRepaymentCTA(
      getMatomoDetails(listing, saleMethod),
      customUrl.repaymentListings,
    )
    scrollToRepayments()
  }

  const makeOffer = () => {
    setEnquiryEvent('OfferReady')
    scrollToAgent(-10)
  }

  const contactAgentForAddress = () =>
    requestAnimationFrame(() =>
      guarded('/StaticMap/onPressScrollToAgentEnquirySection', () => {
        scrollToAgent()
        viewContactAgentMatomo(listing)
      }),
    )

  const shared = { propertyDetail: listing, scrollToPosition }

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView
        ref={scrollView}
        bottomOffset={24}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        overScrollMode="always"
        nestedScrollEnabled
        {...scrolling}
        contentContainerStyle={styles.content}
      >
        <BuiltInSteps first={3}>
          <ListingHeader {...shared} />
          <ListingSavedInfo propertyDetail={listing} getSavedByText={details.getSavedByText} />
          {listing.affordabilityTag ? (
            <AffordabilityTagCard
              propertyDetail={listing}
              onPressAffordabilityTagsCTC={() => {
                if (listing.affordabilityTag === EAffordabilityTag.offerReady) makeOffer()
              }}
              onPressAffordabilityTags={scrollToRepayments}
            />
          ) : (
            <>
              {isForSale && <CanYouAfford listing={listing} onPressRepayments={openRepayments} />}
              {saleMethod === ESaleMethod.sold && (
                <CostOfOwnership onPressRepayments={openRepayments} />
              )}
            </>
          )}
          <HomeEnergyCTA {...shared} />
          {listing.onMarketDetails && (
            <PropertyStatusTile
              saleMethodText={getPropertyStatusText(listing)}
              onPress={details.onPressSaleRent}
            />
          )}
          <ListingDescription
            {...shared}
            scrollToSuburbTrend={() => scrollToSection('suburbTrend')}
          />
          <PropertyFeatures {...shared} />
          <ExternalLinks
            propertyDetail={listing}
            handleExternalUrlTab={details.handleExternalUrlTab}
          />
          <YoutubeVideoCard videoURL={listing.videoURL} handleVideo={details.handleYouTubeVideo} />
          {listing.isStreetHidden ? (
            <StaticMap onPressContactAgent={contactAgentForAddress} />
          ) : (
            <ListingDetailLocation propertyDetail={listing} address={details.address} />
          )}
          {listing.status !== EListingStatus.sold && (
            <InspectionTimes propertyDetail={listing} scrollToAgent={askForInspection} />
          )}
          {listing.status !== EListingStatus.sold && <AuctionTimes propertyDetail={listing} />}
          <ListingNearbySchool {...shared} />
          <ListingChildCare {...shared} />
          <PriceGuide propertyDetail={listing} />
          <ListingOptions propertyDetail={listing} />
          {saleMethod !== ESaleMethod.lease && (
            <ListingRepayments listing={listing} onHandleLayout={onRepaymentsLayout} />
          )}
          {isForSale && <PurchasingPower listing={listing} />}
          <BeforeYouBuy propertyDetail={listing} />
          <ListingPlanning propertyDetail={listing} />
          <HomeEnergyScore propertyDetail={listing} />
          <ListingSuburbTrend
            propertyDetail={listing}
            disclaimers={disclaimers}
            onHandleLayout={onSuburbTrendLayout}
          />
          <ListingSuburbInfo propertyDetail={listing} disclaimers={disclaimers} />
          <MakeAnOfferCard propertyDetail={listing} />
          <AgentInfo
            propertyDetail={listing}
            onRegisterRef={registerEnquiry}
            customEventName={enquiryEvent}
          />
          <PropertiesList propertyDetail={listing} />
        </BuiltInSteps>
      </KeyboardAwareScrollView>
      {isAtForm ? null : <StickyAgent scrollToPosition={scrollToPosition} />}
    </View>
  )
}

const enquireBarHeight = 80

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  content: { paddingBottom: heightScale(enquireBarHeight) },
})
