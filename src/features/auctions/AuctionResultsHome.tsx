/*
 * Shows the state's clearing rates, a strip of letters and the sales of the suburbs under the
 * selected letter. Each time the screen gains focus it goes back to the letter A and loads both
 * the landing page and that letter into the store, from which everything is drawn. Choosing
 * another letter goes through the strip, which reports and loads it itself. The page view for A is
 * reported here instead, once both loads are over.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useOpenPage } from '#/features/locations/use-open-page'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Tabs } from '#/ui/controls/Tabs'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { DividerView } from '#/ui/sections/DividerView'
import { FaqAccordion } from '#/ui/sections/FaqAccordion'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { ScreenLoadingSkeleton } from '#/ui/states/ScreenLoadingSkeleton'
import { TextView } from '#/ui/text/TextView'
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
  // The landing page and the letters are stored apart, each with its own data, loading and
  // failure, so one can fail and be retried while the other stays on show.
  const state = auctionLandingPage[wholeState]
  const letter = auctionSearchByAlphabet[selectedTab]
  useOpenPage(getAuctionSearchByAlphabet, selectedTab)
  useStatusBarEffect(false)

  // Serves as the key of the page: a new number makes React build the page afresh, which puts the
  // list back at the top and also drops a half-made search.
  const [restarts, setRestarts] = useState(0)

  // An effect event sees the values of the latest render, so after the wait this compares the
  // letter selected now, not the one from when loading began.
  const reportView = useEffectEvent(() => {
    // A letter that was chosen in the meantime has been reported, and is the one on show.
    if (selectedTab === firstLetter) trackAuctionAlphabetPageViewPost(firstLetter)
  })
  // As an effect event it can read the current letter without being a dependency. Otherwise each
  // change of letter would run the focus effect again and throw the reader back to A.
  const refresh = useEffectEvent(() => {
    let isInFront = true
    // `selectedTab` keeps its value from the last render during this call. Someone returning from
    // E is therefore still seen as coming from E in the check below, although A has just been set.
    dispatch(updateAuctionByalphabet(firstLetter))
    // The place that was scrolled to among another letter's suburbs means nothing among these.
    if (selectedTab !== firstLetter) setRestarts(restarts + 1)
    // Both loads start together, and the view is reported when the two are done, provided the
    // screen was not left meanwhile.
    Promise.all([
      dispatch(fetchAuctionLandingPage()),
      dispatch(getAuctionSearchByAlphabet(firstLetter)),
    ]).then(() => {
      if (isInFront) reportView()
    })
    // Handed on to `useFocusEffect`, which calls it when the screen loses focus or goes away.
    return () => {
      isInFront = false
    }
  })
  // The empty dependencies keep the callback the same between renders, so it runs on focus and not
  // after every render.
  useFocusEffect(useCallback(() => refresh(), []))

  // The skeleton stands until there is a first answer, good or bad. A later reload keeps the old
  // page in view.
  if (!state?.data && !state?.hasFailed) {
    return <ScreenLoadingSkeleton skeletonHeights={pageSkeleton} />
  }
  // A failed letter is passed as no suburbs, even if older ones are stored, so that `empty`
  // appears with its way to try again. `isLoading` follows the landing page; the loading of a
  // letter shows in `empty`, when it has no suburbs yet.
  return (
    <AuctionPage
      key={restarts}
      heading={AppStrings.auctionResultHeader}
      subHeading={AppStrings.headingsectiontext}
      suburbs={letter?.hasFailed ? [] : (letter?.data ?? [])}
      isLoading={state.isLoading}
      renderTop={({ Suburb, locationRecords }) =>
        Suburb ? (
          <>
            <TextView title={placeName(Suburb)} style={styles.suburb} role="heading" />
            <AuctionAlerts suburb={locationRecords} />
          </>
        ) : (
          <EmptyScreen primaryText={AppStrings.noDataFound} />
        )
      }
      renderBottom={(suburb) => (suburb.Suburb ? <SuburbBottom results={suburb} /> : null)}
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
      {state.data && !state.hasFailed ? (
        <ClearingRates week={state.data.mostRecentWeek} />
      ) : (
        <NoResults hasFailed onTryAgain={() => dispatch(fetchAuctionLandingPage())} />
      )}
      <SuburbTabs />
    </AuctionPage>
  )
}

const firstLetter = 'A'
const pageSkeleton = [250, 140, 90, 90, 90, 20, 20]
/**
 * Fills just the place of the suburbs, since the heading, rates and letters stay up while a letter
 * loads.
 */
const letterSkeleton = [10, 20, 20]

/** The letters that the names of the suburbs begin with. */
function SuburbTabs() {
  const dispatch = useAppDispatch()
  const selectedTab = useAppSelector(({ auction }) => auction.selectedTab)

  const choose = (index: number) => {
    const letter = Alphabets[index]
    // An index outside the alphabet gives undefined and is ignored. Pressing the selected letter
    // again neither reports nor loads anything.
    if (!letter || letter === selectedTab) return
    // Reported at the press, without waiting for the answer, which is why the focus load stays
    // silent about letters other than A.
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
          scrollContainer={styles.tabs}
        />
      </View>
      <SubFooter />
    </View>
  )
}

/**
 * Drawn for suburbs that have a name; the caller leaves it out for a record without one.
 */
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
    marginBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: AppColors.secondryDark,
  },
  tabs: { paddingHorizontal: 8 },
  suburb: {
    marginVertical: 16,
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 24,
  },
  divider: { marginTop: 25, marginBottom: 8 },
})
