import { getSelectedLocationName } from '#/core'
import type { SearchedSuburb } from '#/core/agents/records'
import { ELocationTypes } from '#/core/enums'

/** "Richmond, VIC 3121"; the empty text when the answer names no suburb. */
export const getUpdatedLocationNameFromAgentAgencySrResponse = ({
  suburbDetails,
}: {
  suburbDetails?: SearchedSuburb
}): string =>
  suburbDetails
    ? getSelectedLocationName({ ...suburbDetails, locationType: ELocationTypes.suburb })
    : ''
