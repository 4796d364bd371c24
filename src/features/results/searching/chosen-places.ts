import type { ChosenLocation } from '#/features/search/search-input'

/**
 * What the chosen places are, as one text to compare them by. The answer to a search completes the
 * records with names, types and ids; the places stay the same.
 */
export const namePlaces = (places: readonly ChosenLocation[]): string =>
  places
    .map((place) => {
      const { state, suburbName, postcode, city, lgaName, streetName, schoolNameSlug } = place
      const names = schoolNameSlug
        ? [schoolNameSlug, postcode]
        : [state, suburbName, postcode, city, lgaName, streetName]
      return names.map((name) => name ?? '').join('|')
    })
    .join('||')
    .toLowerCase()
