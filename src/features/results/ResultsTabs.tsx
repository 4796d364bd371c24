import { useRoute } from '@react-navigation/native'
import { memo, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useAppliedFilters, useIsMapSrLoading } from '#/core/state'
import { convertSaleMethod } from '#/features/search/listing-filter'
import { setRouteValue } from '#/features/search/listing-search-slice'
import { guarded } from '#/shell/guarded'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { TopTab } from '#/ui/controls/TopTab'
import { getInspectionAuctionListingDate } from '#/ui/display/property-times'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { AuctionList } from './days/AuctionsTab'
import { setAuctionDate } from './days/auction-slice'
import { InspectionsList } from './days/InspectionsTab'
import { setInspectionDate } from './days/inspection-slice'
import { List } from './list/ResultsList'
import type { ListingSearchParams } from './results-params'
import { getStartPosition, getTabs } from './results-tabs'

const scenes = {
  [EListingSrTabs.listTab]: { key: 'listings', title: AppStrings.tabList, Scene: List },
  [EListingSrTabs.inspectionTab]: {
    key: 'inspections',
    title: AppStrings.inspection,
    Scene: InspectionsList,
  },
  [EListingSrTabs.auctionTab]: { key: 'auctions', title: AppStrings.auction, Scene: AuctionList },
}

/** The results as a list, with the days of their inspections and auctions beside it. */
export const ListingSrList = memo(function ListingSrList() {
  const dispatch = useAppDispatch()
  const isLoading = useIsMapSrLoading()
  const route = useAppSelector((state) => state.listingSearch.route)
  const params = useRoute().params as ListingSearchParams | undefined
  const tabs = getTabs(useSaleMethods(params))
  const [position, setPosition] = useState(() => getStartPosition(route, params?.selectedTab))
  const [lastRoute, setLastRoute] = useState(route)
  const isOffered = position < tabs.length
  const shown = isOffered ? position : 0

  // Others bring the list back to the front through the store; they never open a day tab.
  if (route !== lastRoute) {
    setLastRoute(route)
    if (route === EListingSrTabs.listTab) setPosition(0)
  }

  useEffect(() => {
    if (!isOffered) dispatch(setRouteValue(EListingSrTabs.listTab))
  }, [dispatch, isOffered])

  const open = (index: number) =>
    guarded('/List/handleTabPress', () => {
      const tab = tabs[index]
      if (isLoading || !tab) return
      setPosition(index)
      if (tab === route) return
      // The day is there before the tab asks for its homes.
      const day = getInspectionAuctionListingDate()
      if (tab === EListingSrTabs.inspectionTab) dispatch(setInspectionDate(day))
      if (tab === EListingSrTabs.auctionTab) dispatch(setAuctionDate(day))
      dispatch(setRouteValue(tab))
    })

  return (
    <TopTab
      key={tabs.length}
      navigationState={{ index: shown, routes: tabs.map((tab) => scenes[tab]) }}
      renderScene={({ route: { Scene } }) => <Scene />}
      onIndexChange={open}
      currentTab={shown}
      swipeEnabled={tabs.length > 1 && !isLoading}
      lazy
      style={styles.tabs}
    />
  )
})

/** Until the first answer, the applied filters are still those of an earlier search. */
function useSaleMethods(params: ListingSearchParams | undefined): readonly string[] {
  const { saleMethod } = useAppliedFilters()
  const [earlier] = useState(saleMethod)
  const asked = params?.filter?.saleMethod
  return saleMethod === earlier && asked ? convertSaleMethod(asked) : saleMethod
}

const styles = StyleSheet.create({ tabs: { backgroundColor: AppColors.whiteShade1 } })
