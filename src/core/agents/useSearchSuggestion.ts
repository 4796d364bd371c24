/*
 * Plugs the agent search into the shared keyword hook and passes on only the text, its setter and
 * the suggestions.
 */
import { useSharedService } from '../contexts'
import { FindAgentSearchRepositoryImpl } from './agent-repositories'
import { SearchSuggestionUseCase } from './search-suggestions'
import { useKeywordSuggestions } from './use-keyword-suggestions'

/** Suburbs, agencies and agents for what the user types. */
export function useSearchSuggestion() {
  const { httpService, configService } = useSharedService()
  const { searchKeyWord, setSearchKeyWord, searchSuggestions } = useKeywordSuggestions(
    (searchKeyword) => {
      const repository = new FindAgentSearchRepositoryImpl(httpService, configService)
      return new SearchSuggestionUseCase(repository).execute({ searchKeyword })
    },
  )
  // An empty text is too short to search for, so focusing the input also drops a waiting search
  // and empties the suggestions at once.
  const onFocusInput = () => setSearchKeyWord('')
  return { searchKeyWord, setSearchKeyWord, searchSuggestions, onFocusInput }
}
