import { kept } from '../country/kept'
import { neighboursOf } from '../country/nearby'
import type { Place } from '../country/places'
import { randomFrom, shuffled } from '../country/random'
import { streetNamesOf } from '../country/streets'

const NAMES = [
  'Little Wrens Early Learning',
  'Gumnut Lane Kindergarten',
  'Paper Boat Child Care',
  'The Sandpit',
  'Bright Possums',
  'Treehouse Early Years',
  'Puddle Street Children’s Centre',
  'Marmalade Kinder',
  'First Steps Family Day Care',
  'Kookaburra Corner',
]

const KINDS = [
  { serviceType: 'Centre-Based Care', careType: ['Long Day Care', 'Kindergarten'], places: 96 },
  { serviceType: 'Centre-Based Care', careType: ['Long Day Care'], places: 64 },
  { serviceType: 'Centre-Based Care', careType: ['Outside School Hours Care'], places: 45 },
  { serviceType: 'Family Day Care', careType: [], places: 0 },
]

const PEOPLE_FOR_ONE = 2400
const MOST_IN_PLACE = 8

const servicesIn = kept(3000, (place: Place) => {
  const random = randomFrom(`child care ${place.id}`)
  const count = Math.min(MOST_IN_PLACE, Math.round(place.people / PEOPLE_FOR_ONE))
  return shuffled(NAMES, random)
    .slice(0, count)
    .map((name) => {
      const { places, ...kind } = random.pick(KINDS)
      const street = `${random.whole(2, 260)} ${random.pick(streetNamesOf(place))}`
      return {
        serviceName: `${name} ${place.name}`,
        ...kind,
        numberOfApprovedPlaces: places && places + random.whole(-20, 20),
        fullAddress: `${street}, ${place.name} ${place.state} ${place.postcode}`,
        serviceAddress: street,
      }
    })
})

const MOST_SHOWN = 12

/** Those of the suburb first, then those of the suburbs beside it. */
export const childCareNear = (place: Place) =>
  [place, ...neighboursOf(place).slice(0, 3)].flatMap(servicesIn).slice(0, MOST_SHOWN)
