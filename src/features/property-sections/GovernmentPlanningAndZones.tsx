import { StyleSheet, Text, View } from 'react-native'
import type { PlanningZoneRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { isValidString } from '#/ui/display/common-helpers'
import { Icon } from '#/ui/pictures/Icon'
import { ThirdPartyLogo } from '#/ui/pictures/ThirdPartyLogo'
import { ContentCard } from '#/ui/sections/ContentCard'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import { getPlanningRows, openArchistarURL } from './planning'

type Props = {
  govPlaningAndZones?: Maybe<PlanningZoneRecord>
  /** Empty when the address is withheld. */
  streetAddress: string
}

/** What may be built at an address, and what threatens or protects it. */
export function GovernmentPlanningAndZones({ govPlaningAndZones: record, streetAddress }: Props) {
  if (!record) return null
  const area = placeName(record.lga)
  const landUse = record.zoning?.label

  const openProvider = () => {
    const url = AppStrings.archistarLink
    NavigationService.navigate(RouteNames.commonWebView, { url })
    openArchistarURL(url)
  }

  return (
    <ContentCard leftIconName={iconConstants.map02} titleText={AppStrings.zoning}>
      <View style={styles.body}>
        {streetAddress !== '' && (
          <TextView
            title={`${streetAddress} ${AppStrings.govDescriptionTextFirstHalf} ${area} ${AppStrings.govDescriptionTextSecondHalf}`}
            containerStyle={styles.area}
            style={styles.text}
          />
        )}
        {isValidString(landUse) && (
          <Text style={[styles.text, styles.landUse]}>
            {AppStrings.govSubDescriptionTextFirstHalf}
            <Text style={styles.landUseName}>{landUse}</Text>
            {AppStrings.govSubDescriptionTextSecondHalf}
          </Text>
        )}
        <View style={styles.rows}>
          {getPlanningRows(record).map(({ title, icon, color, isDetected }) => (
            <View key={title} style={styles.row}>
              <Icon iconName={icon} size={22} color={color} />
              <TextView title={title} containerStyle={styles.title} style={styles.titleText} />
              <Label text={isDetected ? AppStrings.detected : AppStrings.notDetected} />
            </View>
          ))}
        </View>
        <ThirdPartyLogo
          imageSource={{ uri: ConstImages.archistar }}
          containerStyle={styles.logo}
          onPress={openProvider}
          aria-label="Archistar"
        />
      </View>
    </ContentCard>
  )
}

const styles = StyleSheet.create({
  body: { marginHorizontal: 16 },
  area: { marginTop: 20 },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackColor,
  },
  landUse: { marginTop: 12 },
  landUseName: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 14 },
  rows: { gap: 16, marginTop: 25 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  titleText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 20 },
  logo: { marginTop: 24, marginBottom: 0 },
})
