import type { StyleProp, ViewStyle } from 'react-native'
import { guarded } from '#/features/search/guarded'
import { useStartSearch } from '#/features/search/start-search'
import { FailedPage } from '#/ui/FailedPage'
import { useSendSearch } from './use-send-search'

/** Stands where the homes of the search in the bar would, and offers that search once more. */
export function FailedSearch({ style }: { style?: StyleProp<ViewStyle> }) {
  const startSearch = useStartSearch()
  const send = useSendSearch()
  const tryAgain = () => guarded('/ListingSr/handleFetchDataEffect', () => startSearch({}, send))

  return <FailedPage onTryAgain={tryAgain} containerStyle={style} />
}
