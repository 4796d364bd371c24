import type { StyleProp, ViewStyle } from 'react-native'
import { useHasSearchFailed } from '#/core/state'
import { guarded } from '#/features/search/guarded'
import { useStartSearch } from '#/features/search/start-search'
import { FailedPage } from '#/ui/FailedPage'
import { useSendSearch } from './use-send-search'

/** Shows while the search in the bar has no homes because it failed, and offers it once more. */
export function FailedSearch({ style }: { style: StyleProp<ViewStyle> }) {
  const hasFailed = useHasSearchFailed()
  const startSearch = useStartSearch()
  const send = useSendSearch()
  const tryAgain = () => guarded('/ListingSr/handleFetchDataEffect', () => startSearch({}, send))

  return hasFailed ? <FailedPage onTryAgain={tryAgain} containerStyle={style} /> : null
}
