/*
 * Feeds the repayment calculator with one listing's figures and analytics details. The calculation
 * details come from useListingDetails, and the way to the borrowing-power calculator from
 * useBorrowingPowerUtils. That calculator opens from the repayment calculator's own callback, or
 * by itself when the route's params ask for it.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { ECalculatorPageType } from '#/core'
import { getListingTypeFromPageType } from '#/core/analytics/listing-words'
import type { ListingDetailRecord } from '#/core/records'
import { RepaymentCalculator } from '#/features/calculators/RepaymentCalculator'
import { HomeLoanInquiryPageSource } from '#/features/forms/brokers/home-loan-brokers'
import { useBorrowingPowerUtils } from '#/features/web/use-borrowing-power-utils'
import type { RouteNames, Routes } from '#/shell/routes'
import { getSaleMethod } from '#/ui/display/listing-kinds'
import { getMatomoDetails } from '../listing-analytics-records'
import { useListingDetails } from '../use-listing-details'

type Props = {
  listing: ListingDetailRecord
  onHandleLayout: (event: LayoutChangeEvent) => void
}

/** What the home would cost each month. */
export function ListingRepayments({ listing, onHandleLayout }: Props) {
  const { getCalculationDetails } = useListingDetails({ propertyDetail: listing })
  // Feeds both the analytics details and listingTypes, so the two describe the same kind of
  // listing.
  const saleMethod = getSaleMethod(listing)
  const matomoDetails = getMatomoDetails(listing, saleMethod)
  const { navigateToBorrowingPowerCalculator } = useBorrowingPowerUtils({ matomoDetails })
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.listingDetails>>()
  const isAskedFor = params?.isForBorrowingPowerCalculator
  // Keeps the navigation function out of the effect's dependencies while still calling its latest
  // version.
  const openBorrowingPower = useEffectEvent(navigateToBorrowingPowerCalculator)
  // Runs on mount and when the flag changes, so an ordinary re-render does not open the calculator
  // again.
  useEffect(() => {
    if (isAskedFor) openBorrowingPower()
  }, [isAskedFor])

  // Used as key and as prop: going from 800,000 to 920,000 remounts the calculator, which drops
  // its inner state and starts from the new details. Undefined without a saved result.
  const borrowingAmount = listing.borrowingPowerCalculatorDetails?.borrowingAmount

  return (
    <RepaymentCalculator
      // A new result is a new start.
      key={borrowingAmount}
      pageSource={HomeLoanInquiryPageSource.LISTING_PAGE}
      pageType={ECalculatorPageType.LISTING}
      calculationDetails={getCalculationDetails()}
      borrowingAmount={borrowingAmount}
      listingTypes={getListingTypeFromPageType([saleMethod])}
      matomoDetails={matomoDetails}
      url={customUrl.repaymentListings}
      onHandleLayout={onHandleLayout}
      onNavigateToBorrowingPower={navigateToBorrowingPowerCalculator}
    />
  )
}
