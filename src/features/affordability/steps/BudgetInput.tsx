import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppStrings } from '#/theme/strings'
import { AffordabilityPriceSlider } from './AffordabilityPriceSlider'
import { StepsHeading } from './StepsHeading'

export const BudgetInput = (props: ComponentProps<typeof AffordabilityPriceSlider>) => (
  <View style={styles.step}>
    <StepsHeading title={AppStrings.tellUsBudget} subTitle={AppStrings.adjustBudgetDescription} />
    <AffordabilityPriceSlider {...props} />
  </View>
)

const styles = StyleSheet.create({ step: { gap: 32 } })
