import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { getAnalyticsRecord, transformAnalyticsRecord } from '#/analytics/visitor-record'
import type { OrbelDetailRecord } from '#/core/records'
import type { TrackPropertyRequest } from '#/core/tracking/records'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { getDeviceVersion } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { Checkbox } from '#/ui/controls/Checkbox'
import { RadioGroup } from '#/ui/controls/RadioGroup'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { upperCaseToLowerCase } from '#/ui/display/common-helpers'
import { EFollowPropertyRelationship } from '#/ui/display/estimate-display'
import { KorText } from '#/ui/text/KorText'
import { TextView } from '#/ui/text/TextView'
import { TwoColorText } from '#/ui/text/TwoColorText'

type Props = {
  estDetails: Pick<OrbelDetailRecord, 'gnafId'>
  addressText: string
  /** The form only asks; whoever opens it starts the tracking. */
  addTrackPropertyWithData: (request: TrackPropertyRequest) => void
  /** The analytics category of the page. */
  eventCategory: string
}

const relationships = Object.values(EFollowPropertyRelationship).map((text) => ({
  label: text,
  value: text,
}))

/** Asks what the user has to do with a home before its value is tracked. */
export function FollowProperty({
  estDetails,
  addressText,
  addTrackPropertyWithData,
  eventCategory,
}: Props) {
  const subscriberId = useAppSelector(({ login }) => login.profile.subscriberId)
  const [relationship, setRelationship] = useState<EFollowPropertyRelationship>(
    EFollowPropertyRelationship.ownAndLive,
  )
  const [sendNotification, setSendNotification] = useState(true)
  const [isBusy, setIsBusy] = useState(false)

  const start = async () => {
    setIsBusy(true)
    const isHere = NavigationService.noteScreen()
    try {
      const visitor = await getAnalyticsRecord(subscriberId, customUrl.orbel)
      if (!isHere()) return setIsBusy(false)
      addTrackPropertyWithData({
        sendNotification,
        gnafId: estDetails.gnafId ?? '',
        trackingType: 'property',
        propertyRelationship: relationship,
        analytics: { ...transformAnalyticsRecord(visitor), AppVersion: getDeviceVersion },
        e_c: eventCategory,
      })
      // Busy until it has closed: another press would ask once more.
      NavigationService.goBack()
    } catch (error) {
      logError({ error, eventName: '/FollowProperty/handleFollowProperty' })
      setIsBusy(false)
    }
  }

  return (
    <View style={styles.form}>
      <View style={styles.heading}>
        <KorText text={AppStrings.trackThisProperty} style={styles.title} role="heading" />
        <KorText text={AppStrings.followThisPropertyText} style={styles.text} />
      </View>
      <TextView
        title={addressText}
        containerStyle={styles.addressBox}
        style={styles.address}
        numberOfLines={2}
      />
      <View style={styles.question}>
        <KorText text={AppStrings.myRelationshipToTheProperty} style={styles.label} />
        <RadioGroup
          title={AppStrings.myRelationshipToTheProperty}
          options={relationships}
          chosen={relationship}
          onChoose={setRelationship}
        />
      </View>
      <Checkbox
        label={AppStrings.receiveMonthlyUpdates}
        isChecked={sendNotification}
        onChange={setSendNotification}
      />
      <TwoColorText
        firstText={AppStrings.viewOur}
        secondText={upperCaseToLowerCase(AppStrings.privacyPolicy)}
        firstTextstyle={styles.text}
        secondTextstyle={styles.link}
        onPress={openPrivacyPolicy}
      />
      <SubmitButton title={AppStrings.startTracking} isBusy={isBusy} onPress={start} />
    </View>
  )
}

const openPrivacyPolicy = () =>
  NavigationService.navigate(RouteNames.commonWebView, { url: WebLinks.privacyPolicyLink })

const styles = StyleSheet.create({
  form: { gap: 24, padding: 16, paddingBottom: 0 },
  heading: { gap: 8 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 28,
    color: AppColors.blackShade1,
  },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.darkColor,
  },
  addressBox: { padding: 16, borderRadius: 12, backgroundColor: AppColors.bubbles },
  address: { fontFamily: FONT_FAMILY.SANS_MEDIUM, lineHeight: 22, color: AppColors.darkColor },
  question: { gap: 8 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, lineHeight: 22 },
  link: { color: AppColors.primary },
})
