import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { EAlertTypes } from '#/core/enums'
import { AsyncfetchSavedSearch } from '#/features/home/home-slice'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Breathing } from '#/ui/states/Breathing'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { cardListProps, FailedList } from './card-list'
import { SearchCard } from './SearchCard'
import { searchesAndAlertsPageView } from './searches-and-alerts-analytics'

/** The searches that the user has saved. Those asked in words are listed elsewhere. */
export function SaveSearches() {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isLoading = useAppSelector(({ Home }) => Home.savedSearchLoading)
  const hasFailed = useAppSelector(({ Home }) => Home.savedSearchFailed)
  const filters = useAppSelector(({ Home }) => Home.SavedSearch.filters)
  const searches = filters.filter(
    ({ alertType, content }) => alertType !== EAlertTypes.aiSearch && !content,
  )

  useEffect(() => {
    if (isFocused) dispatch(AsyncfetchSavedSearch())
  }, [isFocused, dispatch])

  useEffect(() => {
    searchesAndAlertsPageView({
      title: AppStrings.saveSearchMatomo,
      name: 'Saved Searches',
      path: 'saved-searches/',
    })
  }, [])

  // A list that is there stays while it is read again, as after each change of a card.
  if (isLoading && !searches.length) return <Skeleton />
  if (hasFailed && !searches.length) {
    return <FailedList onTryAgain={() => dispatch(AsyncfetchSavedSearch())} />
  }
  return (
    <FlatList
      data={searches}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <SearchCard cardDetails={item} />}
      ListEmptyComponent={
        <EmptyScreen
          iconName={iconConstants.home03}
          size={30}
          viewBox="0 0 24 24"
          primaryText={AppStrings.noSavedSearchesFound}
          containerStyle={styles.nothing}
        />
      }
      bounces={searches.length > 0}
      {...cardListProps}
    />
  )
}

const Skeleton = () => (
  <Breathing style={styles.skeleton}>
    {[0, 1, 2, 3, 4].map((card) => (
      <View key={card} style={styles.card}>
        {[16, 12, 14, 20].map((height) => (
          <View key={height} style={[styles.bar, { height }]} />
        ))}
      </View>
    ))}
  </Breathing>
)

const styles = StyleSheet.create({
  skeleton: { gap: 12, padding: 12 },
  nothing: { flexGrow: 1 },
  card: { gap: 12, padding: 12, borderWidth: 1, borderRadius: 12, borderColor: AppColors.secondry },
  bar: { borderRadius: 4, backgroundColor: AppColors.grayShade1 },
})
