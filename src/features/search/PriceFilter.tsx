import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { KorText } from '#/ui/text/KorText'
import { getMaxValue, getMinValue, type PanelFilter } from './listing-filter'
import { PurchasingPowerCard } from './PurchasingPowerCard'
import { getPriceSteps, getShortPrice, type PriceRange } from './price-filter'
import { StepArraySlider } from './StepArraySlider'
import type { ChosenLocation } from './search-input'

type Props = {
  finishedFilter: PanelFilter
  selectedProperties: readonly ChosenLocation[]
  /** The user's purchase power, if it holds for the chosen place. */
  maxPrice?: number
  /** Told once the thumbs have rested for a moment. */
  onValueChanged: (lower: number, upper: number) => void
  onPurchasingPowerCardPress?: () => void
}

export function PriceFilter({
  finishedFilter,
  selectedProperties,
  maxPrice,
  onValueChanged,
  onPurchasingPowerCardPress,
}: Props) {
  const { saleMethod, priceFrom, priceTo } = finishedFilter
  const lowest = getMinValue(saleMethod)

  return (
    <View style={styles.section}>
      <PriceSlider
        // Rents have steps of their own: neither thumbs nor a report under way may pass over.
        key={lowest}
        steps={getPriceSteps(saleMethod, priceTo)}
        lowest={lowest}
        highest={getMaxValue(saleMethod)}
        prices={{ priceFrom, priceTo }}
        onValueChanged={onValueChanged}
      />
      <PurchasingPowerCard
        maxPurchasePowerEstimate={maxPrice}
        finishedFilter={finishedFilter}
        selectedProperties={selectedProperties}
        onPressPurchasingPowerCalculator={onPurchasingPowerCardPress}
      />
    </View>
  )
}

const REPORT_DELAY = 300
const NO_LIMIT = 'Any'

type SliderProps = Pick<Props, 'onValueChanged'> & {
  steps: readonly number[]
  lowest: number
  highest: number
  prices: PriceRange
}

/** The texts follow the thumbs at once, the owner hears of the prices later. */
function PriceSlider({ steps, lowest, highest, prices, onValueChanged }: SliderProps) {
  const [shown, setShown] = useState({ lower: lowest, upper: highest, source: '' })
  const report = useRef<ReturnType<typeof setTimeout>>(undefined)

  const source = `${prices.priceFrom}-${prices.priceTo}`
  if (source !== shown.source) {
    setShown({ lower: prices.priceFrom || lowest, upper: prices.priceTo || highest, source })
  }

  useEffect(() => () => clearTimeout(report.current), [])

  const follow = (lower: number, upper: number) => {
    setShown({ lower, upper, source })
    clearTimeout(report.current)
    report.current = setTimeout(() => onValueChanged(lower, upper), REPORT_DELAY)
  }

  return (
    <View>
      <StepArraySlider
        stepArray={steps}
        prices={prices}
        boundText={NO_LIMIT}
        onValueChanged={follow}
        onSliderTouchEnd={follow}
      />
      <View style={styles.prices}>
        <PriceText price={shown.lower} bound={lowest} />
        <PriceText price={shown.upper} bound={highest} />
      </View>
    </View>
  )
}

const PriceText = ({ price, bound }: { price: number; bound: number }) => (
  <KorText
    text={price === bound ? NO_LIMIT : getShortPrice(price)}
    containerStyle={styles.price}
    style={styles.priceText}
  />
)

const styles = StyleSheet.create({
  /** The label over a moving thumb stays clear of the heading. */
  section: { gap: 20, paddingTop: 14 },
  prices: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
  price: {
    minWidth: 96,
    alignItems: 'center',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
  },
  priceText: { fontSize: 15, fontFamily: FONT_FAMILY.SANS_MEDIUM },
})
