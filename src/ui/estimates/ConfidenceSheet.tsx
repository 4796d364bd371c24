import { StyleSheet, View } from 'react-native'
import type { PartnerDisclaimer } from '#/core/records'
import { EDisclaimerPageType } from '#/shell/partner-disclaimer'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { getLevelColor } from '../display/common-helpers'
import { HalvoLogo } from '../pictures/HalvoLogo'
import { Icon } from '../pictures/Icon'
import { ThirdPartyLogo } from '../pictures/ThirdPartyLogo'
import { RenderHtmlText } from '../text/RenderHtmlText'
import { TextView } from '../text/TextView'
import { PartnerTexts } from './PartnerTexts'

type Props = {
  /** The texts that came with the page; without them they are asked for. */
  data?: PartnerDisclaimer
  /** Where the estimated home lies. */
  state: string
  /** Owners hand it to every content of their sheet; this one has nothing to press. */
  toggleModal?: () => void
}

/** What the confidence levels of an estimate mean, and whose data it is made of. */
export const ConfidenceRatingsAssignedModel = ({ data, state }: Props) => (
  <PartnerTexts
    own={data}
    pageType={EDisclaimerPageType.orbelDetail}
    state={state}
    isUsable={(texts) => getLevels(texts).length === 3}
    isRefreshed
  >
    {(texts) => <Explanation texts={texts} />}
  </PartnerTexts>
)

const getLevels = ({ confidence }: PartnerDisclaimer) =>
  [confidence?.highConfidence, confidence?.mediumConfidence, confidence?.lowConfidence].flatMap(
    (level) =>
      level?.heading && level.bodyText ? { heading: level.heading, text: level.bodyText } : [],
  )

function Explanation({ texts }: { texts: PartnerDisclaimer }) {
  const lastLogo = useAppSelector(({ ClDisclaimers }) => ClDisclaimers.partnerDisclaimersLogo)
  const { confidence, avmPrice, disclaimerSource, partnerDisclaimersLogo } = texts
  return (
    <View style={styles.sheet}>
      <Heading iconSize={26} title={confidence?.heading} />
      {getLevels(texts).map(({ heading, text }) => (
        <View key={heading}>
          <View style={styles.level}>
            <View style={[styles.dot, { backgroundColor: getLevelColor(heading).color }]} />
            <TextView
              title={`${heading} confidence`}
              containerStyle={styles.shrinking}
              style={styles.levelName}
            />
          </View>
          <TextView title={text} style={styles.text} />
        </View>
      ))}
      {confidence?.footerText ? (
        <TextView title={confidence.footerText} containerStyle={styles.below} style={styles.note} />
      ) : null}
      <View style={styles.priceHeading}>
        <Heading iconSize={24} title={avmPrice?.heading} />
      </View>
      <RenderHtmlText
        htmlSource={{ html: avmPrice?.bodyText }}
        textStyle={noteText}
        tagsStyles={tagStyles}
      />
      {disclaimerSource?.heading ? (
        <View style={styles.below}>
          <RenderHtmlText
            htmlSource={{ html: disclaimerSource.heading }}
            textStyle={noteText}
            tagsStyles={tagStyles}
          />
        </View>
      ) : null}
      <View style={styles.logos}>
        <HalvoLogo />
        <ThirdPartyLogo isAtEnd imageSource={{ uri: partnerDisclaimersLogo || lastLogo }} />
      </View>
    </View>
  )
}

const Heading = ({ iconSize, title }: { iconSize: number; title?: string }) => (
  <View style={styles.heading}>
    <Icon iconName={iconConstants.infoCircle} size={iconSize} color={AppColors.darkCerulean} />
    <TextView
      title={title}
      containerStyle={styles.shrinking}
      style={styles.headingText}
      role="heading"
    />
  </View>
)

const color = AppColors.darkCerulean

const noteText = { color }
const tagStyles = {
  p: { marginTop: 0, marginBottom: 8 },
  a: { color: AppColors.primary, fontWeight: '500', textDecorationLine: 'none' },
} as const

const styles = StyleSheet.create({
  sheet: { padding: 16, backgroundColor: AppColors.bubbles },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  headingText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, color },
  shrinking: { flexShrink: 1 },
  level: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 16 },
  dot: { width: 14, height: 14, borderRadius: 7 },
  levelName: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, color },
  text: { fontSize: 16, lineHeight: 24, color },
  below: { marginTop: 24 },
  note: { fontSize: 14, lineHeight: 20, color },
  priceHeading: { marginVertical: 24 },
  logos: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 15,
  },
})
