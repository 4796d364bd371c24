import { useEffect, useRef, useState } from 'react'

const PAUSE_MS = 300
const SHORTEST_KEYWORD = 2

/**
 * Looks for suggestions once the user pauses while typing. A failed search keeps the suggestions
 * before it; the request itself has told the user.
 */
export function useKeywordSuggestions<Suggestion>(
  search: (searchKeyword: string) => Promise<Suggestion[]>,
) {
  const [searchKeyWord, setKeyWord] = useState('')
  const [answer, setAnswer] = useState({ keyword: '', suggestions: [] as Suggestion[] })
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latestKeyword = useRef('')

  useEffect(() => () => clearTimeout(timer.current), [])

  const look = async (keyword: string) => {
    const suggestions = await search(keyword).catch(() => undefined)
    const isAnswerToText = latestKeyword.current === keyword
    if (suggestions && isAnswerToText) setAnswer({ keyword, suggestions })
  }

  const setSearchKeyWord = (text: string) => {
    setKeyWord(text)
    if (text === latestKeyword.current) return
    latestKeyword.current = text
    clearTimeout(timer.current)
    if (text.length < SHORTEST_KEYWORD) setAnswer({ keyword: text, suggestions: [] })
    else timer.current = setTimeout(() => look(text), PAUSE_MS)
  }

  return {
    searchKeyWord,
    setSearchKeyWord,
    searchSuggestions: answer.suggestions,
    /** Whether the suggestions are those for the text as it is now. */
    isAnswered: answer.keyword === searchKeyWord,
  }
}
