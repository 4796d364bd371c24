import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useOpenPage } from '#/features/locations/use-open-page'
import { firstLetterCapital } from '#/features/search/address-display'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { DividerView } from '#/ui/DividerView'
import { FaqAccordion } from '#/ui/FaqAccordion'
import { ScreenLoadingSkeleton } from '#/ui/ScreenLoadingSkeleton'
import { useStatusBarEffect } from '#/ui/status-bar'
import { Tabs } from '#/ui/Tabs'
import { TextView } from '#/ui/TextView'
import { AgenciesButton } from './AgenciesButton'
import { AuctionAlerts } from './AuctionAlerts'
import { AuctionPage } from './AuctionPage'
import { trackAuctionAlphabetPageViewPost } from './auction-analytics'
import { auctionQuestions } from './auction-questions'
import type { SuburbAuctionRecord } from './auction-records'
import {
  Alphabets,
  fetchAuctionLandingPage,
  getAuctionSearchByAlphabet,
  updateAuctionByalphabet,
  wholeState,
} from './auction-slice'
import { ClearingRates } from './ClearingRates'
import { NoResults } from './NoResults'
import { AuctionBranding, SubFooter } from './PartnerCredit'
import { SurroundingSuburbs } from './SurroundingSuburbs'

/** How the latest auctions went in Victoria. */
export function AuctionResultsHome() {
  const dispatch = useAppDispatch()
  const { auctionLandingPage, auctionSearchByAlphabet, selectedTab } = useAppSelector(
    ({ auction }) => auction,
  )
  const state = auctionLandingPage[wholeState]
  const letter = auctionSearchByAlphabet[selectedTab]
  useOpenPage(getAuctionSearchByAlphabet, selectedTab)
  useStatusBarEffect(false)

  // Whoever comes back finds the letter and the place that they left.
  const refresh = useEffectEvent(() => {
    let isInFront = true
    Promise.all([
      dispatch(fetchAuctionLandingPage()),
      dispatch(getAuctionSearchByAlphabet(selectedTab)),
    ]).then(() => {
      if (isInFront) trackAuctionAlphabetPageViewPost(selectedTab)
    })
    return () => {
      isInFront = false
    }
  })
  useFocusEffect(useCallback(() => refresh(), []))

  if (!state?.data && !state?.hasFailed) {
    return <ScreenLoadingSkeleton skeletonHeights={pageSkeleton} />
  }
  return (
    <AuctionPage
      heading={AppStrings.auctionResultHeader}
      subHeading={AppStrings.headingsectiontext}
      suburbs={letter?.data ?? []}
      renderTop={({ Suburb, locationRecords }) => (
        <>
          <TextView title={firstLetterCapital(Suburb)} style={styles.suburb} role="heading" />
          <AuctionAlerts suburb={locationRecords} />
        </>
      )}
      renderBottom={(suburb) => <SuburbBottom results={suburb} />}
      empty={
        letter?.isLoading ? (
          <ScreenLoadingSkeleton
            skeletonHeights={letterSkeleton}
            backgroundColor={AppColors.whiteShade1}
          />
        ) : (
          <NoResults
            hasFailed={letter?.hasFailed}
            onTryAgain={() => dispatch(getAuctionSearchByAlphabet(selectedTab))}
          />
        )
      }
      footer={
        <>
          <AuctionBranding />
          <FaqAccordion faqTitle={AppStrings.faqtext} questions={auctionQuestions} />
        </>
      }
    >
      {state.data ? (
        <ClearingRates week={state.data.mostRecentWeek} />
      ) : (
        <NoResults hasFailed onTryAgain={() => dispatch(fetchAuctionLandingPage())} />
      )}
      <SuburbTabs />
    </AuctionPage>
  )
}

const pageSkeleton = [250, 140, 90, 90, 90, 20, 20]
const letterSkeleton = [10, 20, 20]

/** The letters that the names of the suburbs begin with. */
function SuburbTabs() {
  const dispatch = useAppDispatch()
  const selectedTab = useAppSelector(({ auction }) => auction.selectedTab)

  const choose = (index: number) => {
    const letter = Alphabets[index]
    if (!letter || letter === selectedTab) return
    trackAuctionAlphabetPageViewPost(letter)
    dispatch(updateAuctionByalphabet(letter))
    dispatch(getAuctionSearchByAlphabet(letter))
  }

  return (
    <View style={styles.letters}>
      <TextView title={AppStrings.ViewSuburbsbyAtoZ} style={styles.heading} role="heading" />
      <View style={styles.strip}>
        <Tabs
          data={Alphabets}
          onClick={choose}
          selectedTab={Alphabets.indexOf(selectedTab)}
          isMarginRight={20}
        />
      </View>
      <SubFooter />
    </View>
  )
}

const SuburbBottom = ({ results }: { results: SuburbAuctionRecord }) => (
  <>
    <SurroundingSuburbs suburb={results.locationRecords} />
    <AgenciesButton title={AppStrings.viewAgenciesInsuburb} suburb={results.locationRecords} />
    <DividerView containerStyle={styles.divider} />
  </>
)

const styles = StyleSheet.create({
  letters: { marginTop: 32 },
  heading: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 20, lineHeight: 24 },
  strip: {
    marginTop: 12,
    marginHorizontal: -16,
    marginBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: AppColors.secondryDark,
  },
  suburb: {
    marginVertical: 16,
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 24,
  },
  divider: { marginTop: 25, marginBottom: 8 },
})
