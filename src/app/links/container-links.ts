import {
  CommonActions,
  findFocusedRoute,
  getActionFromState,
  type InitialState,
} from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { navigationRef } from '#/shell/navigation'
import { deepLinkingConfig } from './deep-linking'
import { getStateFromLink } from './link-states'

/**
 * In a browser the navigation container reads the page's own address instead of asking for links,
 * so they are found here; it keeps the browser's history, and with it the Back button.
 */
export function useContainerLinks() {
  const [start, setStart] = useState<{ initialState?: InitialState }>()

  useEffect(() => {
    deepLinkingConfig
      .getInitialURL()
      .then((url) => setStart({ initialState: url ? getStateFromLink(url) : undefined }))
    return deepLinkingConfig.subscribe(follow)
  }, [])

  return start && { ...start, linking: history }
}

function follow(url: string) {
  const state = getStateFromLink(url)
  if (!state || !navigationRef.isReady()) return
  const action = getActionFromState(state)
  navigationRef.dispatch(action ?? CommonActions.reset(state))
}

const history = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: (state: Parameters<typeof findFocusedRoute>[0]) =>
    `/?${new URLSearchParams({ screen: findFocusedRoute(state)?.name ?? '' })}`,
}
