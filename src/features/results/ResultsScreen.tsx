import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useInfiniteQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { ActivityIndicator, FlatList, Pressable, StyleSheet, Text, View } from 'react-native'
import type { SearchRoutes } from '#/features/search/search-routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { PrimaryButton } from '#/ui/PrimaryButton'
import { HomeCard } from './HomeCard'
import { HomesMap } from './HomesMap'
import { firstHomes, nextHomes } from './search-homes'

export function ResultsScreen({ route }: NativeStackScreenProps<SearchRoutes, 'Results'>) {
  const { location, saleMethod } = route.params
  const [isMap, setIsMap] = useState(false)

  const search = useInfiniteQuery({
    queryKey: ['homes', location, saleMethod],
    initialPageParam: [] as number[],
    queryFn: ({ pageParam: ids }) =>
      ids.length > 0 ? nextHomes(ids, saleMethod) : firstHomes({ location, saleMethod }),
    getNextPageParam: (_, pages) => {
      const { pins = [], size = 0 } = pages[0]?.found ?? {}
      const shown = pages.flatMap((page) => page.homes).length
      return shown < pins.length ? pins.slice(shown, shown + size).map((pin) => pin.id) : undefined
    },
  })
  const found = search.data?.pages[0]?.found

  if (search.isPending) {
    return <ActivityIndicator style={styles.middle} size="large" color={AppColors.primary} />
  }
  if (!found) {
    return (
      <View style={styles.middle}>
        <Text style={styles.note}>Oops! Something went wrong</Text>
        <PrimaryButton title="Try again" onPress={() => search.refetch()} />
      </View>
    )
  }
  if (found.pinsTotal === 0) {
    return (
      <View style={styles.middle}>
        <Text style={styles.note}>There are no homes here at the moment.</Text>
      </View>
    )
  }
  return (
    <View style={styles.screen}>
      {isMap ? (
        <HomesMap pins={found.pins} location={found.locationESRecords?.[0]} />
      ) : (
        <FlatList
          data={search.data?.pages.flatMap((page) => page.homes)}
          keyExtractor={(home) => `${home.entityType} ${home.id}`}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <HomeCard home={item} />}
          ListHeaderComponent={<Text style={styles.count}>{found.filterTotal} properties</Text>}
          onEndReached={() => {
            if (search.hasNextPage && !search.isFetching) search.fetchNextPage()
          }}
        />
      )}
      <Pressable role="button" style={styles.switch} onPress={() => setIsMap(!isMap)}>
        <Text style={styles.switchTitle}>{isMap ? 'List' : 'Map'}</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.tabbackground },
  middle: { flex: 1, justifyContent: 'center', gap: 16, padding: 32 },
  note: {
    textAlign: 'center',
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    color: AppColors.blackColor,
  },
  list: { gap: 16, padding: 16, paddingBottom: 96 },
  count: { fontFamily: FONT_FAMILY.GOLOS_MEDIUM, fontSize: 14, color: AppColors.subTitleGray },
  switch: {
    position: 'absolute',
    bottom: 24,
    alignSelf: 'center',
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 28,
    borderRadius: 24,
    backgroundColor: AppColors.primary,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.3)',
  },
  switchTitle: { fontFamily: FONT_FAMILY.GOLOS_MEDIUM, fontSize: 16, color: AppColors.white },
})
