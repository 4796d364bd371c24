import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { useSetAppliedFilters } from '#/core/state'
import { EListingsTabs, setFilterData } from '#/features/search/listing-filter'
import {
  clearSrListings,
  saveSelectedProperty,
  setRouteValue,
} from '#/features/search/listing-search-slice'
import type { ChosenLocation } from '#/features/search/search-input'
import { NavigationService } from '#/shell/navigation'
import { useAppDispatch } from '#/shell/store'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { propertyDetailCardWidth } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Tabs } from '#/ui/controls/Tabs'
import { CardRow } from '#/ui/scrolling/CardRow'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { TextView } from '#/ui/text/TextView'
import { Housesaleitem } from './Housesaleitem'
import type { PlaceListings, RecentListingRecord } from './place-records'
import { sectionStyles } from './section-styles'

type Props = {
  /** The place as a search takes it. */
  locationData: ChosenLocation
  listings: Maybe<PlaceListings>
  /** Told each time the homes for rent are asked for. */
  onShowRent: () => void
}

const tabs = ['Sale', 'Rent']

/** As many homes as make people want to see the others. */
const enoughForSearch = 4

/** The homes that came on the market last, for sale and for rent. */
export function SaleRentList({ locationData, listings, onShowRent }: Props) {
  const [selectedTab, setSelectedTab] = useState(0)
  const searchHomes = useHomeSearch()
  const isRent = selectedTab === 1
  const homes = (isRent ? listings?.lease : listings?.sale) ?? []
  const { lgaName, suburbName } = locationData

  const choose = (index: number) => {
    if (index === 1) onShowRent()
    setSelectedTab(index)
  }

  return (
    <>
      <TextView
        title={`${AppStrings.houseRentSale}${placeName(suburbName ?? lgaName)}`}
        style={sectionStyles.heading}
        role="heading"
      />
      <Tabs
        data={tabs}
        onClick={choose}
        selectedTab={selectedTab}
        scrollContainer={styles.tabs}
        primaryTextStyle={styles.tabText}
      />
      {homes.length === 0 ? (
        <TextView title="No property found!" style={styles.nothing} />
      ) : (
        // The homes of the other tab begin at their first card again.
        <HouseSale key={selectedTab} data={homes} />
      )}
      {homes.length >= enoughForSearch && (
        <Button
          buttonTitle={AppStrings.seeMore}
          buttonTitleStyle={styles.moreText}
          containerStyle={styles.more}
          rightIconName={iconConstants.rightArrow}
          rightIconColor={AppColors.blackShade1}
          onPress={() => searchHomes(locationData, selectedTab)}
        />
      )}
    </>
  )
}

const HouseSale = ({ data }: { data: readonly RecentListingRecord[] }) => (
  <CardRow
    data={data}
    getKey={({ listingUrl }, index) => listingUrl ?? String(index)}
    cardWidth={propertyDetailCardWidth}
    gap={16}
    renderCard={(home) => <Housesaleitem home={home} />}
  />
)

/** Gives the function that searches all homes of a place. */
function useHomeSearch() {
  const dispatch = useAppDispatch()
  const setAppliedFilters = useSetAppliedFilters()

  return (place: ChosenLocation, selectedTab: number) => {
    const saleMethod = selectedTab === 1 ? EListingsTabs.rent : EListingsTabs.buy
    const location = { ...place, selectedTabs: [selectedTab] }
    dispatch(saveSelectedProperty([location]))
    setAppliedFilters(setFilterData({ saleMethod }))
    NavigationService.navigateToListingSearch({
      locations: [location],
      filter: { saleMethod, propertyTypes: [] },
    })
    dispatch(setRouteValue(EListingSrTabs.listTab))
    dispatch(clearSrListings(true))
  }
}

const styles = StyleSheet.create({
  tabs: { marginBottom: 8 },
  tabText: { fontFamily: FONT_FAMILY.SANS_MEDIUM },
  nothing: {
    marginVertical: 24,
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 14,
    textAlign: 'center',
  },
  more: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 10,
    marginTop: 12,
    marginHorizontal: 16,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  moreText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.blackShade1 },
})
