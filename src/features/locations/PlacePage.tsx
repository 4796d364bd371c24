import { useFocusEffect } from '@react-navigation/native'
import { type ReactNode, useCallback, useEffect, useEffectEvent } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { FailedPage } from '#/ui/states/FailedPage'
import { ScreenLoadingSkeleton } from '#/ui/states/ScreenLoadingSkeleton'
import type { LoadedPage } from './loaded-pages'

type Props<Data> = {
  page: LoadedPage<Data> | undefined
  load: () => void
  /** Each load counts as a view of the page. */
  loads?: 'once' | 'onFocus' | 'never'
  skeletonHeights: readonly number[]
  /** Stands above the news that there is nothing to show. */
  header: ReactNode
  children: (data: Data) => ReactNode
}

/** Loads the page of a place. What is known of it already shows meanwhile. */
export function PlacePage<Data>({
  page,
  load,
  loads = 'once',
  skeletonHeights,
  header,
  children,
}: Props<Data>) {
  const loadIf = useEffectEvent((moment: typeof loads) => {
    if (loads === moment) load()
  })
  useEffect(() => loadIf('once'), [])
  useFocusEffect(useCallback(() => loadIf('onFocus'), []))
  useStatusBarEffect(false)

  if (page?.data) return children(page.data)
  if (!page || page.isLoading) return <ScreenLoadingSkeleton skeletonHeights={skeletonHeights} />
  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      {header}
      {page.hasFailed ? (
        <FailedPage onTryAgain={load} />
      ) : (
        <EmptyScreen primaryText={AppStrings.noDataFound} />
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppColors.whiteShade1 } })
