import { StyleSheet, View } from 'react-native'
import type { AffordabilitySuburb, SuburbsWithListingCount } from '#/core/affordability/records'
import type { StepperState } from '#/core/affordability/stepper-state'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { AffordabilityPriceSlider } from './AffordabilityPriceSlider'
import { StepsHeading } from './StepsHeading'
import { SuburbFilter } from './SuburbFilter'
import { getFilterTags, getFinalSuburbsList, getSuburbsHeading } from './suburb-choice'

type Props = {
  suburbs: SuburbsWithListingCount
  /** Those that the map shows. */
  filteredSuburbs: readonly AffordabilitySuburb[]
  stepperDetails: StepperState
  onSuburbSelect: (suburb: AffordabilitySuburb) => void
  onBudgetChange: (minimum: number, maximum: number) => void
}

/** The suburbs that the budget is enough for. */
export function SuburbFilterWrapper({
  suburbs,
  filteredSuburbs,
  stepperDetails,
  onSuburbSelect,
  onBudgetChange,
}: Props) {
  const { suburbListingCount, totalSuburbs } = suburbs.data
  const { data: all, total } = suburbListingCount
  const { selectedSuburb, selectedTouristRegionName, budgetRange } = stepperDetails
  const regionName = selectedTouristRegionName ?? ''
  const selectedId = selectedSuburb?.suburbId
  const [priceFrom, priceTo] = budgetRange

  return (
    <View style={styles.step}>
      <StepsHeading
        title={getSuburbsHeading(total, totalSuburbs, regionName)}
        titleStyle={styles.heading}
      />
      <View style={styles.tags}>
        {getFilterTags(stepperDetails).map(({ key, text, iconName }) => (
          <View key={key} style={styles.tag}>
            <Icon iconName={iconName} size={16} />
            <TextView title={text} style={styles.tagText} />
          </View>
        ))}
      </View>
      <View style={styles.budget}>
        <TextView title={AppStrings.yourBudget} style={styles.title} />
        <AffordabilityPriceSlider
          priceFrom={priceFrom}
          priceTo={priceTo}
          onValueChanged={onBudgetChange}
        />
        <TextView title={AppStrings.adjustBudget} style={styles.hint} />
      </View>
      <SuburbFilter
        allSuburbs={all}
        suburbs={getFinalSuburbsList({ all, visible: filteredSuburbs, selectedId })}
        selectedTouristRegionName={regionName}
        selectedSuburbId={selectedId}
        onSuburbSelect={onSuburbSelect}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  step: { gap: 16 },
  heading: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: AppColors.whiteShade1,
  },
  tagText: { fontSize: 13, lineHeight: 18 },
  budget: { gap: 8 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  hint: { fontSize: 14, lineHeight: 20, color: AppColors.subTitleGray },
})
