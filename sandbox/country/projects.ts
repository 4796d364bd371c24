import type { ListingRank, ListingStatus } from '#/core/records/listing'
import { type Agency, agenciesServing } from './agencies'
import type { HomeType } from './homes'
import { fixed, kept } from './kept'
import type { Point } from './nearby'
import { type Place, placeById, slugOf } from './places'
import { housePriceOf, roundedPrice, unitPriceOf } from './prices'
import { drawsFrom, type Random, randomFrom, shuffled } from './random'
import { spotOnStreet, streetNamesOf } from './streets'

export type ProjectHome = {
  id: number
  type: HomeType
  bedrooms: number
  bathrooms: number
  carparks: number
  landSize: number
  price: number
  isPriceHidden: boolean
  isHidden: boolean
  unitNumber: string
}

/** A new development with the homes that are for sale in it. */
export type Project = {
  id: number
  place: Place
  /** A few have no name yet. */
  title?: string
  slug: string
  /** Which of the agencies around sells it, from 0 to 1. */
  agencyShare: number
  contactNumber: string
  streetNumber: string
  /** Which of the streets of the place it stands on, from 0 to 1. */
  streetShare: number
  status: ListingStatus
  rank: ListingRank
  weightage: number
  isPriceHidden: boolean
  listedDaysAgo: number
  updatedDaysAgo: number
  minutes: number
  homes: ProjectHome[]
}

const IDS_OF_PLACE = 10_000
const FIRST_PROJECT = 100
const FIRST_HOME = 200
const HOMES_OF_PROJECT = 40
const MOST_PROJECTS = 8

/** Of so many homes one is held back for later. */
const NOT_SHOWN = 7

const TITLES = [
  'The Foundry',
  'Elmwood Residences',
  'Skyline House',
  'Wattle Grove',
  'Parkside Terraces',
  'The Lantern',
  'Quarry Gardens',
  'Saltwater Rise',
  'Ember & Oak',
  'North Lane',
  'Harper Row',
  'The Tannery',
  'Bluegum Estate',
  'Meridian Place',
  'Juniper Walk',
  'The Weaver',
]

const SHARE_WITH_PROJECTS = { 'inner city': 1.3, suburb: 1, town: 0.5, country: 0 }

/** How many developments a place has, without making them. */
export const countProjects = fixed((place: Place) => {
  const next = drawsFrom(`projects ${place.id}`)
  const expected = (place.people / 9000) * SHARE_WITH_PROJECTS[place.setting]
  return place.people < 2500 ? 0 : Math.min(MOST_PROJECTS, Math.floor(expected + next() * 1.3))
})

type Size = Pick<ProjectHome, 'bedrooms' | 'bathrooms' | 'carparks' | 'landSize' | 'price'>

function sizeOf(type: HomeType, place: Place, random: Random): Size {
  if (type === 'Apartment') {
    const bedrooms = random.whole(1, 3)
    const price = unitPriceOf(place) * (0.8 + bedrooms * 0.28)
    return {
      bedrooms,
      bathrooms: Math.min(2, bedrooms),
      carparks: random.whole(0, 2),
      landSize: 0,
      price,
    }
  }
  const bedrooms = random.whole(type === 'House' ? 3 : 2, type === 'House' ? 5 : 4)
  const base =
    type === 'House' ? housePriceOf(place) : (unitPriceOf(place) + housePriceOf(place)) / 2
  return {
    bedrooms,
    bathrooms: random.whole(2, 3),
    carparks: random.whole(1, 2),
    landSize: random.whole(120, type === 'House' ? 480 : 220),
    price: base * (0.65 + bedrooms * 0.12),
  }
}

function homesOfProject(place: Place, index: number, type: HomeType, random: Random) {
  // Every place with projects has one with at least three homes.
  const count = index === 0 ? random.whole(3, 9) : random.whole(1, 14)
  return Array.from({ length: count }, (_, position): ProjectHome => {
    const size = sizeOf(type, place, random)
    return {
      id: place.id * IDS_OF_PLACE + FIRST_HOME + index * HOMES_OF_PROJECT + position,
      type,
      ...size,
      price: roundedPrice(size.price * (0.95 + random.next() * 0.15)),
      isPriceHidden: random.chance(0.1),
      isHidden: position % NOT_SHOWN === NOT_SHOWN - 1,
      unitNumber: String(type === 'Apartment' ? (position + 1) * 100 + 4 : position + 1),
    }
  })
}

function projectAt(place: Place, index: number, title: string): Project {
  const id = place.id * IDS_OF_PLACE + FIRST_PROJECT + index
  const random = randomFrom(`project ${id}`)
  const type: HomeType = random.chance(place.setting === 'inner city' ? 0.8 : 0.3)
    ? 'Apartment'
    : random.chance(0.6)
      ? 'Townhouse'
      : 'House'
  const isNamed = random.chance(0.93)
  const listedDaysAgo = random.whole(5, 400)
  return {
    id,
    place,
    ...(isNamed ? { title } : {}),
    slug: isNamed ? slugOf(title) : `project-${id}`,
    agencyShare: random.next(),
    contactNumber: `1300 975 7${random.whole(10, 99)}`,
    streetNumber: String(random.whole(200, 420)),
    streetShare: random.next(),
    status: random.chance(0.1) ? 'Coming Soon' : 'On Market',
    rank: random.pick(['Premium', 'Feature', 'Standard'] as const),
    weightage: random.whole(0, 260_000),
    isPriceHidden: random.chance(0.12),
    listedDaysAgo,
    updatedDaysAgo: Math.floor(random.next() ** 2 * listedDaysAgo),
    minutes: random.whole(480, 1080),
    homes: homesOfProject(place, index, type, random),
  }
}

export const projectsOf = kept(1500, (place: Place): Project[] => {
  const titles = shuffled(TITLES, randomFrom(`project titles ${place.id}`))
  return titles.slice(0, countProjects(place)).map((title, index) => projectAt(place, index, title))
})

export const projectById = (id: number): Project | undefined => {
  const place = placeById(Math.floor(id / IDS_OF_PLACE))
  return place && projectsOf(place).find((project) => project.id === id)
}

export function streetNameOf({ place, streetShare }: Project) {
  const names = streetNamesOf(place)
  return names[Math.floor(streetShare * names.length)] ?? ''
}

export const positionOfProject = ({ place, streetShare }: Project): Point =>
  spotOnStreet(place, streetShare, 0.42)

export function agencyOfProject({ place, agencyShare }: Project): Agency | undefined {
  const serving = agenciesServing(place).slice(0, 4)
  return serving[Math.floor(agencyShare * serving.length)]
}

export const shownHomesOf = ({ homes }: Project) => homes.filter(({ isHidden }) => !isHidden)

export const projectPrice = (project: Project) =>
  Math.min(...shownHomesOf(project).map(({ price }) => price))
