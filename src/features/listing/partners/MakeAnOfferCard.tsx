import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { getAnalyticsRecord, transformAnalyticsRecord } from '#/analytics/visitor-record'
import type { ListingDetailRecord } from '#/core/records'
import { apiConstants } from '#/shell/configuration'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { type IconName, iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { getBlurEffect } from '#/ui/display/common-helpers'
import { Icon } from '#/ui/pictures/Icon'
import { ContentCard } from '#/ui/sections/ContentCard'
import { TextView } from '#/ui/text/TextView'
import { displayMakeAnOfferTrackEvent, listingsClickMakeAnOffer } from '../listing-analytics'
import { getOfferRequest, isShowMakeAnOfferButton } from './make-an-offer'
import { fetchMakeAnOfferLink } from './make-an-offer-link'

/** Leads a buyer to the partner that passes offers on to the agent. */
export function MakeAnOfferCard({
  propertyDetail: listing,
}: {
  propertyDetail: ListingDetailRecord
}) {
  const subscriberId = useAppSelector(({ login }) => login.profile.subscriberId)
  const [isDisabled, setIsDisabled] = useState(false)
  const isShown = isShowMakeAnOfferButton(listing)

  useEffect(() => {
    if (isShown) displayMakeAnOfferTrackEvent(listing)
  }, [isShown, listing])

  const makeOffer = async () => {
    const isHere = NavigationService.noteScreen()
    const visitor = await getAnalyticsRecord(subscriberId, customUrl.listings, 'ListingsDetails')
    const url = await fetchMakeAnOfferLink(
      getOfferRequest(listing, transformAnalyticsRecord(visitor) ?? undefined),
      {
        Authorization: `api_key ${apiConstants.makeAnOfferAPIKey}`,
        'Content-Type': 'application/json',
      },
    )
    listingsClickMakeAnOffer(listing)
    if (url && isHere()) NavigationService.navigate(RouteNames.commonWebView, { url })
  }

  const onPress = () => {
    setIsDisabled(true)
    requestAnimationFrame(() =>
      guarded('/MakeOfferButton/onPressMakeAnOffer', makeOffer).then(() => setIsDisabled(false)),
    )
  }

  if (!isShown) return null
  return (
    <ContentCard leftIconName={iconConstants.coinshandNew} titleText={AppStrings.makeOffer}>
      <View style={styles.body}>
        <Step iconName={iconConstants.clock} text="5 minutes to complete" />
        <Step iconName={iconConstants.passport} text="Your licence or passport" />
        <View style={styles.notice}>
          <Icon iconName={iconConstants.infoCircleNew} size={22} color={AppColors.primary} />
          <View style={styles.noticeTexts}>
            <TextView title={AppStrings.noBiddingOffer} style={styles.noticeTitle} />
            <TextView title={AppStrings.noBiddingOfferDescription} style={styles.noticeText} />
          </View>
        </View>
        <Button
          buttonTitle={AppStrings.makeOffer}
          rightIconName={iconConstants.coinshand2}
          rightIconSize={24}
          rightIconColor={AppColors.white}
          isDisabled={isDisabled}
          aria-busy={isDisabled}
          containerStyle={getBlurEffect(styles.button, isDisabled)}
          onPress={onPress}
        />
      </View>
    </ContentCard>
  )
}

const Step = ({ iconName, text }: { iconName: IconName; text: string }) => (
  <View style={styles.step}>
    <Icon iconName={iconName} size={24} color={AppColors.primary} />
    <TextView title={text} style={styles.stepText} />
  </View>
)

const styles = StyleSheet.create({
  body: { gap: 16, marginTop: 24, marginHorizontal: 16 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  stepText: { fontSize: 16, lineHeight: 20 },
  notice: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: AppColors.bubbles,
  },
  noticeTexts: { flex: 1, gap: 4 },
  noticeTitle: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  noticeText: { fontSize: 14, lineHeight: 20 },
  button: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 8,
    height: 40,
    paddingVertical: 0,
  },
})
