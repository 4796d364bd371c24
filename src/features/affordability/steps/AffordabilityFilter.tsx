import { StyleSheet, View } from 'react-native'
import { FilterType } from '#/core'
import type { PropertyFilters } from '#/core/affordability/stepper-state'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { TextView } from '#/ui/text/TextView'
import { filterOptions } from '../filter-options'
import { StepsHeading } from './StepsHeading'

type Props = {
  selectedFilters: PropertyFilters
  onFilterChange: (filters: PropertyFilters) => void
}

const sections = [
  [FilterType.PropertyType, 'Property type'],
  [FilterType.Bedrooms, 'Bedrooms'],
  [FilterType.Bathrooms, 'Bathrooms'],
] as const

/** Asks what the home has to be like. */
export const AffordabilityFilter = ({ selectedFilters, onFilterChange }: Props) => (
  <View style={styles.step}>
    <StepsHeading
      title={AppStrings.affordabilityFilterTitle}
      subTitle={AppStrings.affordabilityFilterDescription}
    />
    {sections.map(([type, title]) => (
      <View key={type} style={styles.section} role="radiogroup" aria-label={title}>
        <TextView title={title} style={styles.title} />
        <View style={styles.options}>
          {filterOptions[type].map(({ label, value }) => (
            <Option
              key={value}
              label={label}
              isSelected={selectedFilters[type] === value}
              onPress={() => onFilterChange({ ...selectedFilters, [type]: value })}
            />
          ))}
        </View>
      </View>
    ))}
  </View>
)

type OptionProps = { label: string; isSelected: boolean; onPress: () => void }

const Option = ({ label, isSelected, onPress }: OptionProps) => (
  <Touchable
    style={[styles.option, isSelected && styles.selectedOption]}
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
  >
    <TextView title={label} style={[styles.label, isSelected && styles.selectedLabel]} />
  </Touchable>
)

const styles = StyleSheet.create({
  step: { gap: 24 },
  section: { gap: 10 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
    backgroundColor: AppColors.white,
  },
  selectedOption: { borderColor: AppColors.primary, backgroundColor: AppColors.primary },
  label: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.blackShade1,
  },
  selectedLabel: { color: AppColors.white },
})
