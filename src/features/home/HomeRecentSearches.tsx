import { memo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { EAnalyticsEventCategory } from '#/analytics/events'
import { onRecentSearchPropertyClick } from '#/features/search/place-pages'
import type { RecentSearchFilters, RecentSearchRecord } from '#/features/search/recent-search-texts'
import { searchPageTrackEvent } from '#/features/search/search-analytics'
import { useRepeatSearch } from '#/features/search/use-repeat-search'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { isPad, opacityForHome, WIDTH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { CardRow } from '#/ui/scrolling/CardRow'
import { ELocationType } from '#/ui/search/search-navigation'
import { HomeSection } from '#/ui/sections/HomeSection'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import { UrlService } from '#/urls'
import {
  getRecentSearchChips,
  getRecentSearchSummary,
  getRecentSearchTitle,
} from './recent-search-summary'

type Props = { recentSearchedLocations?: readonly RecentSearchRecord[] }

/** The last searches of all tabs. A press repeats one. */
export const HomeRecentSearches = memo(function HomeRecentSearches({
  recentSearchedLocations: searches = [],
}: Props) {
  const dispatch = useAppDispatch()
  const searchAgain = useRepeatSearch()

  const openPage = async (search: RecentSearchRecord) => {
    const isHere = NavigationService.noteScreen()
    const { screenName, params } = await onRecentSearchPropertyClick(search, dispatch)
    if (!isHere()) return
    searchPageTrackEvent('', search.locations?.[0], getCategory(search))
    if (screenName) NavigationService.navigate(screenName, params)
  }

  const repeat = (search: RecentSearchRecord) =>
    guarded('/HomeRecentSearches/handleRecentSearchClick', () =>
      search.locations?.[0]?.locationType === ELocationType.property
        ? openPage(search)
        : searchAgain(search),
    )

  if (!searches.length) return null
  return (
    <HomeSection heading={AppStrings.recentSearches}>
      <CardRow
        data={searches}
        getKey={({ pageUrl, timeStamp }, index) => pageUrl || timeStamp || String(index)}
        cardWidth={cardWidth}
        gap={12}
        rest="start"
        renderCard={(search) => (
          <Touchable
            activeOpacity={opacityForHome}
            onPress={() => requestAnimationFrame(() => repeat(search))}
          >
            <HomeRecentSearchCard
              filters={search.filters}
              address={getRecentSearchTitle(search)}
              isAddress={isEstimate(search)}
            />
          </Touchable>
        )}
      />
    </HomeSection>
  )
})

const isEstimate = ({ pageUrl }: RecentSearchRecord) =>
  Boolean(pageUrl && UrlService.PriceEstimator.getDataFromUrl(pageUrl))

function getCategory(search: RecentSearchRecord) {
  if (!search.pageUrl) return undefined
  return isEstimate(search) ? EAnalyticsEventCategory.Orbel : EAnalyticsEventCategory.Listings
}

type CardProps = {
  /** Missing for a home that was opened. */
  filters?: RecentSearchFilters
  address: string
  /** The search was for the estimate of one address. */
  isAddress: boolean
  containerStyle?: StyleProp<ViewStyle>
}

export function HomeRecentSearchCard({ filters, address, isAddress, containerStyle }: CardProps) {
  const summary = filters ? getRecentSearchSummary(filters) : ''
  return (
    <View style={[styles.card, containerStyle]}>
      <TextView title={address} style={styles.title} numberOfLines={1} />
      {summary ? <TextView title={summary} style={styles.summary} numberOfLines={1} /> : null}
      {isAddress && <Label text={AppStrings.unlisted} />}
      {filters && !isAddress && <FilterChips filters={filters} />}
    </View>
  )
}

function FilterChips({ filters }: { filters: RecentSearchFilters }) {
  const { saleMethod, propertyTypes } = getRecentSearchChips(filters)
  return (
    <View style={styles.chips}>
      {saleMethod ? (
        <Label
          text={saleMethod}
          containerStyle={styles.saleMethod}
          textStyle={styles.saleMethodText}
        />
      ) : null}
      {propertyTypes.map((type) => (
        <Label key={type} text={type} numberOfLines={1} containerStyle={styles.type} />
      ))}
    </View>
  )
}

const cardWidth = isPad ? 400 : Math.round(0.68 * WIDTH)

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: 8,
    width: cardWidth,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  summary: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 'auto' },
  saleMethod: { flexShrink: 0, backgroundColor: AppColors.primary },
  saleMethodText: { color: AppColors.white },
  type: { maxWidth: 120 },
})
