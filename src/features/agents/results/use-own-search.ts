import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { setFilter } from '../agency-filter-slice'
import {
  type SearchedPlace,
  setFindAgentActiveTab,
  updateAgentSelectedSearch,
} from '../find-agent-slice'

/** What an open list of agents and agencies searches. */
export type AgentSearch = ReturnType<typeof useOwnSearch>

/**
 * All lists share one search in the store. A list below another page keeps the one that it was left
 * with, so that it asks for nothing there, and puts it back when the user returns.
 */
export function useOwnSearch() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const places = useAppSelector(({ findAgent }) => findAgent.selectedAgentSearch)
  const activeTab = useAppSelector(({ findAgent }) => findAgent.findAgentActiveTab)
  const isReset = useAppSelector(({ findAgent }) => findAgent.isResetAgentAgencySearch)
  const filter = useAppSelector(({ agencyFilter }) => agencyFilter.finishedFilter)
  const shared = { places, activeTab, isReset, filter }
  const [left, setLeft] = useState<typeof shared>()
  if (!isFocused && !left) setLeft(shared)

  useEffect(() => {
    if (!isFocused || !left) return
    dispatch(updateAgentSelectedSearch(left.places))
    dispatch(setFindAgentActiveTab(left.activeTab))
    dispatch(setFilter(left.filter))
    setLeft(undefined)
  }, [isFocused, left, dispatch])

  /** For the name of a link's place, which comes with the first results. */
  const rename = (place: SearchedPlace) => {
    if (navigation.isFocused()) dispatch(updateAgentSelectedSearch([place]))
    else setLeft((search) => search && { ...search, places: [place] })
  }

  return { ...(left ?? shared), rename }
}
