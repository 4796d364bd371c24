import type { StyleProp, ViewStyle } from 'react-native'
import { useStartSearch } from '#/features/search/start-search'
import { guarded } from '#/shell/guarded'
import { FailedPage } from '#/ui/states/FailedPage'
import { useSendSearch } from './use-send-search'

/** Stands where the homes of the search in the bar would, and offers that search once more. */
export function FailedSearch({ style }: { style?: StyleProp<ViewStyle> }) {
  const startSearch = useStartSearch()
  const send = useSendSearch()
  const tryAgain = () => guarded('/ListingSr/handleFetchDataEffect', () => startSearch({}, send))

  return <FailedPage onTryAgain={tryAgain} containerStyle={style} />
}
