import { EGroupIcon, ELocationGroupId } from '#/core/enums'
import type { LocationRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { placeName } from '#/shell/text-case'
import { capitalizeFirstLetterOfEachWord } from '../display/common-helpers'

/** Chosen places that the search itself has no location type for. */
export const ELocationType = {
  street: 'Street',
  property: 'Property',
  projects: 'Projects',
  userLocation: 'userLocation',
  project: 'Project',
  school: 'School',
} as const
export type ELocationType = (typeof ELocationType)[keyof typeof ELocationType]

type Suggestion = LocationRecord & { streetNameFirst?: string }

type Group = { groupLabel: string; groupId: string; groupIconType: EGroupIcon }

export type SuggestionRow = Group & {
  displayText: string
  value: Suggestion
  isSelected: boolean
}

/** The suggestions as the one section of a list. */
export const convertUnifiedSearchResponse = (
  suggestions: Maybe<readonly Suggestion[]>,
): [{ title: string; data: SuggestionRow[] }] => [
  {
    title: 'Property',
    data: (suggestions ?? []).map((suggestion) => ({
      displayText: getDisplayText(suggestion),
      value: suggestion,
      ...getGroup(suggestion),
      isSelected: false,
    })),
  },
]

function getDisplayText(suggestion: Suggestion): string {
  const { displayText, address, streetAddress, streetName } = suggestion
  if (displayText !== undefined) return displayText
  if (address !== undefined && streetAddress !== undefined) return address || 'street'
  return (streetName !== undefined && streetAddress) || 'street'
}

/** Which fields a suggestion has tells what it is. */
function getGroup(suggestion: Suggestion): Group {
  const { locationType, gnafId, streetNameFirst, title, schoolNameSlug } = suggestion
  if (locationType === ELocationGroupId.LGA) {
    return group('Local Council Area', ELocationGroupId.LGA, EGroupIcon.street)
  }
  if (locationType !== undefined) {
    const label = capitalizeFirstLetterOfEachWord(locationType)
    return group(label, locationType.toLowerCase(), EGroupIcon.locationPin)
  }
  if (gnafId !== undefined) return group('Property', ELocationGroupId.PROPERTY, EGroupIcon.property)
  if (streetNameFirst !== undefined) {
    return group('Street', ELocationGroupId.STREET, EGroupIcon.street)
  }
  if (title !== undefined) return group('Projects', ELocationGroupId.PROJECT, EGroupIcon.project)
  if (schoolNameSlug !== undefined) {
    return group('School', ELocationGroupId.SCHOOL, EGroupIcon.school)
  }
  return group('', '', EGroupIcon.locationPin)
}

const group = (groupLabel: string, groupId: string, groupIconType: EGroupIcon): Group => ({
  groupLabel,
  groupId,
  groupIconType,
})

type ChosenLocation = Loose<{ locationType: string; displayText: string; schoolName: string }>

/** Only suburbs can be searched several at a time. */
export const getMultiSearchEnabled = (locations: Maybe<readonly ChosenLocation[]>): boolean =>
  locations?.[0]?.locationType?.toLowerCase() === ELocationGroupId.SUBURB

export const isCurrentLocationSelected = (locations: Maybe<readonly ChosenLocation[]>): boolean =>
  locations?.[0]?.locationType === ELocationType.userLocation

/** "Richmond, VIC 3121 & 2 more" */
export function renderSearchAddress(locations: Maybe<readonly ChosenLocation[]>): string {
  const [first, ...others] = locations ?? []
  if (!first) return ''
  const { schoolName, displayText } = first
  const place = displayText ?? ''
  const address = schoolName ? `${placeName(schoolName)}, ${place}` : place
  return others.length ? `${address} & ${others.length} more` : address
}
