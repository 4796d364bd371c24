import { kept } from './kept'
import type { Listing } from './listings'
import { neighboursOf } from './nearby'
import { mobileNumber, officeNumber, personName } from './people'
import { type Place, placeById, slugOf } from './places'
import { randomFrom, shuffled } from './random'
import { streetNamesOf } from './streets'

export type Agency = {
  id: number
  place: Place
  name: string
  slug: string
  /** Six hexadecimal digits. */
  brandColour: string
  contrastColour: string
  logoFileName: string
  address: string
  phone: string
  source: 'TOLV' | 'HALVO'
}

export type Agent = {
  id: number
  agency: Agency
  firstName: string
  lastName: string
  mobile: string
  email: string
  photoFileName: string
}

type Brand = { name: string; colour: string; contrast: string }

export const BRANDS: Brand[] = [
  { name: 'Alderwick & Finch', colour: '0B3D3A', contrast: 'FFFFFF' },
  { name: 'Barramoor', colour: 'F2B705', contrast: '1E1E1E' },
  { name: 'Brackenby Lowe', colour: '1F2A44', contrast: 'FFFFFF' },
  { name: 'Corvane Property', colour: 'B3261E', contrast: 'FFFFFF' },
  { name: 'Dovetree', colour: '5B7B6F', contrast: 'FFFFFF' },
  { name: 'Eldercote & Vine', colour: '3A2E4F', contrast: 'FFFFFF' },
  { name: 'Fennimore Ash', colour: 'E9E4D8', contrast: '2B2B2B' },
  { name: 'Galliard Pyke', colour: '0057A8', contrast: 'FFFFFF' },
  { name: 'Heronsgate', colour: '00687A', contrast: 'FFFFFF' },
  { name: 'Ivorne', colour: '111111', contrast: 'FFFFFF' },
  { name: 'Jessamy Reed', colour: 'C2185B', contrast: 'FFFFFF' },
  { name: 'Kirrabank', colour: 'C94A17', contrast: 'FFFFFF' },
  { name: 'Lanternfield', colour: 'FFD54A', contrast: '222222' },
  { name: 'Merriwick Homes', colour: '4A148C', contrast: 'FFFFFF' },
  { name: 'Netherby Stone', colour: '5D4037', contrast: 'FFFFFF' },
  { name: 'Orrinwell', colour: '2E7D32', contrast: 'FFFFFF' },
  { name: 'Pellarin Estates', colour: '880E4F', contrast: 'FFFFFF' },
  { name: 'Quarrion', colour: '00838F', contrast: 'FFFFFF' },
  { name: 'Saltgrove', colour: 'B2DFDB', contrast: '16302E' },
  { name: 'Tamblyn Oake', colour: '37474F', contrast: 'FFFFFF' },
  { name: 'Umberlane', colour: '7A4B2A', contrast: 'FFFFFF' },
  { name: 'Vantry & Co', colour: '263238', contrast: 'F5C542' },
  { name: 'Wrenfold', colour: '1565C0', contrast: 'FFFFFF' },
  { name: 'Yarrowby Partners', colour: '6A1B9A', contrast: 'FFFFFF' },
]

const IDS_OF_PLACE = 100
const IDS_OF_AGENCY = 100

/** The agencies with an office in the place. */
export const agenciesOf = kept(4000, (place: Place): Agency[] => {
  const random = randomFrom(`agencies ${place.id}`)
  const count = place.people < 900 ? 0 : Math.min(14, Math.round(place.people / 2200) + 1)
  return shuffled(BRANDS, random)
    .slice(0, count)
    .map((brand, index) => {
      const id = place.id * IDS_OF_PLACE + index + 1
      const name = `${brand.name} ${place.name}`
      return {
        id,
        place,
        name,
        slug: slugOf(name),
        brandColour: brand.colour,
        contrastColour: brand.contrast,
        logoFileName: `logo-${id}.png`,
        address: `${random.whole(1, 380)} ${random.pick(streetNamesOf(place))}`,
        phone: officeNumber(random, place.state),
        source: random.chance(0.7) ? 'HALVO' : 'TOLV',
      }
    })
})

export const agencyById = (id: number): Agency | undefined => {
  const place = placeById(Math.floor(id / IDS_OF_PLACE))
  return place && agenciesOf(place)[(id % IDS_OF_PLACE) - 1]
}

export const agentsOf = kept(2000, (agency: Agency): Agent[] => {
  const random = randomFrom(`agents ${agency.id}`)
  return Array.from({ length: random.whole(3, 11) }, (_, index) => {
    const id = agency.id * IDS_OF_AGENCY + index + 1
    const { firstName, lastName } = personName(random)
    return {
      id,
      agency,
      firstName,
      lastName,
      mobile: mobileNumber(random),
      email: `${slugOf(firstName)}.${slugOf(lastName)}@${agency.slug}.example`,
      photoFileName: `agent-${id}.jpg`,
    }
  })
})

export const agentById = (id: number): Agent | undefined => {
  const agency = agencyById(Math.floor(id / IDS_OF_AGENCY))
  return agency && agentsOf(agency)[(id % IDS_OF_AGENCY) - 1]
}

const ENOUGH_AGENCIES = 8

/** The agencies that sell in a place, those with an office there first. */
export const agenciesServing = kept(4000, (place: Place): Agency[] => {
  const serving = [...agenciesOf(place)]
  for (const neighbour of neighboursOf(place)) {
    if (serving.length >= ENOUGH_AGENCIES) break
    serving.push(...agenciesOf(neighbour).slice(0, 3))
  }
  return serving
})

/** A few agencies have most of the homes. */
export function agencyOf({ place, agencyShare }: Listing): Agency | undefined {
  const serving = agenciesServing(place)
  return serving[Math.floor(agencyShare ** 1.7 * serving.length)]
}

export function agentsOfListing(listing: Listing): Agent[] {
  const agency = agencyOf(listing)
  if (!agency) return []
  const random = randomFrom(listing.id * 3)
  return shuffled(agentsOf(agency), random).slice(0, random.chance(0.45) ? 2 : 1)
}

export const agencyLink = ({ slug, id }: Agency) => `/real-estate-agency/${slug}-${id}/`

export const agentLink = ({ firstName, lastName, id }: Agent) =>
  `/agent-profile/${slugOf(`${firstName} ${lastName}`)}-${id}/`
