import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BudgetRange } from '#/core/affordability/stepper-state'
import { StepArraySlider } from '#/features/search/StepArraySlider'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { numberWithCommas } from '#/ui/display/formats'
import { TextView } from '#/ui/text/TextView'
import { affordabilityPriceOptions } from '../budget'

type Props = {
  priceFrom: number
  priceTo: number
  /** Told once the finger has let go. */
  onValueChanged: (minimum: number, maximum: number) => void
}

export function AffordabilityPriceSlider({ priceFrom, priceTo, onValueChanged }: Props) {
  const [moving, setMoving] = useState<BudgetRange>()
  const [minimum, maximum] = moving ?? [priceFrom, priceTo]

  return (
    <View>
      <StepArraySlider
        stepArray={affordabilityPriceOptions}
        prices={{ priceFrom, priceTo }}
        onValueChanged={(...range) => setMoving(range)}
        onSliderTouchEnd={(...range) => {
          setMoving(undefined)
          onValueChanged(...range)
        }}
      />
      <View style={styles.amounts}>
        <Amount value={minimum} />
        <Amount value={maximum} />
      </View>
    </View>
  )
}

const Amount = ({ value }: { value: number }) => (
  <TextView
    title={`$${numberWithCommas(value)}`}
    containerStyle={styles.amount}
    style={styles.amountText}
  />
)

const styles = StyleSheet.create({
  amounts: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginTop: 8 },
  amount: {
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
  },
  amountText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 20 },
})
