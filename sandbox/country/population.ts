import type { Locality } from './localities'
import { randomFrom } from './random'

const isPartOfTown = (name: string) => / (NORTH|SOUTH|EAST|WEST|CENTRAL)$/.test(name)

/** The statistics name an area after its main places. */
function isMainPlace({ locality, SA2_NAME_2021, sa3name }: Locality) {
  return [SA2_NAME_2021, sa3name].some((area) =>
    area
      .toUpperCase()
      .split(/ - |-| \(/)
      .some((part) => part.trim() === locality),
  )
}

/** People of a main place outside the cities, by how far away the next city is. */
const MAIN_PLACE: Record<string, number> = {
  '2': 8000,
  '3': 5000,
  '4': 3500,
  '5': 1400,
  '6': 1200,
  '7': 800,
}

/** A believable number: the source knows where places are, not how large they are. */
export function estimatePeople(locality: Locality) {
  const { next } = randomFrom(`people ${locality.id}`)
  const size = next()
  const part = isPartOfTown(locality.locality) ? 0.4 : 1
  if (locality.MMM_2019 === '1') {
    return Math.round((2500 + 11_000 * size ** 1.5) * part * (isMainPlace(locality) ? 1.4 : 1))
  }
  // Most of the others are villages, and paddocks with a name.
  return isMainPlace(locality)
    ? Math.round((MAIN_PLACE[locality.MMM_2019] ?? 500) * (0.5 + size))
    : Math.round(20 * 45 ** size)
}
