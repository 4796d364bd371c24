import type { Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { firstLetterCapital } from '#/ui/display/address-display'
import type { ChosenLocation } from './search-input'
import { searchLocations } from './search-locations'

/** Suggestions of one kind, which is their title. */
export type SuggestionSection = { title: string; data: ChosenLocation[]; groupId: number }

/** The suggestions that can be shown and searched. */
export async function suggestPlaces(search: object): Promise<ChosenLocation[]> {
  const headers = { 'x-kor-apikey': apiConstants.locationSearchApiKey }
  return (await searchLocations<ChosenLocation>(search, headers)).filter(canBePicked)
}

/**
 * Without these a wider area would be searched than the one named, or none. What has lost the field
 * that tells its kind passes for a new development.
 */
const neededFields: Partial<Record<string, (keyof ChosenLocation)[]>> = {
  State: ['state'],
  City: ['state', 'city'],
  Lga: ['state', 'lgaName'],
  Suburb: ['state', 'suburbName', 'postcode'],
  Street: ['state', 'suburbName', 'postcode'],
  Projects: ['projectSlug'],
}

function canBePicked(suggestion: ChosenLocation): boolean {
  const place = { ...suggestion, ...getKind(suggestion) }
  const needed = neededFields[place.locationType] ?? []
  return Boolean(place.displayText) && needed.every((field) => place[field])
}

/** The suggestions by kind, in the order in which the kinds first occur. */
export function homeSections(suggestions: Maybe<readonly ChosenLocation[]>): SuggestionSection[] {
  const sections = new Map<string, SuggestionSection>()
  for (const suggestion of suggestions ?? []) {
    const kind = getKind(suggestion)
    const section = sections.get(kind.locationType) ?? {
      title: kind.locationType,
      data: [],
      groupId: 123,
    }
    section.data.push({ ...suggestion, ...kind })
    sections.set(section.title, section)
  }
  return [...sections.values()]
}

/** Which fields a suggestion has tells what it is; some kinds have their text elsewhere. */
function getKind(suggestion: ChosenLocation): { locationType: string; displayText?: string } {
  const { streetSlug, streetAddress, locationType, schoolNameSlug, address } = suggestion
  if (streetSlug) return { locationType: 'Street', displayText: streetAddress }
  if (locationType) return { locationType: firstLetterCapital(locationType) }
  if (schoolNameSlug) return { locationType: 'School' }
  return address ? { locationType: 'Property', displayText: address } : { locationType: 'Projects' }
}
