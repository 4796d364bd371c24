import { StyleSheet, View } from 'react-native'
import type { PartnerDisclaimer, PocketInsights } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import type { EDisclaimerPageType } from '#/shell/partner-disclaimer'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Icon } from '#/ui/pictures/Icon'
import { ContentCard } from '#/ui/sections/ContentCard'
import { TextView } from '#/ui/text/TextView'
import { getIncomeMax, getMaxAge, getOccupancyMax } from './neighbours'
import { SuburbNeighboursDisclaimer } from './SuburbDisclaimers'

type Props = {
  data: Maybe<PocketInsights>
  /** The suburb. */
  title: string
  state: string
  onExploreSuburb: () => void
  disclaimerInfo?: PartnerDisclaimer
  disclaimerPageType?: EDisclaimerPageType
}

/** Who lives in a suburb, in short. */
export const SuburbInfo = ({
  data,
  title,
  state,
  onExploreSuburb,
  disclaimerInfo,
  disclaimerPageType,
}: Props) => (
  <ContentCard
    leftIconName={iconConstants.neighbor}
    titleText={AppStrings.meetTheNeighboursHeading}
  >
    <View style={styles.body}>
      {title !== '' && (
        <TextView title={`${AppStrings.suburbInfoText} ${placeName(title)}.`} style={styles.text} />
      )}
      {getFacts(data).map(({ icon, text }) => (
        <View key={icon} style={styles.fact}>
          <Icon iconName={icon} size={24} color={AppColors.primary} />
          <TextView title={text} containerStyle={styles.shrinking} style={styles.text} />
        </View>
      ))}
      <Button
        buttonTitle={`${AppStrings.exploreSuburbProfile} ${placeName(title)}`}
        rightIconName={iconConstants.chevronright}
        rightIconColor={AppColors.white}
        containerStyle={styles.button}
        onPress={onExploreSuburb}
      />
      <SuburbNeighboursDisclaimer
        disclaimerInfo={disclaimerInfo}
        state={state}
        pageType={disclaimerPageType}
        mainContainerStyle={styles.disclaimer}
      />
    </View>
  </ContentCard>
)

function getFacts(insights: Maybe<PocketInsights>): { icon: string; text: string }[] {
  const { AreaStatistics: area, Wages } = insights ?? {}
  const age = getMaxAge(area)
  const occupation = area?.Occupation?.Labels?.[0]
  const income = getIncomeMax(Wages)
  const tenure = getOccupancyMax(area?.Occupancy)
  return [
    ...(age ? [{ icon: iconConstants.user02, text: `${AppStrings.ageGroup}${age.key}` }] : []),
    ...(occupation ? [{ icon: iconConstants.briefcase02, text: occupation }] : []),
    ...(income
      ? [{ icon: iconConstants.currencyDollar, text: `${AppStrings.incomeRange}${income.key}` }]
      : []),
    ...(typeof tenure?.value === 'number'
      ? [{ icon: iconConstants.home, text: `${tenure.value}% ${tenure.key}` }]
      : []),
  ]
}

const styles = StyleSheet.create({
  body: { gap: 16, marginTop: 20, marginHorizontal: 16 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  shrinking: { flexShrink: 1 },
  text: { fontSize: 16, lineHeight: 22 },
  button: { alignSelf: 'stretch', justifyContent: 'center', gap: 8, marginTop: 8 },
  disclaimer: { marginTop: -6 },
})
