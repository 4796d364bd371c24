import { StyleSheet, View } from 'react-native'
import { ECalculatorPageType, useCalculatorInteractions, useSharedService } from '#/core'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { numberWithCommas } from '#/ui/display/formats'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'

/** What a usual home of the suburb would cost each month. It keeps the price it starts with. */
export function AffordabilityMortgage({ medianPrice }: { medianPrice: number }) {
  const { repaymentCalculatorService } = useSharedService()
  const { deposit, ...terms } = repaymentCalculatorService.getDefaultCalculatorValues()
  const { monthlyRepayment, savings, loanTerm, interestRate } = useCalculatorInteractions({
    pageType: ECalculatorPageType.LISTING,
    initialValues: {
      propertyPrice: medianPrice,
      savings: deposit,
      loanAmount: medianPrice * (1 - deposit / 100),
      interestRate: terms.interestRate,
      loanTerm: terms.loanTerm,
      repaymentType: terms.repaymentType,
    },
  })
  const chips = [
    'Median price',
    `${numberWithCommas(savings)}% deposit`,
    `${loanTerm} year term at ${interestRate}% P & I`,
  ]

  return (
    <View style={styles.section}>
      <TextView
        title={AppStrings.mortgageRepaymentsBasedOnSuburbMedian}
        style={styles.title}
        role="heading"
      />
      <View style={styles.card}>
        <TextView
          title={`$${numberWithCommas(Math.round(monthlyRepayment))}/month`}
          style={styles.amount}
        />
        <TextView title={AppStrings.monthlyRepaymentsBasedOn} style={styles.basis} />
        <View style={styles.chips}>
          {chips.map((chip) => (
            <Label key={chip} text={chip} />
          ))}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 18, lineHeight: 24 },
  card: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 12, borderColor: AppColors.divider },
  amount: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 24, lineHeight: 30 },
  basis: { fontSize: 14, lineHeight: 20, color: AppColors.subTitleGray },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
})
