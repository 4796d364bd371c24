import { StyleSheet } from 'react-native'
import { EAffordabilityTag } from '#/core/enums'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Label } from '../text/Label'

const good = { backgroundColor: AppColors.bgHighConfidence, color: AppColors.highAccuracy }

const looks = new Map<string, { backgroundColor: string; color: string }>([
  [EAffordabilityTag.offerReady, good],
  [EAffordabilityTag.withinBudget, good],
  [
    EAffordabilityTag.closeToBudget,
    { backgroundColor: AppColors.bgCloseBudgetLight, color: AppColors.bgCloseBudget },
  ],
  [
    EAffordabilityTag.overBudget,
    { backgroundColor: AppColors.bgOverBudgetLight, color: AppColors.bgOverBudget },
  ],
])

/** How a home's price stands to what the user can spend. */
export function AffordabilityTagLabel({ affordabilityTag }: { affordabilityTag: string }) {
  const { backgroundColor, color } = looks.get(affordabilityTag) ?? good
  const text = looks.has(affordabilityTag) ? affordabilityTag : AppStrings.affordabilityDefaultLabel
  return (
    <Label text={text} containerStyle={{ backgroundColor }} textStyle={[styles.text, { color }]} />
  )
}

const styles = StyleSheet.create({
  text: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, lineHeight: 20 },
})
