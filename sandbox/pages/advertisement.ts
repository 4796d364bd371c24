import { featuresOf } from '../country/features'
import type { Home } from '../country/homes'
import type { Listing } from '../country/listings'
import { withCommas } from '../country/prices'
import { randomFrom } from '../country/random'
import { schoolsOf } from '../country/schools'

const OPENINGS = [
  'Light from the north and room to grow',
  'A quiet address close to everything',
  'Move straight in and enjoy the weekend',
  'Generous rooms and a garden to match',
  'Smart, sunny and easy to look after',
  'A home with a future',
]

const OF_LAND = ['A blank page for your plans', 'Level, sunny and ready to build on']

const sentence = (words: string[]) =>
  words.length > 1 ? `${words.slice(0, -1).join(', ')} and ${words.at(-1)}` : (words[0] ?? '')

const counted = (count: number, word: string) => `${count} ${word}${count === 1 ? '' : 's'}`

/** "3 bedrooms, 2 bathrooms and 1 car space" */
export const roomsOf = ({ bedrooms, bathrooms, carparks }: Home) =>
  sentence([
    bedrooms ? counted(bedrooms, 'bedroom') : 'one open living and sleeping space',
    counted(bathrooms, 'bathroom'),
    ...(carparks ? [counted(carparks, 'car space')] : []),
  ])

/** What the agent writes about a home. */
export function advertisementOf(listing: Listing) {
  const { home, place, market, id } = listing
  const random = randomFrom(id * 31)
  if (home.type === 'Land') {
    const size = withCommas(home.landSize)
    return {
      heading: random.pick(OF_LAND),
      description: `${size} square metres in ${place.name}, with services at the boundary. Subject to council approval.`,
    }
  }
  const rooms = roomsOf(home)
  const extras = featuresOf(listing)
    .slice(0, 5)
    .map((name) => name.toLowerCase())
  const [school] = schoolsOf(place)
  const end = {
    sale: 'Come and see it at the next open for inspection.',
    lease: 'Book an inspection and apply online.',
    sold: 'Thinking of selling nearby? Ask us what your home may be worth.',
  }
  return {
    heading: random.pick(OPENINGS),
    description: [
      `This ${home.type.toLowerCase()} in ${place.name} offers ${rooms}.`,
      ...(extras.length ? [`Among its comforts: ${sentence(extras)}.`] : []),
      ...(school ? [`${school.name} and the shops are close by.`] : []),
      end[market],
    ].join('\n\n'),
  }
}
