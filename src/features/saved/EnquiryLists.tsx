import { type ReactElement, useEffect, useEffectEvent } from 'react'
import { FlatList, RefreshControl, StyleSheet } from 'react-native'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { getFullAddresswithoutState } from '#/ui/display/common-helpers'
import { isOnMarketPropertyListing, renderPriceText } from '#/ui/display/estimate-display'
import { getHeroImage } from '#/ui/display/listing-display'
import { isProject } from '#/ui/display/listing-kinds'
import { getHeroImageProfile } from '#/ui/pictures/listing-pictures'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { TextView } from '#/ui/text/TextView'
import { UrlService } from '#/urls'
import { cardListProps, FailedList } from './card-list'
import { EnquiryOfferPropertyCard } from './EnquiryOfferPropertyCard'
import {
  EnquiresAndOffersStatus,
  fetchEnquiriesAndOffers,
  fetchLovedPictures,
} from './enquire-and-offers-slice'
import { getAppraisalPicture } from './enquiry-pictures'
import { getAppraisalPriceText, getEnquiryPriceText } from './enquiry-prices'
import type { EnquiredListing, EnquiredProperty } from './enquiry-records'
import { onNavigate } from './open-saved-property'
import { getPropertyAddress } from './property-address'
import { enquiriesAndOffersPageView } from './saved-properties-analytics'
import { skeletonSizes, VerticalCardStackSkeleton } from './VerticalCardStackSkeleton'

export const ListingEnquiries = () => (
  <EnquiryList
    items={useAppSelector(({ enquireAndOffers }) => enquireAndOffers.EnquireAndOffer.enquiry)}
    pageName="Listing Enquiries"
    renderItem={(item) => (
      <EnquiryOfferPropertyCard
        picture={
          isProject(item)
            ? getHeroImageProfile(item.heroImageUrl, item.imageUrlSlug, '/750-min/')
            : getHeroImage(item)?.uri
        }
        priceText={getEnquiryPriceText(item)}
        address={item.suburbName ? getFullAddresswithoutState(item) : item.Address}
        bedCount={item.bedrooms}
        bathCount={item.bathrooms}
        carCount={item.carparks}
        enquiredAt={item.enquiredAt}
        onPress={() => openListing(item)}
      />
    )}
  />
)

export function LoveProperties() {
  const dispatch = useAppDispatch()
  useEffect(() => {
    dispatch(fetchLovedPictures())
  }, [dispatch])

  return (
    <EnquiryList
      items={useAppSelector(
        ({ enquireAndOffers }) => enquireAndOffers.EnquireAndOffer.iLoveThisProperties,
      )}
      pageName="Love these Properties"
      renderItem={(item) => (
        <EnquiryOfferPropertyCard
          picture={item.headImageSource}
          priceText={renderPriceText(isOnMarketPropertyListing(item), item)}
          address={getPropertyAddress(item)}
          bedCount={item.bedrooms}
          bathCount={item.bathrooms}
          carCount={item.carSpaces}
          enquiredAt={item.enquiredAt}
          onPress={() => openEstimate(item.seoSlug)}
        />
      )}
    />
  )
}

export const Offers = () => (
  <EnquiryList
    items={useAppSelector(({ enquireAndOffers }) => enquireAndOffers.EnquireAndOffer.makeAnOffer)}
    pageName="Offers"
    emptyText={AppStrings.noOfferswereMade}
    renderItem={(item) => (
      <EnquiryOfferPropertyCard
        picture={item.imageUrl}
        priceText={item.priceText}
        address={item.addressWithoutState}
        bedCount={item.bedrooms}
        bathCount={item.bathrooms}
        carCount={item.carparks}
        enquiredAt={item.enquiredAt}
        onPress={() => openListing(item)}
      />
    )}
  />
)

export const AppraisalRequests = () => (
  <EnquiryList
    items={useAppSelector(
      ({ enquireAndOffers }) => enquireAndOffers.EnquireAndOffer.appraisalProperties,
    )}
    pageName="Appraisal request"
    renderItem={(item) => (
      <EnquiryOfferPropertyCard
        picture={getAppraisalPicture(item)}
        priceText={getAppraisalPriceText(item)}
        address={getPropertyAddress(item)}
        bedCount={item.bedrooms}
        bathCount={item.bathrooms}
        carCount={item.carSpaces}
        enquiredAt={item.enquiredAt}
        onPress={() => openAppraised(item)}
      />
    )}
  />
)

const openListing = (item: EnquiredListing) =>
  isProject(item)
    ? onNavigate(item.listingDetailLink)
    : NavigationService.push(RouteNames.listingDetails, { listingId: item.id })

const openEstimate = (seoSlug: string | undefined) =>
  NavigationService.push(RouteNames.pageEstimationDetails, { seoSlug })

const openAppraised = ({ listingDetailLink, orbelDetailLink, seoSlug }: EnquiredProperty) =>
  requestAnimationFrame(() =>
    guarded('/EnquiresAndOffers/onPressAppraisal', () => {
      const link = listingDetailLink || orbelDetailLink || ''
      const estimate = UrlService.PriceEstimator.getDataFromUrl(link)
      // A home listed since then has the link of its listing.
      const slug = estimate?.seoSlug ?? seoSlug
      if (slug) openEstimate(slug)
    }),
  )

type ListProps<Item> = {
  items: Item[]
  /** What the tracker calls the tab. */
  pageName: string
  emptyText?: string
  renderItem: (item: Item) => ReactElement
}

function EnquiryList<Item>({
  items,
  pageName,
  emptyText = AppStrings.noEnquiresFound,
  renderItem,
}: ListProps<Item>) {
  const dispatch = useAppDispatch()
  const { loading, refreshing, hasFailed } = useAppSelector(
    ({ enquireAndOffers }) => enquireAndOffers,
  )

  const reportView = useEffectEvent(() => enquiriesAndOffersPageView({ userAction: pageName }))
  useEffect(() => {
    reportView()
  }, [])

  // A list that is there stays while it is read again, and with it the place the user was at.
  if (loading && !items.length) {
    return <VerticalCardStackSkeleton cardCount={3} itemsHeight={skeletonSizes} />
  }
  if (hasFailed && !items.length)
    return <FailedList onTryAgain={() => dispatch(fetchEnquiriesAndOffers())} />
  return (
    <FlatList
      data={items}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => renderItem(item)}
      ListHeaderComponent={items.length ? Last12MonthEnquiriesText : null}
      ListEmptyComponent={
        <EmptyScreen
          iconName={iconConstants.home03}
          size={30}
          viewBox="0 0 24 24"
          primaryText={emptyText}
          containerStyle={styles.nothing}
        />
      }
      refreshControl={
        <RefreshControl
          refreshing={refreshing}
          onRefresh={() => dispatch(fetchEnquiriesAndOffers(EnquiresAndOffersStatus.pullRefresh))}
          tintColor={AppColors.primary}
          colors={[AppColors.primary]}
        />
      }
      bounces={items.length > 0}
      overScrollMode="always"
      {...cardListProps}
    />
  )
}

const Last12MonthEnquiriesText = () => (
  <TextView title={AppStrings.enquiriesSentInThePast12Months} style={styles.header} />
)

const styles = StyleSheet.create({
  header: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: AppColors.subTitleGray },
  nothing: { flexGrow: 1 },
})
