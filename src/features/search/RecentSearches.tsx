import { memo } from 'react'
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { KorText } from '#/ui/text/KorText'
import { Label } from '#/ui/text/Label'
import {
  getRecentSearchDisplayText,
  getRecentSearchLandText,
  getRecentSearchPriceText,
  type RecentSearchFilters,
  type RecentSearchRecord,
} from './recent-search-texts'

type Props<Search> = {
  recentSearches: readonly Search[]
  onRecentSearchClick: (search: Search) => void
}

/** The user's last searches, the newest first. A press repeats one. */
export const RecentSearches = memo(function RecentSearches({
  recentSearches,
  onRecentSearchClick,
}: Props<RecentSearchRecord>) {
  return (
    <FlatList
      data={recentSearches}
      keyExtractor={({ pageUrl }, index) => pageUrl || String(index)}
      renderItem={({ item }) => (
        <Touchable onPress={() => onRecentSearchClick(item)}>
          <RecentSearchCard address={getRecentSearchDisplayText(item)} filters={item.filters} />
        </Touchable>
      )}
      ListHeaderComponent={
        <KorText text={AppStrings.recentSearches} style={styles.heading} role="heading" />
      }
      ListEmptyComponent={
        <EmptyScreen
          iconName={iconConstants.searchIcon}
          viewBox="0 0 20 20"
          iconContainerStyle={styles.flatCircle}
          primaryText={AppStrings.noRecentSearches}
          primaryTextStyle={styles.noSearches}
        />
      }
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
})

type CardProps = {
  address: string
  filters?: RecentSearchFilters
  containerStyle?: StyleProp<ViewStyle>
}

export const RecentSearchCard = ({ address, filters, containerStyle }: CardProps) => (
  <View style={[styles.card, containerStyle]}>
    <View style={styles.titleLine}>
      <KorText
        text={address}
        numberOfLines={2}
        containerStyle={styles.title}
        style={styles.titleText}
      />
      <Icon iconName={iconConstants.chevronright} color={AppColors.iconColor} size={20} />
    </View>
    {filters ? <FilterLine filters={filters} /> : null}
  </View>
)

function FilterLine({ filters }: { filters: RecentSearchFilters }) {
  const types = filters.propertyTypes?.length ? filters.propertyTypes : [AppStrings.allProperties]
  const price = getRecentSearchPriceText(filters)
  return (
    <View style={styles.filterLine}>
      {types.map((type) => (
        <Label key={type} text={type} numberOfLines={1} containerStyle={styles.type} />
      ))}
      {price ? <KorText text={price} style={styles.price} /> : null}
      <Feature icon={iconConstants.bed} text={getCount(filters.bedrooms, filters.exactBeds)} />
      <Feature icon={iconConstants.bath} text={getCount(filters.bathrooms, filters.exactBaths)} />
      <Feature icon={iconConstants.car} text={getCount(filters.carparks, filters.exactCars)} />
      <Feature icon={iconConstants.sqmt} text={getRecentSearchLandText(filters)} />
    </View>
  )
}

const getCount = (count?: number | null, isExact?: boolean | null) =>
  count ? `${count}${isExact ? '' : '+'}` : ''

const Feature = ({ icon, text }: { icon: string; text: string }) =>
  text ? (
    <View style={styles.feature}>
      <Icon iconName={icon} color={AppColors.iconColor} size={16} />
      <KorText text={text} style={styles.featureText} />
    </View>
  ) : null

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  heading: {
    paddingTop: 8,
    paddingBottom: 4,
    fontFamily: FONT_FAMILY.GOLOS_SWMI_BOLD,
    fontSize: 16,
    lineHeight: 24,
    color: AppColors.blackShade1,
  },
  flatCircle: { boxShadow: 'none' },
  noSearches: { fontFamily: FONT_FAMILY.SANS_REGULAR },
  card: {
    width: '100%',
    overflow: 'hidden',
    gap: 8,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.dividerColor,
  },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  titleText: { fontSize: 16, lineHeight: 22, color: AppColors.blackShade1 },
  filterLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    rowGap: 6,
    maxWidth: '93%',
  },
  type: { maxWidth: 120 },
  price: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.blackShade1,
  },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  featureText: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
})
