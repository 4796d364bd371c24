/*
 * Draws a card for a listing's affordability tag, with a label, a tooltip, a title, a description
 * and one button. The tag picks the texts and the analytics event name, and decides what the
 * button does: the offer-ready tag only informs the caller and reports, while other tags open the
 * broker enquiry form. The user's purchasing power is loaded by an effect and serves only to fill
 * that form. An icon inside the title opens the web calculator instead.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { NumberedDimensions } from '#/analytics/dimensions'
import { EAnalyticsEventCategory } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent } from '#/analytics/tracker'
import { AffordabilityTagsAnalyticsService, ECalculatorPageType, useSharedService } from '#/core'
import { getListingDetailsMatomoApiParams } from '#/core/analytics/tracked-listing'
import { usePurchasingPowerData } from '#/core/calculators/usePurchasingPowerForPriceFilter'
import { EAffordabilityTag } from '#/core/enums'
import type { ListingDetailRecord } from '#/core/records'
import {
  Broker,
  HomeLoanInquiryPageSource,
  redirectToBrokerPage,
} from '#/features/forms/brokers/home-loan-brokers'
import { FORM_NAMES } from '#/features/forms/form-names'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { Button } from '#/ui/controls/Button'
import { Touchable } from '#/ui/controls/Touchable'
import { getAffordabilityTagMatomoEventName } from '#/ui/display/formats'
import { getSaleMethod } from '#/ui/display/listing-kinds'
import { AffordabilityTagLabel } from '#/ui/homes/AffordabilityTagLabel'
import { InfoTooltip } from '#/ui/overlays/InfoTooltip'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { getCalculatorMatomoDetails, getMatomoDetails } from '../listing-analytics-records'
import { getLoanDetails, getTagTexts } from './affordability-tags'

type Props = {
  propertyDetail: ListingDetailRecord
  /** Told first on every press of the button. */
  onPressAffordabilityTagsCTC?: () => void
  /** Told after every press of the tag. */
  onPressAffordabilityTags?: () => void
}

/** How the price stands to what the user can spend, and what to do next. */
export function AffordabilityTagCard({
  propertyDetail: listing,
  onPressAffordabilityTagsCTC,
  onPressAffordabilityTags,
}: Props) {
  const { analyticsService } = useSharedService()
  const { purchasingPowerData, fetchPurchasingPower } = usePurchasingPowerData()
  // Lets the effect call the fetch function of the latest render without depending on it; as a
  // dependency, a function rebuilt on each render would start a load each time.
  const load = useEffectEvent(fetchPurchasingPower)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new result loads the listing anew
  useEffect(() => {
    load()
  }, [listing])

  const tag = listing.affordabilityTag
  // Must stay below the hooks, since React needs the same hooks in the same order on every render.
  // A listing without a tag therefore still loads the purchasing power but draws nothing.
  if (!tag) return null

  // A tag without an entry gets blank texts, so the card is still drawn.
  const { title, description, button, tooltip } = getTagTexts(tag)
  const eventName = getAffordabilityTagMatomoEventName(tag)

  const tagAnalytics = new AffordabilityTagsAnalyticsService(analyticsService)
  // Built on each press and not on render. The const tuple fixes the number and order of the
  // values, which lets them be spread as arguments into the tag service's methods.
  const describe = () =>
    [
      EAnalyticsEventCategory.Listings,
      getCalculatorMatomoDetails(listing, true),
      eventName,
      customUrl.listings,
    ] as const

  // Dimensions passed in are spread last, so they win over the listing's own where the keys meet.
  // The offer-ready press passes none; the broker form supplies its own on submission.
  const reportOnPage = (action: string, dimensions?: NumberedDimensions) =>
    trackMatomoEvent({
      customEventCategory: AppStrings.listingEventCategory,
      customEventAction: action,
      customEventName: eventName,
      customInformation: { ...getListingDetailsMatomoApiParams(listing, true), ...dimensions },
      customUrl: customUrl.listings,
    })

  const onPressTag = () => {
    tagAnalytics.trackAffordabilityTagClickEvent(...describe())
    onPressAffordabilityTags?.()
  }

  const onPressButton = () => {
    onPressAffordabilityTagsCTC?.()
    // The press ends here for this tag: no form is opened, so any further move is up to
    // onPressAffordabilityTagsCTC, which has already run.
    if (tag === EAffordabilityTag.offerReady) {
      reportOnPage(AppStrings.viewEmailAgentEventAction)
      return
    }
    // Asked once per press and kept, so that the click event, the form and the later submission
    // event all name the same broker.
    const brokerPage = redirectToBrokerPage()
    const isZadizi = brokerPage === Broker.ZADIZI
    if (isZadizi) tagAnalytics.trackAffordabilityTagViewZadiziEnquiryCTAClickEvent(...describe())
    else tagAnalytics.trackAffordabilityTagViewDevadEnquiryCTAClickEvent(...describe())
    // A press before the purchasing power has arrived still opens the form, with maxPurchasePower
    // and the loan details undefined.
    NavigationService.navigate(RouteNames.formRenderer, {
      formId: FORM_NAMES.BROKER_ENQUIRY_FORM,
      formProps: {
        pageType: ECalculatorPageType.LISTING,
        pageSource: HomeLoanInquiryPageSource.LISTING_PAGE,
        matomoDetails: getMatomoDetails(listing, getSaleMethod(listing)),
        brokerPage,
        maxPurchasePower: purchasingPowerData?.maxPurchasingPower,
        isPurchasePower: true,
        loanDetails: getLoanDetails(purchasingPowerData),
        eventName,
        // Called later by the form, it still holds isZadizi from the press. With Broker.ZADIZI
        // chosen, the action is 'SubmitZadiziEnquiry'; any other broker gives
        // 'SubmitDevadEnquiry'.
        onSubmitExpertAdvice: (dimensions: NumberedDimensions) =>
          reportOnPage(isZadizi ? 'SubmitZadiziEnquiry' : 'SubmitDevadEnquiry', dimensions),
      },
    })
  }

  return (
    <View style={styles.section}>
      <View style={styles.card}>
        <View style={styles.tag}>
          <Touchable onPress={onPressTag}>
            <AffordabilityTagLabel affordabilityTag={tag} />
          </Touchable>
          <InfoTooltip text={tooltip} size={22} />
        </View>
        <Text style={styles.title}>
          {title}
          <Icon
            iconName={iconConstants.editTags}
            size={16}
            color={AppColors.infoCircleStroke}
            isDisabled={false}
            onPress={openCalculator}
            aria-label="Change what you can spend"
          />
        </Text>
        <TextView title={description} style={styles.description} />
        <Button buttonTitle={button} containerStyle={styles.button} onPress={onPressButton} />
      </View>
    </View>
  )
}

/**
 * Needs nothing from the component, so it lives outside it. Standing below its use is fine,
 * because it is read only when the component renders, after the module has loaded.
 */
const openCalculator = () =>
  NavigationService.navigate(RouteNames.commonWebView, {
    url: WebLinks.purchasingPowerCalculatorLink,
  })

const styles = StyleSheet.create({
  section: { padding: 16, backgroundColor: AppColors.white },
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  tag: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackColor,
  },
  description: { fontSize: 16, lineHeight: 22, color: AppColors.iconColor },
  button: { alignSelf: 'stretch', justifyContent: 'center', height: 42, paddingVertical: 0 },
})
