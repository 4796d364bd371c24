/*
 * Shows a home's energy rating in two places: a strip near the top that scrolls down, and the full
 * card with ring, accuracy, state average and links. Both ask the same helper whether the listing
 * has a score to show, so they appear and vanish together. They are tied by the name of a scroll
 * anchor, which the card registers and the strip scrolls to. Colours, accuracy and number texts
 * come from home-energy, and presses are reported to the listing analytics.
 */
import { StyleSheet, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { Touchable } from '#/ui/controls/Touchable'
import { InfoTooltip } from '#/ui/overlays/InfoTooltip'
import { Icon } from '#/ui/pictures/Icon'
import { ThirdPartyLogo } from '#/ui/pictures/ThirdPartyLogo'
import { useScrollAnchor, useScrollToSection } from '#/ui/scrolling/scroll-anchors'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import { ContentCard } from '#/ui/sections/ContentCard'
import { TextView } from '#/ui/text/TextView'
import { TwoColorText } from '#/ui/text/TwoColorText'
import {
  clickHomeEnergyImproveScore,
  clickHomeEnergyWhatsBehindScore,
  listingHomeCTAEnergyTrackEvent,
  trackClickAccuracyLevel,
} from '../listing-analytics'
import { CircularProgress } from './CircularProgress'
import {
  formatToOneDecimal,
  getAccuracyLevel,
  getHomeEnergyColor,
  getScoreText,
} from './home-energy'

export { EAccuracyStatus } from './home-energy'

/**
 * Both exported components take the whole listing, as the analytics calls need it besides the
 * score.
 */
type Props = { propertyDetail: ListingDetailRecord }

/**
 * The listing's flag has to be on as well: a score that is present but not meant to be shown
 * counts as none.
 */
const getEnergyScore = ({ showHomeEnergyScore, homeEnergyScore }: ListingDetailRecord) =>
  showHomeEnergyScore ? homeEnergyScore : undefined

/** Leads from the top of the page down to the score. */
export function HomeEnergyCTA({
  propertyDetail: listing,
  scrollToPosition,
}: Props & { scrollToPosition: ScrollToPosition }) {
  const scrollToSection = useScrollToSection(scrollToPosition)
  // Comes after the hook, which has to run on each render whether or not there is a score.
  if (!getEnergyScore(listing)) return null

  const onPress = () =>
    guarded('/ListingHeader/homeEnergyLayout', () => {
      // The name must match the one given to useScrollAnchor in HomeEnergyScore, or the press
      // finds no section to scroll to.
      scrollToSection('homeEnergyLayout')
      listingHomeCTAEnergyTrackEvent(listing)
    })

  return (
    <Touchable style={styles.callToAction} onPress={onPress}>
      <Assessor />
      <TextView
        title={AppStrings.DiscoverTheEnergyPerformanceOfThisHome}
        containerStyle={styles.callText}
        style={styles.text}
      />
      <Icon iconName={iconConstants.chevronright} size={24} />
    </Touchable>
  )
}

/** Below this a home is worth improving. */
const goodScore = 6

/** How well a home keeps energy, out of ten. */
export function HomeEnergyScore({ propertyDetail: listing }: Props) {
  // Called before the early return to keep the order of hooks steady. The returned handler goes to
  // the card below, whose layout tells the anchor where the section lies.
  const onLayout = useScrollAnchor('homeEnergyLayout')
  const energy = getEnergyScore(listing)
  if (!energy) return null

  const { score, averageScoreForState } = energy
  // Made from the score as it came, perhaps missing, whereas the ring further down takes a missing
  // score as 0.
  const scoreText = getScoreText(score)
  // May be undefined, which is why its text and colour are read with ?. below and the tooltip
  // reports its opening only when a level is known.
  const accuracy = getAccuracyLevel(energy.confidenceBenchmark)

  const onPressImproveScore = () =>
    guarded('/HomeEnergyScore/onPressImproveScore', () => {
      // The event is sent before the page changes, and the same holds for the link about what lies
      // behind the score.
      clickHomeEnergyImproveScore(listing)
      openPage(WebLinks.homeEnergyScoreHowToBoostTheScoreLink)
    })

  const onPressBehindScore = () => {
    clickHomeEnergyWhatsBehindScore(listing)
    openPage(WebLinks.homeEnergyScoreLink)
  }

  // The ring keeps grey for its first two seconds, while the number in it has its colour from the
  // start. The link to improve the score needs a real number below goodScore: 5.9 and even 0 show
  // it, 6 and a missing score do not.
  return (
    <ContentCard
      leftIconName={iconConstants.homeEnergy}
      titleText={AppStrings.homeEnergy}
      onHandleLayout={onLayout}
    >
      <View style={styles.body}>
        <View style={styles.accuracy}>
          <TextView title={accuracy?.text} style={[styles.smallText, { color: accuracy?.color }]} />
          <InfoTooltip
            text={AppStrings.accuracyMessage}
            size={18}
            color={accuracy?.color}
            onOpen={() => accuracy && trackClickAccuracyLevel(listing, accuracy.eventName)}
          />
        </View>
        <CircularProgress
          value={score ?? 0}
          maxValue={10}
          text={getScoreText(score ?? 0)}
          color={getHomeEnergyColor(energy.scoreBenchmark)}
          delayColorChange={2000}
        />
        <View style={[styles.box, styles.scoreBox]}>
          <View style={styles.line}>
            <TextView title={AppStrings.CurrentScore} style={styles.text} />
            <TextView title={scoreText} style={styles.score} />
          </View>
          {typeof score === 'number' && score < goodScore && (
            <TwoColorText
              firstText={AppStrings.seeHowTo}
              secondText={AppStrings.improveThisScore}
              firstTextstyle={styles.text}
              secondTextstyle={styles.link}
              onPress={onPressImproveScore}
            />
          )}
        </View>
        <View style={[styles.box, styles.averageBox, styles.line]}>
          <TextView title={AppStrings.stateAverage} style={styles.text} />
          <TextView title={formatToOneDecimal(averageScoreForState)} style={styles.score} />
          <InfoTooltip text={AppStrings.stateAverageMessage} />
        </View>
        <View style={styles.footer}>
          <Assessor />
          <Touchable accessibilityRole="link" onPress={onPressBehindScore}>
            <TextView title={AppStrings.WhatBehindTheScore} style={[styles.text, styles.link]} />
          </Touchable>
        </View>
      </View>
    </ContentCard>
  )
}

/**
 * Names the body behind the rating; used both in the strip and at the foot of the card.
 */
const Assessor = () => (
  <View>
    <TextView title={AppStrings.homeEnergyprovidedBy} style={styles.providedBy} />
    <ThirdPartyLogo
      imageSource={{ uri: ConstImages.homeEfficiency }}
      containerStyle={styles.logoBox}
      imageStyle={styles.logo}
      aria-label="HEA"
    />
  </View>
)

/**
 * Opens web pages inside the app, on the shared web view screen.
 */
const openPage = (url: string) => NavigationService.navigate(RouteNames.commonWebView, { url })

/**
 * In the strip the text takes the free width with flex: 1, which pushes the arrow to the right
 * edge. The two boxes share padding and corners through one style and add their own background, so
 * a change to box alters both. Link is laid over text in the footer and therefore has to come
 * second in the array, or the black would win.
 */
const styles = StyleSheet.create({
  callToAction: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    marginTop: 8,
    backgroundColor: AppColors.white,
  },
  callText: { flex: 1 },
  body: { gap: 16, marginTop: 16, marginHorizontal: 16 },
  accuracy: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  box: { padding: 16, borderRadius: 8 },
  scoreBox: { gap: 4, backgroundColor: AppColors.whiteShade1 },
  averageBox: { backgroundColor: AppColors.bubbles },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    lineHeight: 20,
    color: AppColors.blackColor,
  },
  smallText: { fontSize: 14, lineHeight: 20 },
  score: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 19, lineHeight: 24 },
  link: { color: AppColors.primary },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  providedBy: { fontSize: 12, lineHeight: 16, color: AppColors.iconColor },
  logoBox: { marginVertical: 4 },
  logo: { width: 76.17 },
})
