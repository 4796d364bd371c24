/*
 * Plugs the address search into the shared keyword hook, so its typing pause and its check for
 * outdated answers apply here, and returns all that the hook offers, retry and failure flag
 * included.
 */
import { useSharedService } from '../contexts'
import { FindAgentSearchRepositoryImpl } from './agent-repositories'
import { PropertySearchSuggestionUseCase } from './search-suggestions'
import { useKeywordSuggestions } from './use-keyword-suggestions'

/** Addresses of homes for what the user types. */
export function usePropertySearchSuggestion() {
  const { httpService, configService } = useSharedService()
  return useKeywordSuggestions((searchKeyword) => {
    const repository = new FindAgentSearchRepositoryImpl(httpService, configService)
    return new PropertySearchSuggestionUseCase(repository).execute({ searchKeyword })
  })
}
