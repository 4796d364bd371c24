/*
 * Shows a suburb's homes for sale as a sideways row of cards, with a button that searches for
 * more. The address of a home decides whether it is handled as a project or as a listing, and both
 * its picture and the screen it opens follow from that. The button stores the suburb and filter of
 * the search before it moves to the search screen.
 */
import { StyleSheet, View } from 'react-native'
import { useSetAppliedFilters } from '#/core/state'
import { EListingsTabs, setFilterData } from '#/features/search/listing-filter'
import {
  clearSrListings,
  saveSelectedProperty,
  setRouteValue,
} from '#/features/search/listing-search-slice'
import { apiConstants } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Touchable } from '#/ui/controls/Touchable'
import { getListingFullAddress, getSuburbLine } from '#/ui/display/common-helpers'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { ImageView } from '#/ui/pictures/ImageView'
import { getHeroImageProfile } from '#/ui/pictures/listing-pictures'
import { CardRow } from '#/ui/scrolling/CardRow'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { TextView } from '#/ui/text/TextView'
import { UrlService } from '#/urls'
import { getChosenSuburbs } from './auction-params'
import type {
  AuctionLocationRecord,
  HomeForSaleRecord,
  SuburbAuctionRecord,
} from './auction-records'

/** What can be bought in the suburb now. */
export function HomesForSale({ results }: { results: SuburbAuctionRecord }) {
  // Called before the early return, since React needs the same hooks in the same order on every
  // render.
  const searchHomes = useHomeSearch()
  const { listings, locationRecords: suburb } = results
  // No homes means no heading, row or button. With homes but no location record the row is shown
  // without the button, which would have no suburb to search.
  if (!listings?.length) return null
  return (
    <>
      <TextView
        title={`${AppStrings.viewpropertiesforsale} ${placeName(suburb?.suburbName)}`}
        style={styles.heading}
        role="heading"
      />
      <View style={styles.row}>
        <CardRow
          data={listings}
          getKey={({ listingDetailUrl }, index) => listingDetailUrl ?? String(index)}
          cardWidth={cardWidth}
          gap={12}
          rest="start"
          renderCard={(home) => <HomeCard home={home} />}
        />
      </View>
      {suburb && (
        <Button
          buttonTitle={AppStrings.seeMore}
          buttonTitleStyle={styles.moreText}
          containerStyle={styles.more}
          rightIconName={iconConstants.rightArrow}
          rightIconColor={AppColors.blackColor}
          onPress={() => searchHomes(suburb)}
        />
      )}
    </>
  )
}

function HomeCard({ home }: { home: HomeForSaleRecord }) {
  // The title decides the layout. With one, the card reads title, suburb line, price. Without one,
  // the price moves up into the heading, the full address follows, and the numbers of bedrooms,
  // bathrooms and car spaces take the last place.
  const { title, priceText, bedrooms, bathrooms, carparks } = home
  return (
    <Touchable style={styles.card} activeOpacity={0.8} onPress={() => openHome(home)}>
      <ImageView imageSource={{ uri: getPicture(home) }} size="custom" style={styles.picture} />
      <View style={styles.texts}>
        <TextView title={title || priceText} style={styles.title} numberOfLines={2} />
        <TextView
          title={title ? getSuburbLine(home) : getListingFullAddress(home)}
          style={styles.address}
          numberOfLines={1}
        />
        {title ? (
          <TextView title={priceText} style={styles.price} numberOfLines={2} />
        ) : (
          <AccommodationCard
            data={{ bedCount: bedrooms, bathCount: bathrooms, carCount: carparks }}
            bedIcon={iconConstants.bedLarge}
            bathIcon={iconConstants.bathLarge}
            carIcon={iconConstants.carLarge}
          />
        )}
      </View>
    </Touchable>
  )
}

/**
 * Gives the project's data if the address is read as a project's, and otherwise something that
 * counts as false. Both the picture and the press rely on this, so they agree on what a home is.
 */
const getProject = ({ listingDetailUrl }: HomeForSaleRecord) =>
  UrlService.ProjectDetail.getDataFromProjectDetailUrl(listingDetailUrl ?? '')

function getPicture(home: HomeForSaleRecord): string {
  const { heroImageUrl, imageUrlSlug } = home
  const { imageResolution6, listingURLWithoutSlash } = AppStrings
  // Projects come first, before the check for a missing picture, so their helper is called even
  // without a hero image and can work with the slug.
  if (getProject(home)) return getHeroImageProfile(heroImageUrl, imageUrlSlug, imageResolution6)
  // Stops a listing without a picture from getting an address that ends in "undefined" or "null".
  if (!heroImageUrl) return ''
  return `${apiConstants.imageBasePath}${listingURLWithoutSlash}${imageResolution6}${heroImageUrl}`
}

/**
 * Tries the address as a project and then as a listing. If it is neither, or missing, the press
 * does nothing.
 */
function openHome(home: HomeForSaleRecord) {
  const projectData = getProject(home)
  if (projectData) {
    NavigationService.push(RouteNames.projectProfileDetails, { isChild: false, projectData })
    return
  }
  const listing = UrlService.ListingDetail.getDataFromListingDetailUrl(home.listingDetailUrl ?? '')
  if (listing) {
    NavigationService.push(RouteNames.listingDetails, { listingId: listing.listingId })
  }
}

/** Gives the function that searches all homes for sale in a suburb. */
function useHomeSearch() {
  // The hooks run while rendering; the function given back uses their results and can therefore be
  // called from a press.
  const dispatch = useAppDispatch()
  const setAppliedFilters = useSetAppliedFilters()

  return ({ suburbName, state, postcode, lgaName, locationId }: AuctionLocationRecord) => {
    // Fields that may be null are filled in: text becomes empty, and a null `locationId` becomes
    // undefined. The same result is stored as the selection and sent with the navigation, so the
    // two cannot differ.
    const locations = getChosenSuburbs({
      suburbName: suburbName ?? '',
      state: state ?? '',
      postcode: postcode ?? '',
      lgaName: lgaName ?? '',
      locationId: locationId ?? undefined,
    })
    // Used for the stored filter and the one passed along, which have to name the same method.
    const saleMethod = EListingsTabs.buy
    dispatch(saveSelectedProperty(locations))
    // Builds the filter from the sale method alone, so nothing from the filter applied before is
    // carried over by this call.
    setAppliedFilters(setFilterData({ saleMethod }))
    NavigationService.navigateToListingSearch({
      locations,
      filter: { saleMethod, propertyTypes: [] },
    })
    dispatch(setRouteValue(EListingSrTabs.listTab))
    dispatch(clearSrListings(true))
  }
}

/**
 * The row and the card style both use this width and must agree for the row to line up. Of the
 * 300, padding takes 16, borders 2, the picture 90 and the gap 12, which leaves 180 for the texts.
 */
const cardWidth = 300

/**
 * The row's margin of -16 undoes the padding of 16 that `AuctionPage` puts around its content; a
 * change to one needs the same change to the other.
 */
const styles = StyleSheet.create({
  heading: {
    marginTop: 24,
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 16,
    lineHeight: 24,
  },
  /** The cards run on to the edges of the screen. */
  row: { marginHorizontal: -16 },
  card: {
    width: cardWidth,
    flexDirection: 'row',
    gap: 12,
    padding: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  picture: { width: 90, height: 90, borderRadius: 8 },
  texts: { flex: 1, justifyContent: 'center', gap: 4 },
  title: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 16, lineHeight: 24 },
  address: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  price: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 14, lineHeight: 20 },
  more: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 10,
    marginTop: 8,
    marginBottom: 16,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  moreText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.quaternary },
})
