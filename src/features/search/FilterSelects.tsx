import { StyleSheet, View } from 'react-native'
import { AppStrings } from '#/theme/strings'
import { AccessibleSelect } from '#/ui/controls/AccessibleSelect'
import { FilterLandSizeOptions, SOLD_DATE_OPTION } from './filter-options'

type LandSizeProps = {
  landSizeFrom?: number
  landSizeTo?: number
  onSelectMinMaxLandSizes: (minimum: number, maximum: number) => void
}

/** Each of the two lists leaves out what the other choice rules out. */
export const LandSizeFilter = ({
  landSizeFrom = 0,
  landSizeTo = 0,
  onSelectMinMaxLandSizes,
}: LandSizeProps) => (
  <View style={styles.landSizes}>
    <AccessibleSelect
      title={AppStrings.minLabel}
      minHeight={50}
      dropDownList={getMinimumSizes(landSizeTo)}
      selectedValue={String(landSizeFrom)}
      onValueChange={(value) => onSelectMinMaxLandSizes(Number(value), landSizeTo)}
    />
    <AccessibleSelect
      title={AppStrings.maxLabel}
      minHeight={50}
      dropDownList={getMaximumSizes(landSizeFrom)}
      selectedValue={String(landSizeTo)}
      onValueChange={(value) => onSelectMinMaxLandSizes(landSizeFrom, Number(value))}
    />
  </View>
)

const indexOfSize = (size: number) => FilterLandSizeOptions.findIndex(({ value }) => value === size)

/** A size that only a link can have set rules nothing out. */
function getMinimumSizes(landSizeTo: number) {
  const index = indexOfSize(landSizeTo)
  return index > 0 ? FilterLandSizeOptions.slice(0, index + 1) : FilterLandSizeOptions
}

function getMaximumSizes(landSizeFrom: number) {
  const index = indexOfSize(landSizeFrom)
  return FilterLandSizeOptions.filter((_, position) => position === 0 || position >= index)
}

type SoldDateProps = { soldWithin?: string; onSelectSoldDate: (soldWithin: string) => void }

export const SoldDateFilter = ({ soldWithin = '', onSelectSoldDate }: SoldDateProps) => (
  <AccessibleSelect
    aria-label={AppStrings.soldDate}
    minHeight={50}
    dropDownList={SOLD_DATE_OPTION}
    selectedValue={soldWithin}
    onValueChange={onSelectSoldDate}
  />
)

const styles = StyleSheet.create({ landSizes: { gap: 16 } })
