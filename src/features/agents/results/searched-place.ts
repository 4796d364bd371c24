import { getSelectedLocationName } from '#/core'
import type { SearchedSuburb } from '#/core/agents/records'
import { ELocationTypes } from '#/core/enums'
import { CommonHelpers } from '#/urls'
import type { SearchedPlace } from '../find-agent-slice'

/** "Richmond, VIC 3121"; the empty text when the answer names no suburb. */
export const getUpdatedLocationNameFromAgentAgencySrResponse = ({
  suburbDetails,
}: {
  suburbDetails?: SearchedSuburb
}): string =>
  suburbDetails
    ? getSelectedLocationName({ ...suburbDetails, locationType: ELocationTypes.suburb })
    : ''

/** The same for a suburb however a link, a suggestion or an answer spells it. */
export const placeKey = ({ state, suburbName, postcode }: SearchedPlace = {}): string =>
  CommonHelpers.slugify(`${state} ${suburbName} ${postcode}`)
