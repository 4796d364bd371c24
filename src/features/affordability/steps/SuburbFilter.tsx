import { useDeferredValue, useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import type { AffordabilitySuburb } from '#/core/affordability/records'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { ViewMoreButton } from '#/ui/controls/ViewMoreButton'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { TextView } from '#/ui/text/TextView'
import { CategoryFilter } from './CategoryFilter'
import { findSuburbs, getListingCountText, INITIAL_SUBURB_COUNT } from './suburb-choice'

type Props = {
  /** What is typed is looked for among all of them. */
  allSuburbs: readonly AffordabilitySuburb[]
  suburbs: readonly AffordabilitySuburb[]
  selectedTouristRegionName: string
  selectedSuburbId?: number
  onSuburbSelect: (suburb: AffordabilitySuburb) => void
}

export function SuburbFilter({
  allSuburbs,
  suburbs,
  selectedTouristRegionName,
  selectedSuburbId,
  onSuburbSelect,
}: Props) {
  const [typed, setTyped] = useState('')
  const [isExpanded, setIsExpanded] = useState(false)
  /** A letter can bring hundreds of suburbs, which the next one does not wait for. */
  const sought = useDeferredValue(typed)
  const found = sought ? findSuburbs(allSuburbs, sought, selectedSuburbId) : suburbs
  const shown = sought || isExpanded ? found : found.slice(0, INITIAL_SUBURB_COUNT)

  return (
    <View style={styles.list}>
      <TextView title={AppStrings.affordabilitySearchSuburbs} style={styles.hint} />
      <View style={styles.search}>
        <TextInput
          value={typed}
          onChangeText={setTyped}
          placeholder="Search by suburb"
          placeholderTextColor={AppColors.placeholderColor}
          aria-label="Search by suburb"
          autoCorrect={false}
          returnKeyType="search"
          style={[styles.input, typed !== '' && styles.activeInput]}
        />
        <Button
          buttonTitle={AppStrings.resetTitle}
          isDisabled={typed === ''}
          containerStyle={[styles.reset, typed !== '' && styles.activeReset]}
          buttonTitleStyle={[styles.resetText, typed !== '' && styles.activeResetText]}
          onPress={() => setTyped('')}
        />
      </View>
      {!sought && suburbs.length > 0 && (
        <TextView
          title={`${selectedTouristRegionName} suburbs with the highest number of listings`}
          style={styles.heading}
        />
      )}
      <CategoryFilter
        data={shown.map((suburb) => ({
          id: suburb.suburbId,
          title: placeName(suburb.suburbName),
          subTitle: getListingCountText(suburb.listingCount),
          suburb,
        }))}
        selectedId={selectedSuburbId}
        onItemPress={({ suburb }) => onSuburbSelect(suburb)}
      />
      {shown.length === 0 && <EmptyScreen primaryText={AppStrings.noSearchResults} />}
      {!sought && found.length > INITIAL_SUBURB_COUNT && (
        <ViewMoreButton
          isExpanded={isExpanded}
          showMoreText="View more suburbs"
          showLessText="View less suburbs"
          containerStyle={styles.more}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  hint: { fontSize: 14, lineHeight: 20 },
  search: { flexDirection: 'row', gap: 8 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 46,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
    outlineColor: AppColors.primary,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    color: AppColors.blackShade1,
  },
  activeInput: { borderColor: AppColors.primary },
  reset: {
    alignSelf: 'stretch',
    paddingHorizontal: 16,
    borderRadius: 8,
    borderColor: AppColors.divider,
    backgroundColor: AppColors.white,
  },
  activeReset: { borderColor: AppColors.primary, backgroundColor: AppColors.primary },
  resetText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.subTitleGray },
  activeResetText: { color: AppColors.white },
  heading: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  more: { alignSelf: 'center', paddingVertical: 8 },
})
