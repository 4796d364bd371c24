import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { NearbySchoolRecord } from '#/core/records'
import { useSetAppliedFilters } from '#/core/state'
import { setFilterData } from '#/features/search/listing-filter'
import {
  clearSrListings,
  saveSelectedProperty,
  setRouteValue,
} from '#/features/search/listing-search-slice'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { ViewMoreButton } from '#/ui/controls/ViewMoreButton'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import { type CatchmentSearch, getCatchmentSearch, getSchoolDetails } from './schools'

type Props = {
  listingData: readonly NearbySchoolRecord[]
  initalNumberOfSchools: number
  matamoShowMore?: () => void
  onPressHandle?: () => void
  onClickSchoolViewButton?: (school: NearbySchoolRecord) => void
}

/** The schools of one level. Each leads to the homes in its catchment. */
export function SchoolListing({
  listingData: schools,
  initalNumberOfSchools,
  matamoShowMore,
  onPressHandle,
  onClickSchoolViewButton,
}: Props) {
  const [isExpanded, setIsExpanded] = useState(false)
  const searchCatchment = useCatchmentSearch()

  const toggle = () => {
    if (isExpanded) onPressHandle?.()
    else matamoShowMore?.()
    setIsExpanded(!isExpanded)
  }

  const openSchool = (school: NearbySchoolRecord, search: CatchmentSearch) =>
    requestAnimationFrame(() =>
      guarded('/SchoolListing/onHandleSchoolNavigation', () => {
        searchCatchment(search)
        onClickSchoolViewButton?.(school)
      }),
    )

  if (schools.length === 0) {
    return (
      <EmptyScreen
        containerStyle={styles.list}
        iconName={iconConstants.building08}
        size={24}
        viewBox="0 0 22 22"
        primaryText={AppStrings.notAvailableCurrently}
      />
    )
  }
  return (
    <View style={styles.list}>
      {schools.slice(0, isExpanded ? undefined : initalNumberOfSchools).map((school, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two schools may share a name, and none moves
        <School key={index} school={school} onPress={openSchool} />
      ))}
      {schools.length > initalNumberOfSchools && (
        <ViewMoreButton isExpanded={isExpanded} onPress={toggle} containerStyle={styles.toggle} />
      )}
    </View>
  )
}

type SchoolProps = {
  school: NearbySchoolRecord
  onPress: (school: NearbySchoolRecord, search: CatchmentSearch) => void
}

function School({ school, onPress }: SchoolProps) {
  const search = getCatchmentSearch(school)
  return (
    <Touchable
      style={styles.school}
      disabled={!search}
      accessibilityRole={search ? 'link' : 'none'}
      onPress={search && (() => onPress(school, search))}
    >
      <View style={styles.facts}>
        <TextView title={school.full_name} style={styles.name} numberOfLines={1} />
        <TextView title={getSchoolDetails(school).join('  ·  ')} style={styles.detail} />
        <TextView
          title={school.distanceInKm && `${school.distanceInKm} ${AppStrings.km}`}
          style={styles.detail}
        />
      </View>
      {school.isZoned && <Label text={AppStrings.zoned} />}
    </Touchable>
  )
}

/** Gives the function that searches the homes in a school's catchment. */
function useCatchmentSearch() {
  const dispatch = useAppDispatch()
  const setAppliedFilters = useSetAppliedFilters()

  return (search: CatchmentSearch) => {
    dispatch(saveSelectedProperty(search.locations))
    setAppliedFilters(setFilterData(search.filter))
    NavigationService.navigateToListingSearch(search)
    dispatch(setRouteValue(EListingSrTabs.listTab))
    dispatch(clearSrListings(true))
  }
}

const styles = StyleSheet.create({
  /** Short lists take as much room, so that the page stays where it is from tab to tab. */
  list: { minHeight: 325, paddingHorizontal: 16 },
  school: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: AppColors.secondry,
  },
  facts: { flex: 1, gap: 4 },
  name: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 20 },
  detail: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  toggle: { marginTop: 16 },
})
