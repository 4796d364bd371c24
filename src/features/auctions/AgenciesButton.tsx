import { StyleSheet } from 'react-native'
import { EAgentAgencyTab } from '#/core'
import type { Maybe } from '#/core/records/api-record'
import {
  clearAgentSRListings,
  setFindAgentActiveTab,
  updateAgentSelectedSearch,
} from '#/features/agents/find-agent-slice'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { placeName } from '#/shell/text-case'
import { Button } from '#/ui/controls/Button'
import { nameSuburb } from './auction-params'
import type { AuctionLocationRecord } from './auction-records'

type Props = {
  /** The name of the suburb follows it. */
  title: string
  suburb: Maybe<AuctionLocationRecord>
}

/** Leads to the agencies that sell in a suburb. */
export function AgenciesButton({ title, suburb }: Props) {
  const dispatch = useAppDispatch()
  const { suburbName, state, postcode } = suburb ?? {}
  if (!suburbName || !state || !postcode) return null

  const openAgencies = () => {
    const place = { suburbName, state, postcode }
    dispatch(updateAgentSelectedSearch([{ ...place, displayText: nameSuburb(place) }]))
    dispatch(setFindAgentActiveTab(EAgentAgencyTab.AGENCY))
    dispatch(clearAgentSRListings(true))
    NavigationService.push(RouteNames.agentSearch)
  }

  return (
    <Button
      buttonTitle={`${title}${placeName(suburbName)}`}
      buttonTitleStyle={styles.title}
      containerStyle={styles.button}
      onPress={openAgencies}
    />
  )
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', justifyContent: 'center', minHeight: 48, marginTop: 20 },
  title: { textAlign: 'center' },
})
