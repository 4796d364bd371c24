import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { OptionSheet } from '#/ui/overlays/OptionSheet'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

export type SortOption = { label: string; value: string }

type Props = {
  sortingOptions: readonly SortOption[]
  selectedOption: SortOption | undefined
  /** Also told of the option that is selected already. */
  setSelectedOption: (option: SortOption) => void
}

/** The order of a result list, and the sheet to choose another one. */
export function SortBy({ sortingOptions, selectedOption, setSelectedOption }: Props) {
  const [isOpen, setIsOpen] = useState(false)

  const pick = (value: string) => {
    const option = sortingOptions.find((each) => each.value === value)
    if (option) setSelectedOption(option)
  }

  return (
    <>
      <Touchable style={styles.link} onPress={() => setIsOpen(true)} aria-expanded={isOpen}>
        <Icon iconName={iconConstants.sortBy} size={20} color={AppColors.primary} />
        <TextView
          title={`${AppStrings.sortBY}${selectedOption?.label ?? ''}`}
          containerStyle={styles.shrinking}
          style={styles.text}
        />
      </Touchable>
      {isOpen && (
        <OptionSheet
          options={sortingOptions}
          chosen={selectedOption}
          onPick={pick}
          onClosed={() => setIsOpen(false)}
          openingTime={300}
          hasLines
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  text: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    textDecorationLine: 'underline',
    color: AppColors.primary,
  },
})
