import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Checkbox } from '#/ui/controls/Checkbox'
import { Touchable } from '#/ui/controls/Touchable'
import { KorText } from '#/ui/text/KorText'
import type { FilterOption } from './filter-options'

type Props<Name extends string> = {
  fieldName: Name
  data: readonly FilterOption[]
  /** A list for a field that takes several options. */
  selectedValue: string | number | readonly string[] | undefined
  onPress: (fieldName: Name, value: string | number) => void
  isExactValueCheckBox?: boolean
  onCheckBoxPress?: (isExact: boolean) => void
  /** Numbers stand for "at least" then. */
  addPlus?: boolean
  /** What a screen reader calls the row. */
  'aria-label'?: string
}

/** A row of chips to choose from. */
export const FilterRenderer = <Name extends string>({
  fieldName,
  data,
  selectedValue,
  onPress,
  isExactValueCheckBox = false,
  onCheckBoxPress,
  addPlus = false,
  'aria-label': name,
}: Props<Name>) => (
  <View style={styles.container}>
    <View
      style={styles.chips}
      role={typeof selectedValue === 'object' ? 'group' : 'radiogroup'}
      aria-label={name}
    >
      {data.map((option, index) => {
        const isChosen = isOptionChosen(option, index, selectedValue)
        return (
          <Touchable
            key={option.value}
            style={[styles.chip, index === 0 && styles.firstChip, isChosen && styles.chosenChip]}
            accessibilityRole={typeof selectedValue === 'object' ? 'checkbox' : 'radio'}
            aria-checked={isChosen}
            onPress={() => onPress(fieldName, option.value)}
          >
            <KorText
              text={getLabel(option, addPlus)}
              style={[styles.text, isChosen && styles.chosenText]}
            />
          </Touchable>
        )
      })}
    </View>
    {isExactValueCheckBox && (
      <Checkbox
        label={AppStrings.checkbox}
        isChecked={!addPlus}
        onChange={(isExact) => onCheckBoxPress?.(isExact)}
      />
    )}
  </View>
)

const getLabel = ({ label }: FilterOption, addPlus: boolean) =>
  addPlus && typeof label === 'number' ? `${label}+` : String(label)

/** The first option stands for no choice at all. */
function isOptionChosen(
  { value }: FilterOption,
  index: number,
  selected: Props<string>['selectedValue'],
): boolean {
  if (typeof selected !== 'object') return value === selected || index === selected
  return selected.length ? selected.includes(String(value)) : index === 0
}

const styles = StyleSheet.create({
  container: { gap: 16 },
  /** Six numbers fit side by side on a phone 360 wide. */
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 8 },
  chip: {
    minWidth: 48,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: AppColors.divider,
    backgroundColor: AppColors.white,
  },
  firstChip: { minWidth: 60 },
  chosenChip: { borderColor: AppColors.primary, backgroundColor: AppColors.primary },
  text: { fontSize: 15, fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.blackColor },
  chosenText: { color: AppColors.white },
})
