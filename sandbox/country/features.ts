import type { Listing } from './listings'
import { drawsFrom } from './random'

/** What an advertisement may name, with how often houses and flats have it. */
const FEATURES: [name: string, ofHouses: number, ofFlats: number][] = [
  ['Alarm System', 0.2, 0.08],
  ['Broadband', 0.35, 0.35],
  ['Built in Robes', 0.7, 0.75],
  ['Dishwasher', 0.65, 0.6],
  ['Ensuite', 0.5, 0.3],
  ['Fireplace', 0.25, 0.02],
  ['Floorboards', 0.4, 0.3],
  ['Gym', 0.04, 0.22],
  ['Heating Other', 0.08, 0.05],
  ['Hot Water Gas', 0.25, 0.15],
  ['Hot Water Electric', 0.2, 0.2],
  ['Hot Water Solar', 0.12, 0.01],
  ['Intercom', 0.1, 0.65],
  ['Pay TV', 0.08, 0.1],
  ['Rumpus Room', 0.2, 0],
  ['Spa', 0.05, 0.04],
  ['Spa (inside)', 0.04, 0.02],
  ['Study', 0.35, 0.15],
  ['Vacuum System', 0.08, 0],
  ['Workshop', 0.12, 0],
  ['Balcony', 0.2, 0.75],
  ['Courtyard', 0.35, 0.15],
  ['Deck', 0.35, 0.03],
  ['Fully Fenced', 0.6, 0.03],
  ['Outdoor Entertainment', 0.55, 0.12],
  ['Pool (Above Ground)', 0.04, 0],
  ['Pool (Inground)', 0.14, 0.14],
  ['Remote Garage', 0.5, 0.3],
  ['Secure Parking', 0.35, 0.7],
  ['Shed', 0.35, 0],
  ['Spa (outside)', 0.04, 0.02],
  ['Tennis Court', 0.02, 0.02],
  ['Air Conditioning', 0.6, 0.6],
  ['Ducted Cooling', 0.3, 0.1],
  ['Ducted Heating', 0.4, 0.1],
  ['Evaporative Cooling', 0.1, 0],
  ['Heating Gas', 0.25, 0.08],
  ['Heating Electric', 0.15, 0.3],
  ['Heating Hydronic', 0.06, 0.04],
  ['Reverse Cycle Air Con', 0.35, 0.45],
  ['Split System (Heating)', 0.35, 0.45],
  ['Split System (Air Con)', 0.35, 0.45],
  ['Solar Panels', 0.3, 0.02],
  ['Water Tank', 0.2, 0.01],
]

const FLATS = new Set(['Apartment', 'Unit', 'Studio'])

export function featuresOf({ id, home }: Listing): string[] {
  if (home.type === 'Land') return []
  const next = drawsFrom(id * 13)
  const column = FLATS.has(home.type) ? 2 : 1
  return FEATURES.filter((feature) => next() < feature[column]).map(([name]) => name)
}
