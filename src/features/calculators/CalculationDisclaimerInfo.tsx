import { StyleSheet, Text, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { KorText } from '#/ui/text/KorText'
import { CalculationDisclaimer } from './CalculationDisclaimer'

/** What the repayment calculator's figures are worth, and which price they start from. */
export const CalculationDisclaimerInfo = () => (
  <CalculationDisclaimer paragraphs={paragraphs}>
    <KorText text={AppStrings.propertyValue} style={styles.title} role="heading" />
    <KorText
      text="Repayments are worked out from the listed price. Where there is none, we use the median price of the suburb, of the state or of the whole country, whichever is available."
      style={styles.text}
    />
    {prices.map(({ name, text }) => (
      <View key={name} style={styles.entry}>
        <Text style={styles.text}>•</Text>
        <NamedText name={`${name}:`} text={text} />
      </View>
    ))}
    <NamedText
      name="Note:"
      text="The median price is just a guide and may not reflect the true value of the property."
    />
  </CalculationDisclaimer>
)

const NamedText = ({ name, text }: { name: string; text: string }) => (
  <Text style={[styles.text, styles.named]}>
    <Text style={styles.name}>{name}</Text> {text}
  </Text>
)

const paragraphs = [
  'The repayment calculator is for information and illustration only, and should be used as a guide. Its results are estimates based on what you enter and on data from outside sources. They do not take into account whether you are eligible for a loan, your objectives, your financial situation or your ability to repay.',
  'Halvo makes no representation or warranty that the information provided is complete, accurate or reliable. The calculator is not intended to be your sole source of information when making a financial decision. We recommend that you seek advice from a licensed financial professional.',
]

const prices = [
  {
    name: 'Listed Price',
    text: 'The price provided by agents on the listing. If a range is given, the lowest value will be used.',
  },
  {
    name: 'Suburb Median Price',
    text: 'The median value of listed prices for sale in that suburb.',
  },
  {
    name: 'State Median Price',
    text: 'The median value of listed prices for all current listings in that state.',
  },
  {
    name: 'National Median Price',
    text: 'The national median value for all current listed dwellings.',
  },
]

const styles = StyleSheet.create({
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, lineHeight: 22 },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 15,
    lineHeight: 21,
    color: AppColors.darkColor,
  },
  entry: { flexDirection: 'row', gap: 8 },
  named: { flexShrink: 1 },
  name: { fontFamily: FONT_FAMILY.SANS_BOLD },
})
