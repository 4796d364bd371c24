import { firstLetterCapital } from '#/features/search/address-display'
import type { ChosenLocation } from '#/features/search/search-input'
import type { Maybe } from '#/ui/api-record'

/** Suggestions of one kind, which is their title. */
export type SuggestionSection = { title: string; data: ChosenLocation[]; groupId: number }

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
