/*
 * Shows a card that offers a building report and opens a bottom sheet with the details. Pressing
 * the button opens the sheet at once and asks the provider meanwhile; the sheet shows a loading
 * state until the answer is stored here and handed to BybCard. Continuing from the sheet closes it
 * and opens the purchase page in the app's web view. Listings for which hasReport says no get
 * nothing.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { beforeYouBuy } from '#/features/forms/listing/listing-enquiries'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { HIDE_HEADER_FOOTER } from '#/theme/web-links'
import { Button } from '#/ui/controls/Button'
import { getListingFullAddress } from '#/ui/display/common-helpers'
import {
  actionSheetType,
  CustomBottomSheet,
  useCustomBottomSheet,
} from '#/ui/overlays/CustomBottomSheet'
import { ContentCard } from '#/ui/sections/ContentCard'
import { TextView } from '#/ui/text/TextView'
import { beforeYouBuyTrackEvent, bybEventAction } from '../listing-analytics'
import { BybCard, BybLogo } from './BybCard'
import { type BybReportRecord, getReportRequest, getReportTitle, hasReport } from './before-you-buy'

type Props = { propertyDetail: ListingDetailRecord }

/** Offers the inspection report of an outside provider. */
export function BeforeYouBuy({ propertyDetail: listing }: Props) {
  const [sheet, { setCurrentSheet, snapToIndex, closeSheet, onChange }] = useCustomBottomSheet()
  const [bybData, setBybData] = useState<BybReportRecord>()
  const [isLoading, setIsLoading] = useState(false)
  // Stands after the hooks, since React needs them called in the same order on each render.
  if (!hasReport(listing)) return null

  const { report_type, is_instigated } = listing.beforeYouBuyReport ?? {}

  const loadReport = async () => {
    // The data is stored before loading ends, so the sheet does not pass through its failure state
    // when a report has arrived.
    setBybData(await beforeYouBuy<BybReportRecord>(getReportRequest(listing)))
    setIsLoading(false)
  }

  const onPressSheetOpen = () =>
    guarded('/BeforeYouBuy/onPressSheetOpen', () => {
      // Set before the sheet opens, so that it starts with the skeleton and not with the failure
      // text or the report of an earlier press.
      setIsLoading(true)
      setCurrentSheet(actionSheetType.beforeYouBuy)
      snapToIndex()
      // Not awaited: the tracking below goes out without waiting for the provider. The loading has
      // a guard of its own because it ends after this handler has returned.
      guarded('/beforeYouBuy', loadReport)
      beforeYouBuyTrackEvent(
        listing,
        is_instigated
          ? bybEventAction.bybDownloadReportMatomo
          : bybEventAction.bybRequestInspectionMatomo,
      )
    })

  const onPressContinue = () =>
    guarded('/BybCard/onPressContinue', () => {
      beforeYouBuyTrackEvent(listing, bybEventAction.bybPurchaseLinkClickMatomo)
      closeSheet()
      // Without a purchase link, the general page for buyers opens instead.
      openPage(bybData?.purchase_link || buyersPage)
    })

  return (
    <>
      <ContentCard
        leftIconName={iconConstants.downloadReport}
        titleText={getReportTitle(report_type)}
      >
        <View style={styles.body}>
          <View style={styles.box}>
            <BybLogo width={192} height={60} />
            <TextView title={AppStrings.bybInfo} style={styles.text} />
            <Button
              buttonTitle={is_instigated ? AppStrings.downloadReport : AppStrings.requestInspection}
              containerStyle={styles.button}
              onPress={onPressSheetOpen}
            />
          </View>
          <Text style={styles.text}>
            {AppStrings.bybDisclaimer}{' '}
            <Text
              style={styles.link}
              role="link"
              onPress={() => guarded('/BeforeYouBuy/onPressTerms', () => openPage(buyersPage))}
            >
              {AppStrings.bybTermText}
            </Text>
          </Text>
        </View>
      </ContentCard>
      <CustomBottomSheet
        ref={sheet}
        label="Before You Buy"
        handleSheetChanges={onChange}
        backgroundColor={AppColors.white}
      >
        <BybCard
          bybData={bybData}
          isLoading={isLoading}
          address={getListingFullAddress(listing)}
          onPressContinue={onPressContinue}
        />
      </CustomBottomSheet>
    </>
  )
}

/**
 * Defined below the component, which is fine because it is read on a press, long after the module
 * has loaded.
 */
const buyersPage = `${AppStrings.bybTermsLink}${HIDE_HEADER_FOOTER}`

const openPage = (url: string) => NavigationService.navigate(RouteNames.commonWebView, { url })

const styles = StyleSheet.create({
  body: { gap: 16, marginTop: 24, marginHorizontal: 16 },
  box: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: AppColors.bybCardBgColor },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackColor,
  },
  link: { color: AppColors.primary },
  button: { alignSelf: 'stretch', justifyContent: 'center', height: 48 },
})
