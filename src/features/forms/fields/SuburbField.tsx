import { type Ref, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import type { LocationRecord } from '#/core/records'
import { useAppDispatch } from '#/shell/store'
import { MAX_LENGTH_FOR_SEARCH } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { FormField } from '#/ui/controls/FormField'
import type { InputTextHandle } from '#/ui/controls/InputText'
import { useTrailingCall } from '#/ui/controls/use-trailing-call'
import { SearchList } from './SearchList'
import { getSuburbSearchResult } from './suburb-search-slice'
import type { ReturnKeyProps } from './use-enquiry'

type Props = ReturnKeyProps & {
  ref?: Ref<InputTextHandle>
  /** Told the suburb that was picked, and nothing once the text changes again. */
  onChange: (suburb: LocationRecord | null) => void
  onFocus: () => void
  isMarked: boolean
  problem?: string
}

/** Takes a suburb, which has to be picked from the suggestions for the typed text. */
export function SuburbField({ onChange, ...field }: Props) {
  const { suggestions, search, tryAgain } = useSuggestions()
  const [picked, setPicked] = useState({ count: 0, text: '' })

  const type = (text: string) => {
    onChange(null)
    search(text)
  }

  const pick = (suburb: LocationRecord) => {
    if (Keyboard.isVisible()) Keyboard.dismiss()
    search('')
    setPicked({ count: picked.count + 1, text: suburb.displayText ?? '' })
    onChange(suburb)
  }

  return (
    <View style={styles.field}>
      <FormField
        {...field}
        // The input holds what is typed: only another one shows what was picked.
        key={picked.count}
        text={AppStrings.suburb}
        astrick
        placeholder={`*${AppStrings.suburbCompulsion}`}
        maxLength={MAX_LENGTH_FOR_SEARCH}
        value={picked.text}
        onChangeText={type}
      />
      {suggestions && (
        <SearchList
          isFlatList
          data={suggestions === 'failed' ? [] : suggestions}
          onTryAgain={suggestions === 'failed' ? tryAgain : undefined}
          onItemClick={pick}
          noDataComponentLoading
          containerStyle={styles.suggestions}
        />
      )}
    </View>
  )
}

/** Shorter texts would match half the country. */
const shortestSearch = 3

const canBePicked = ({ displayText, suburbName, postcode }: LocationRecord) =>
  Boolean(displayText && suburbName && postcode)

function useSuggestions() {
  const dispatch = useAppDispatch()
  const callLater = useTrailingCall(AppStrings.debounceTimer)
  const [suggestions, setSuggestions] = useState<LocationRecord[] | 'failed'>()
  const searched = useRef('')

  const ask = async (text: string) => {
    if (text.length < shortestSearch) return
    const found = await dispatch(getSuburbSearchResult(text)).unwrap()
    if (searched.current === text) setSuggestions(found?.filter(canBePicked) ?? 'failed')
  }

  const search = (text: string) => {
    searched.current = text
    if (text.length < shortestSearch) setSuggestions(undefined)
    callLater(() => ask(text))
  }

  const tryAgain = () => {
    setSuggestions(undefined)
    ask(searched.current)
  }
  return { suggestions, search, tryAgain }
}

const styles = StyleSheet.create({
  field: { zIndex: 1 },
  suggestions: { top: '100%', left: '4%', width: '92%', maxHeight: 130 },
})
