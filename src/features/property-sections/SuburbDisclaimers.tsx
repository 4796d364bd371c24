import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { DisclaimerLevel, PartnerDisclaimer } from '#/core/records'
import { EDisclaimerPageType } from '#/shell/partner-disclaimer'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { PartnerTexts } from '#/ui/estimates/PartnerTexts'
import {
  actionSheetType,
  CustomBottomSheet,
  useCustomBottomSheet,
} from '#/ui/overlays/CustomBottomSheet'
import { InformationPanel } from '#/ui/sections/InformationPanel'
import { RenderHtmlText } from '#/ui/text/RenderHtmlText'
import { TextView } from '#/ui/text/TextView'
import { DisclaimerInfo } from './DisclaimerInfo'

type Props = {
  /** The partner's texts that came with the page; without them those fetched last stand. */
  disclaimerInfo?: PartnerDisclaimer
  /** Whose texts to ask for when there are none. */
  state: string
  pageType?: EDisclaimerPageType
  mainContainerStyle?: StyleProp<ViewStyle>
}

type Notices = NonNullable<PartnerDisclaimer['propertyPriceEstimator']>

/** How the trends of a suburb are worked out. */
export const SuburbTrendDisclaimer = (props: Props) => (
  <SuburbDisclaimer
    {...props}
    chooseNotices={({ suburbTrendsCopyright, stateCopyright }) => [
      { bodyText: suburbTrendsCopyright?.bodyText },
      stateCopyright,
    ]}
  />
)

/** Where the figures on the neighbours come from. */
export const SuburbNeighboursDisclaimer = (props: Props) => (
  <SuburbDisclaimer {...props} chooseNotices={({ absData }) => [absData]} />
)

type DisclaimerProps = Props & {
  chooseNotices: (notices: Notices) => (DisclaimerLevel | undefined)[]
}

function SuburbDisclaimer({
  disclaimerInfo,
  state,
  pageType = EDisclaimerPageType.listingDetail,
  mainContainerStyle,
  chooseNotices,
}: DisclaimerProps) {
  const [sheet, { snapToIndex, onChange, setCurrentSheet }] = useCustomBottomSheet()

  const open = () => {
    setCurrentSheet(actionSheetType.calculationDisclaimer)
    snapToIndex()
  }

  return (
    <>
      <DisclaimerInfo
        disclaimerText={AppStrings.calculationDisclaimer}
        iconSize={18}
        onPress={open}
        containerStyle={[styles.link, mainContainerStyle]}
      />
      <CustomBottomSheet
        ref={sheet}
        label={AppStrings.calculationDisclaimer}
        handleSheetChanges={onChange}
      >
        <PartnerTexts
          own={disclaimerInfo}
          pageType={pageType}
          state={state}
          isUsable={(texts) => Boolean(texts.propertyPriceEstimator)}
        >
          {({ propertyPriceEstimator: notices = {} }) => (
            <InformationPanel title={notices.heading} isBranded>
              {chooseNotices(notices).map(
                (notice) =>
                  notice?.bodyText && (
                    <View key={notice.bodyText}>
                      <TextView title={notice.heading} style={styles.heading} role="heading" />
                      <RenderHtmlText
                        htmlSource={{ html: notice.bodyText }}
                        textStyle={noticeText}
                        tagsStyles={tagsStyles}
                      />
                    </View>
                  ),
              )}
            </InformationPanel>
          )}
        </PartnerTexts>
      </CustomBottomSheet>
    </>
  )
}

const noticeText = { fontSize: 16, lineHeight: 22, color: AppColors.blackColor }

const tagsStyles = { p: { marginTop: 0, marginBottom: 8 } }

const styles = StyleSheet.create({
  link: { marginTop: 20 },
  heading: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
})
