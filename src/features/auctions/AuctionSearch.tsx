/*
 * Shows the auction results of the suburbs named in the route's parameters. The parameters give
 * both the request and the key under which the store keeps its answer; the page is drawn from that
 * entry. Results are loaded again on each focus and dropped when the screen goes away. A new
 * search from here pushes another screen with its own parameters, along with the text that was
 * typed.
 */
import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useOpenPage } from '#/features/locations/use-open-page'
import { NavigationService } from '#/shell/navigation'
import { RouteNames, type Routes } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { DividerView } from '#/ui/sections/DividerView'
import { ScreenLoadingSkeleton } from '#/ui/states/ScreenLoadingSkeleton'
import { TextView } from '#/ui/text/TextView'
import { AgenciesButton } from './AgenciesButton'
import { AuctionAlerts } from './AuctionAlerts'
import { AuctionPage } from './AuctionPage'
import { getChosenSuburbs } from './auction-params'
import type { SuburbAuctionRecord } from './auction-records'
import { getAuctionBySuburb, suburbsKey, updateRemoveAuction } from './auction-slice'
import { ClearingRates } from './ClearingRates'
import { HomesForSale } from './HomesForSale'
import { NoResults } from './NoResults'
import { SuburbProfile } from './SuburbProfile'
import { SurroundingSuburbs } from './SurroundingSuburbs'

/** How the latest auctions went in the chosen suburbs. */
export function AuctionSearch() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.auctionSearch>>()
  const dispatch = useAppDispatch()
  const locations = getChosenSuburbs(params?.locations)
  // The selector and `useOpenPage` have to use the same key, or the screen would hold one entry
  // and draw another.
  const page = useAppSelector(({ auction }) => auction.auctionBySuburb[suburbsKey(locations)])
  useOpenPage(getAuctionBySuburb, suburbsKey(locations))
  useStatusBarEffect(false)
  // After `useOpenPage`, which has to let go of the results first.
  useEffect(
    () => () => {
      // Nothing happens on mount. `dispatch` stays the same, so this cleanup runs when the screen
      // is removed, not when it is merely covered by another.
      dispatch(updateRemoveAuction())
    },
    [dispatch],
  )

  // The suburbs are worked out again from `params`, which keeps the `locations` of the render out
  // of the dependencies. The callback thus changes with the parameters, and a change while in
  // focus loads anew.
  const load = useCallback(() => {
    const { locations, searchText } = params ?? {}
    // The braces matter: returning the result of the dispatch would hand `useFocusEffect`
    // something that is not a cleanup function.
    dispatch(getAuctionBySuburb({ locations: getChosenSuburbs(locations), searchText }))
  }, [dispatch, params])
  useFocusEffect(load)

  // An entry that does not exist yet counts as loading. Once there is data or a failure the page
  // stays up during reloads.
  if (!page?.data && !page?.hasFailed) return <ScreenLoadingSkeleton skeletonHeights={skeleton} />
  // After a failure the suburbs are withheld even if older data is stored, so the list is empty
  // and offers `load` as the retry.
  return (
    <AuctionPage
      heading={AppStrings.auctionResultsSearchHeading}
      locations={locations}
      suburbs={page.hasFailed ? [] : (page.data ?? [])}
      isLoading={page.isLoading}
      passesSearchText
      renderTop={(suburb) => <SuburbTop results={suburb} />}
      renderBottom={(suburb) => <SuburbBottom results={suburb} />}
      empty={<NoResults hasFailed={page.hasFailed} onTryAgain={load} />}
      footer={
        <Button
          buttonTitle={AppStrings.viewAllVictorianAuctionResults}
          buttonTitleStyle={styles.allText}
          containerStyle={styles.all}
          onPress={() => NavigationService.navigate(RouteNames.auctionHome)}
        />
      }
    />
  )
}

const skeleton = [250, 140, 90, 90, 90, 20, 20]

type SuburbProps = { results: SuburbAuctionRecord }

function SuburbTop({ results }: SuburbProps) {
  const { Suburb, locationRecords, auctionResultSummary } = results
  // Empty parts are dropped before joining: "Altona" and "VIC" give "Altona, VIC", and without a
  // state there is no stray comma.
  const place = [placeName(Suburb), locationRecords?.state].filter(Boolean).join(', ')
  // Each part has its own condition. The heading and alerts need a suburb name, while the rates
  // follow the flag in the summary. The text about no data belongs here because a suburb without
  // sales is still a section of the list, so the page's own `empty` does not appear for it.
  return (
    <View style={styles.top}>
      {Suburb ? (
        <View>
          <TextView
            title={`${place} ${AppStrings.auctionResults}`}
            style={styles.heading}
            role="heading"
          />
          <TextView title={auctionResultSummary?.lastRefreshedDataAt} style={styles.refreshed} />
        </View>
      ) : null}
      {auctionResultSummary?.isShowAuctionStats && (
        <ClearingRates week={auctionResultSummary.mostRecentWeek} />
      )}
      {Suburb ? <AuctionAlerts suburb={locationRecords} /> : null}
      {results.SuburbResults?.length ? null : (
        <TextView title={AppStrings.noDataFound} style={styles.nothing} />
      )}
    </View>
  )
}

/**
 * Drawn for every suburb, with or without sales. `HomesForSale` takes the whole record because it
 * needs the listings as well as the location.
 */
const SuburbBottom = ({ results }: SuburbProps) => (
  <>
    <SuburbProfile suburb={results.locationRecords} />
    <AgenciesButton title={AppStrings.realEstateAgencies} suburb={results.locationRecords} />
    <HomesForSale results={results} />
    <SurroundingSuburbs suburb={results.locationRecords} />
    <DividerView containerStyle={styles.divider} />
  </>
)

const styles = StyleSheet.create({
  top: { gap: 20, marginTop: 4 },
  heading: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 20, lineHeight: 24 },
  refreshed: { marginTop: 3, fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  nothing: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  divider: { marginVertical: 24 },
  all: { alignSelf: 'stretch', justifyContent: 'center', minHeight: 48, marginBottom: 34 },
  allText: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, textAlign: 'center' },
})
