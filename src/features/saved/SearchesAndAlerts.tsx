import { useState } from 'react'
import { AppStrings } from '#/theme/strings'
import { TopTab } from '#/ui/controls/TopTab'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { SaveSearches } from './SaveSearches'
import { Victorian } from './Victorian'

const routes = [
  { key: '0', title: AppStrings.savedSearchHeading, Scene: SaveSearches },
  { key: '1', title: AppStrings.auctionResultsVictoria, Scene: Victorian },
]

/** What the user is told of by e-mail: new homes for saved searches, and results of auctions. */
export function SearchesAndAlerts() {
  const [index, setIndex] = useState(0)
  useStatusBarEffect(false)

  return (
    <TopTab
      navigationState={{ index, routes }}
      currentTab={index}
      onIndexChange={setIndex}
      renderScene={({ route: { Scene } }) => <Scene />}
      lazy
    />
  )
}
