import { FlashList } from '@shopify/flash-list'
import type { ReactElement, ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { EAgentAgencyTab } from '#/core'
import { showBannerAndLocalExpert } from '#/features/search/result-card'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { FailedPage } from '#/ui/states/FailedPage'
import { TextView } from '#/ui/text/TextView'
import { SubscribeForNews } from '../SubscribeForNews'
import { AgentAgencySkeleton } from './AgentAgencySkeleton'
import { Disclosure } from './Disclosure'
import { SortBy, type SortOption } from './SortBy'
import type { useAgentResults } from './use-agent-results'

type Props<Result> = {
  tab: EAgentAgencyTab
  list: Pick<
    ReturnType<typeof useAgentResults<EAgentAgencyTab, Result & { id: number }>>,
    | 'results'
    | 'isLoading'
    | 'furtherPages'
    | 'askForPage'
    | 'tryAgain'
    | 'place'
    | 'sortOption'
    | 'setSortOption'
  >
  sortOptions: readonly SortOption[]
  /** Goes before the name of the place. */
  title: string
  emptyText: string
  renderCard: (result: Result) => ReactElement
  /** Stands between the title and the order. */
  besidesResults?: ReactNode
  estimateTile: ReactNode
}

/** The rows after which the other cards stand. */
const notePosition = 2
const tilePosition = 4

/** The agents or agencies that a search has found. */
export function ResultList<Result extends { id: number }>({
  tab,
  list,
  sortOptions,
  title,
  emptyText,
  renderCard,
  besidesResults,
  estimateTile,
}: Props<Result>) {
  const { results, isLoading, furtherPages, place, sortOption, setSortOption } = list
  const { items, total, search } = results

  if (isLoading) {
    return (
      <ScrollView style={styles.list} contentContainerStyle={styles.content} scrollEnabled={false}>
        <AgentAgencySkeleton activeTab={tab} />
      </ScrollView>
    )
  }

  const header = (
    <View style={styles.header}>
      <TextView
        title={`${total > 0 ? `${total} ` : ''}${title} ${place?.displayText ?? ''}`}
        style={styles.title}
        role="heading"
      />
      {besidesResults}
      {items.length > 0 && (
        <SortBy
          sortingOptions={sortOptions}
          selectedOption={sortOption}
          setSelectedOption={setSortOption}
        />
      )}
    </View>
  )

  const otherCards = (
    <View style={styles.otherCards}>
      {estimateTile}
      <SubscribeForNews />
    </View>
  )

  const footer = results.hasPageFailed ? (
    <FailedPage onTryAgain={list.askForPage} />
  ) : results.hasMore ? (
    <AgentAgencySkeleton activeTab={tab} lengthOfSkeleton={1} />
  ) : null

  return (
    <FlashList
      key={search}
      {...furtherPages}
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <View style={styles.row}>
          {renderCard(item)}
          {showBannerAndLocalExpert(items.length, index, notePosition) && (
            <Disclosure pageType={tab} containerStyle={styles.note} />
          )}
          {showBannerAndLocalExpert(items.length, index, tilePosition) && otherCards}
        </View>
      )}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ListEmptyComponent={
        results.hasFailed ? (
          <FailedPage onTryAgain={list.tryAgain} containerStyle={styles.failure} />
        ) : (
          <>
            <EmptyScreen primaryText={emptyText} containerStyle={styles.empty} />
            {otherCards}
          </>
        )
      }
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  content: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 40 },
  header: { gap: 16, paddingBottom: 16 },
  title: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 22, lineHeight: 28 },
  row: { paddingBottom: 16 },
  note: { marginTop: 24, marginBottom: 8 },
  otherCards: { gap: 6, paddingTop: 16 },
  empty: { paddingVertical: 40 },
  failure: { paddingVertical: 80 },
})
