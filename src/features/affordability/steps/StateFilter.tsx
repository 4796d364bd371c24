import { StyleSheet, View } from 'react-native'
import type { StateOption } from '#/core/affordability/records'
import { AppStrings } from '#/theme/strings'
import { CategoryFilter } from './CategoryFilter'
import { StepsHeading } from './StepsHeading'

type Props = {
  selectedStateId: string | null
  stateOptions: readonly StateOption[]
  /** Told the state's code in capitals. */
  onStateSelect: (code: string) => void
}

export const StateFilter = ({ selectedStateId, stateOptions, onStateSelect }: Props) => (
  <View style={styles.step}>
    <StepsHeading
      title={AppStrings.selectYourPreferredLocation}
      subTitle={AppStrings.pickStateDescription}
    />
    <CategoryFilter
      data={stateOptions.map(({ value, label }) => ({ id: value, title: label }))}
      selectedId={selectedStateId?.toLowerCase()}
      onItemPress={({ id }) => onStateSelect(id.toUpperCase())}
    />
  </View>
)

const styles = StyleSheet.create({ step: { gap: 20 } })
