import { StyleSheet, View } from 'react-native'
import type { OrbelDetailRecord, PartnerDisclaimer } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { EDisclaimerPageType } from '#/shell/partner-disclaimer'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { PartnerTexts } from '#/ui/estimates/PartnerTexts'
import { HalvoLogo } from '#/ui/pictures/HalvoLogo'
import { ThirdPartyLogo } from '#/ui/pictures/ThirdPartyLogo'
import { InformationPanel } from '#/ui/sections/InformationPanel'
import { RenderHtmlText } from '#/ui/text/RenderHtmlText'
import { TextView } from '#/ui/text/TextView'

type Estimate = Maybe<Pick<OrbelDetailRecord, 'clDisclaimers' | 'isAlternatePage' | 'state'>>

/** The logo of the partner behind an estimate; that of the texts fetched last where it has none. */
export function usePartnerLogo(estimate: Estimate): string {
  const fetchedLast = useAppSelector((state) => state.ClDisclaimers.partnerDisclaimersLogo)
  return estimate?.clDisclaimers?.partnerDisclaimersLogo || fetchedLast
}

/** What an estimate is, in the words of the partner who makes it. */
export const PropertyEstimationModal = ({ estDetails }: { estDetails: Estimate }) => (
  <PartnerTexts
    own={estDetails?.clDisclaimers ?? undefined}
    pageType={EDisclaimerPageType.orbelDetail}
    state={estDetails?.state ?? ''}
    isUsable={(texts) => Boolean(texts.propertyPriceEstimator)}
  >
    {(texts) => <Information texts={texts} estDetails={estDetails} />}
  </PartnerTexts>
)

function Information({ texts, estDetails }: { texts: PartnerDisclaimer; estDetails: Estimate }) {
  const logo = usePartnerLogo(estDetails)
  const { propertyPriceEstimator = {}, disclaimerSource } = texts
  const { heading, bodyText, copyright, anzCopyright, stateCopyright, absData } =
    propertyPriceEstimator
  const notices = [copyright, anzCopyright, stateCopyright, absData].filter(
    (notice) => notice !== undefined,
  )

  return (
    <InformationPanel title={heading}>
      {!estDetails?.isAlternatePage && <Html html={bodyText} />}
      {notices.map((notice) => (
        <View key={notice.heading ?? notice.bodyText} style={styles.notice}>
          <TextView title={notice.heading} style={styles.heading} role="heading" />
          <Html
            html={notice.bodyText}
            linkColor={notice === absData ? AppColors.quaternary : undefined}
          />
        </View>
      ))}
      <Html html={disclaimerSource?.heading} />
      <View style={styles.logos}>
        <HalvoLogo />
        <ThirdPartyLogo isAtEnd imageSource={{ uri: logo }} aria-label="Data partner" />
      </View>
    </InformationPanel>
  )
}

type HtmlProps = { html?: string; linkColor?: string }

const Html = ({ html, linkColor = AppColors.primary }: HtmlProps) => (
  <RenderHtmlText
    htmlSource={{ html }}
    textStyle={text}
    tagsStyles={{ p: paragraph, a: { color: linkColor, textDecorationLine: 'none' } }}
  />
)

const text = { fontSize: 16, lineHeight: 22 }
const paragraph = { marginTop: 0, marginBottom: 8 }

const styles = StyleSheet.create({
  notice: { gap: 8 },
  heading: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, lineHeight: 26 },
  logos: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
