import { memo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { EModuleType, useSort } from '#/core'
import { useAppliedFilters } from '#/core/state'
import { useClearPreviews } from '#/features/map/use-clear-previews'
import { updateSort } from '#/features/search/filter-slice'
import { useStartSearch } from '#/features/search/start-search'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { OptionSheet } from '#/ui/overlays/OptionSheet'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { EListingSortTypes } from '#/urls'
import { sortByIndexValue } from './listing-search-list-slice'
import { menuOptions, transormedSortBy } from './sort-options'

const options = menuOptions.map(({ value, text }) => ({ value, label: text }))

/** The order of the results, and the sheet to choose another one. */
export const SortByListingSlider = memo(function SortByListingSlider() {
  const dispatch = useAppDispatch()
  const filters = useAppliedFilters()
  const clearPreviews = useClearPreviews()
  const startSearch = useStartSearch()
  const { execute: searchInOrder } = useSort()
  const [visible, setVisible] = useState(false)
  const { sort = EListingSortTypes.recommended } = filters

  const onChangeSortBy = (value: string) => {
    dispatch(updateSort(value))
    dispatch(sortByIndexValue(1))
    clearPreviews()
    startSearch({ filter: { ...filters, sort: value } }, (sorted) =>
      searchInOrder({ filters: sorted, fromModuleType: EModuleType.HOME, pageNo: 1 }),
    )
  }

  return (
    <>
      <Touchable style={styles.link} onPress={() => setVisible(true)} aria-expanded={visible}>
        <Icon iconName={iconConstants.sortBy} size={20} color={AppColors.blackColor} />
        <TextView title={`${AppStrings.sortBY}${transormedSortBy(sort)}`} style={styles.text} />
      </Touchable>
      {visible && (
        <OptionSheet
          options={options}
          chosen={options.find(({ value }) => value === sort)}
          onPick={onChangeSortBy}
          onClosed={() => setVisible(false)}
          openingTime={300}
          hasLines
        />
      )}
    </>
  )
})

const styles = StyleSheet.create({
  link: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  text: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, textDecorationLine: 'underline' },
})
