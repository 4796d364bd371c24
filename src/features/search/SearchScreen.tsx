import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useDeferredValue, useState } from 'react'
import { FlatList, Pressable, StyleSheet, Text, TextInput, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { LocationRecord } from '#/core/records/location'
import { signOut } from '#/features/account/session'
import { post } from '#/shell/requests'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import type { SaleMethod, SearchRoutes } from './search-routes'

const TABS: { title: string; saleMethod: SaleMethod }[] = [
  { title: 'Buy', saleMethod: 'Sale' },
  { title: 'Rent', saleMethod: 'Lease' },
  { title: 'Sold', saleMethod: 'Sold' },
]

const SHORTEST_SEARCH = 2

export function SearchScreen({ navigation }: NativeStackScreenProps<SearchRoutes, 'Search'>) {
  const insets = useSafeAreaInsets()
  const [saleMethod, setSaleMethod] = useState<SaleMethod>('Sale')
  const [text, setText] = useState('')
  const searchText = useDeferredValue(text.trim())
  const isSearching = searchText.length >= SHORTEST_SEARCH

  const suggestions = useQuery({
    queryKey: ['places', searchText],
    queryFn: ({ signal }) => findPlaces(searchText, signal),
    enabled: isSearching,
    placeholderData: keepPreviousData,
  })

  return (
    <View style={styles.screen}>
      <View style={[styles.header, { paddingTop: insets.top + 24 }]}>
        <View style={styles.top}>
          <Text style={styles.heading} role="heading">
            Find your next home
          </Text>
          <Pressable role="button" hitSlop={12} onPress={signOut}>
            <Text style={styles.signOut}>Sign out</Text>
          </Pressable>
        </View>
        <View style={styles.tabs} role="tablist">
          {TABS.map((tab) => {
            const isSelected = tab.saleMethod === saleMethod
            return (
              <Pressable
                key={tab.title}
                role="tab"
                aria-selected={isSelected}
                style={[styles.tab, isSelected && styles.selectedTab]}
                onPress={() => setSaleMethod(tab.saleMethod)}
              >
                <Text style={[styles.tabTitle, isSelected && styles.selectedTitle]}>
                  {tab.title}
                </Text>
              </Pressable>
            )
          })}
        </View>
        <TextInput
          aria-label="Suburb, postcode or state"
          placeholder="Suburb, postcode or state"
          placeholderTextColor={AppColors.placeholderColor}
          value={text}
          onChangeText={setText}
          autoCorrect={false}
          style={styles.input}
        />
      </View>
      <FlatList
        data={isSearching ? suggestions.data : []}
        keyExtractor={(place) => String(place.id)}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          isSearching && !suggestions.isFetching ? (
            <Text style={styles.note}>
              {suggestions.isError ? 'Something went wrong, please try again!' : 'No Result Found'}
            </Text>
          ) : null
        }
        renderItem={({ item }) => (
          <Pressable
            role="button"
            style={({ pressed }) => [styles.place, pressed && styles.pressedPlace]}
            onPress={() => navigation.navigate('Results', { location: item, saleMethod })}
          >
            <Text style={styles.placeName}>{item.displayText}</Text>
          </Pressable>
        )}
      />
    </View>
  )
}

async function findPlaces(searchText: string, signal: AbortSignal) {
  const answer = await post<{ data: LocationRecord[] }>(
    'location/unified-search',
    {
      searchText,
      scope: {
        excludeLocations: false,
        excludeStreets: true,
        excludeProperties: true,
        excludeProject: true,
        excludeSchool: true,
      },
    },
    signal,
  )
  return answer.data
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  header: { gap: 16, padding: 20, backgroundColor: AppColors.darkCerulean },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  signOut: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, color: AppColors.white },
  heading: { fontFamily: FONT_FAMILY.GOLOS_BOLD, fontSize: 24, color: AppColors.white },
  tabs: { flexDirection: 'row', gap: 8 },
  tab: { minHeight: 36, justifyContent: 'center', paddingHorizontal: 18, borderRadius: 18 },
  selectedTab: { backgroundColor: AppColors.white },
  tabTitle: { fontFamily: FONT_FAMILY.GOLOS_MEDIUM, fontSize: 15, color: AppColors.white },
  selectedTitle: { color: AppColors.primary },
  input: {
    height: 50,
    borderRadius: 12,
    paddingHorizontal: 16,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    color: AppColors.blackShade1,
    backgroundColor: AppColors.white,
  },
  place: {
    minHeight: 52,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.dividerColor,
  },
  pressedPlace: { backgroundColor: AppColors.greyWhiteColor },
  placeName: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, color: AppColors.blackColor },
  note: {
    padding: 24,
    textAlign: 'center',
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 15,
    color: AppColors.subTitleGray,
  },
})
