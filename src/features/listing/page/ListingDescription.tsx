import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { locationProfileNavigation } from '#/features/property-sections/profile-navigation'
import { RelevantDataPoints } from '#/features/property-sections/RelevantDataPoints'
import { detailPageAdditionalListTrackEvent } from '#/features/search/listing-events'
import { setRouteValue } from '#/features/search/listing-search-slice'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { KorReadMoreButton } from '#/ui/controls/KorReadMoreButton'
import { Touchable } from '#/ui/controls/Touchable'
import { getStreetAddress } from '#/ui/display/common-helpers'
import { getSaleMethodType } from '#/ui/display/listing-display'
import { useOwnTop } from '#/ui/scrolling/use-own-top'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { SectionHeader } from '#/ui/sections/SectionHeader'
import { TextView } from '#/ui/text/TextView'
import { ESaleMethod } from '#/urls'
import { EDescriptionTab } from '../listing-detail'
import { getInsightsData, getListingDataPoints, type Insight, monthYear } from './listing-insights'

type Props = {
  propertyDetail: ListingDetailRecord
  scrollToPosition: ScrollToPosition
  scrollToSuburbTrend: () => void
}

const descriptionLines = 10

/** What the agent writes about the home, and what its figures tell. */
export function ListingDescription({
  propertyDetail: listing,
  scrollToPosition,
  scrollToSuburbTrend,
}: Props) {
  const { onLayout, scrollToTop } = useOwnTop(scrollToPosition)
  const description = listing.description?.trim()
  const insights = getInsightsData(listing)
  const tabs = [
    ...(description ? [EDescriptionTab.propertyDescription] : []),
    ...(insights.length ? [EDescriptionTab.insights] : []),
  ]
  const [chosenTab, setChosenTab] = useState<EDescriptionTab>(EDescriptionTab.propertyDescription)
  const tab = tabs.includes(chosenTab) ? chosenTab : tabs[0]
  const isInsightsChosen = tabs.length > 1 && tab === EDescriptionTab.insights

  useEffect(() => {
    if (isInsightsChosen) detailPageAdditionalListTrackEvent(listing, AppStrings.clickInsightsTab)
  }, [isInsightsChosen, listing])

  return (
    <View style={styles.block} onLayout={onLayout}>
      <SectionHeader titleText={listing.heading ?? ''} />
      <TextView
        title={`${getStreetAddress(listing) ?? ''}${getSaleMethodType(listing) ?? ''}`}
        style={styles.street}
      />
      <RelevantDataPoints points={getListingDataPoints(listing, scrollToSuburbTrend)} />
      {tabs.length > 1 ? (
        <TabBar tabs={tabs} selected={tab} onPress={setChosenTab} />
      ) : (
        tab && <TextView title={tab} style={styles.heading} role="heading" />
      )}
      {tab === EDescriptionTab.propertyDescription && (
        <KorReadMoreButton
          text={description}
          lines={descriptionLines}
          isDiscription
          style={styles.description}
          autoScroll={scrollToTop}
        />
      )}
      {tab === EDescriptionTab.insights && <Insights insights={insights} listing={listing} />}
    </View>
  )
}

type TabBarProps = {
  tabs: readonly EDescriptionTab[]
  selected?: EDescriptionTab
  onPress: (tab: EDescriptionTab) => void
}

const TabBar = ({ tabs, selected, onPress }: TabBarProps) => (
  <View style={styles.tabs} role="tablist">
    {tabs.map((tab) => (
      <Touchable
        key={tab}
        accessibilityRole="tab"
        aria-selected={tab === selected}
        style={[styles.tab, tab === selected && styles.selectedTab]}
        onPress={() => onPress(tab)}
      >
        <TextView title={tab} style={[styles.tabText, tab === selected && styles.selectedText]} />
      </Touchable>
    ))}
  </View>
)

function Insights({
  insights,
  listing,
}: {
  insights: readonly Insight[]
  listing: ListingDetailRecord
}) {
  const dispatch = useAppDispatch()

  const openSearch = (saleMethod: string, propertyType?: string | null) =>
    guarded('/ListingDescription/navigateToListingsSR', () => {
      dispatch(setRouteValue(EListingSrTabs.listTab))
      const { state, city, lgaName, postcode, suburbName } = placeOf(listing)
      NavigationService.navigateToListingSearch({
        locations: [{ state, city, lgaName, postcode, suburbName }],
        filter: {
          includeSurrounding: false,
          saleMethod: [saleMethod],
          propertyTypes: propertyType ? [propertyType] : [],
        },
      })
    })

  const open = {
    suburbProfile: () =>
      guarded('/ListingDescription/navgigateToLocationProfile', () =>
        locationProfileNavigation({
          ...placeOf(listing),
          locationId: listing.id ?? 0,
          locationType: 'suburb',
        }),
      ),
    homesForSale: () => openSearch(ESaleMethod.sale, listing.primaryPropertyType),
    soldHomes: () => openSearch(ESaleMethod.sold),
  }

  return (
    <View style={styles.insights}>
      {insights.map(({ id, title, value, suffix, leadsTo }) => (
        <Touchable
          key={id}
          style={styles.insight}
          disabled={!leadsTo}
          accessibilityRole={leadsTo ? 'link' : 'none'}
          onPress={leadsTo && open[leadsTo]}
        >
          <TextView title={title} style={styles.insightTitle} />
          <Text style={styles.insightLine}>
            <Text style={styles.insightValue}>{value}</Text>
            {suffix}
          </Text>
        </Touchable>
      ))}
      <TextView title={`Data current as of ${monthYear(Date.now())}`} style={styles.asOf} />
    </View>
  )
}

const placeOf = ({ state, city, lgaName, postcode, suburbName }: ListingDetailRecord) => ({
  state: state ?? undefined,
  city: city ?? undefined,
  lgaName: lgaName ?? undefined,
  postcode: postcode ?? undefined,
  suburbName: suburbName ?? undefined,
})

const styles = StyleSheet.create({
  block: {
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 24,
    marginVertical: 8,
    backgroundColor: AppColors.white,
  },
  street: { fontSize: 16, lineHeight: 20, color: AppColors.iconColor },
  heading: { marginTop: 8, fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 18, lineHeight: 24 },
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderColor: AppColors.dividerColor },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: 4,
    borderColor: AppColors.transparent,
  },
  selectedTab: { borderColor: AppColors.primary },
  tabText: { fontSize: 16, lineHeight: 20, color: AppColors.iconColor },
  selectedText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.blackShade1 },
  description: { fontSize: 16, lineHeight: 24, color: AppColors.blackShade1 },
  insights: { gap: 12, paddingTop: 4 },
  insight: {
    alignItems: 'center',
    gap: 4,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.grayShade1,
  },
  insightTitle: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  insightLine: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 14,
    lineHeight: 28,
    textAlign: 'center',
    color: AppColors.blackShade1,
  },
  insightValue: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 22 },
  asOf: { fontSize: 12, lineHeight: 16, color: AppColors.iconColor },
})
