import { fixed } from './kept'
import { type Permutation, permutationOf } from './permutation'
import { capitals, kilometresBetween, type Place } from './places'

/** How the homes of a place are built and numbered: flats first, then rows, then houses. */
export type Housing = {
  homes: number
  flats: number
  flatsInBuilding: number
  rowHomes: number
  /** Building plots along the streets; each holds a building, a row or a house. */
  plots: number
  buildings: number
  rows: number
  streets: number
  plotOrder: Permutation
}

export const HOMES_IN_ROW = 3
const MOST_STREETS = 220

const PEOPLE_IN_HOME = { 'inner city': 2, suburb: 2.6, town: 2.4, country: 2.3 }
const ROW_SHARE = { 'inner city': 0.2, suburb: 0.17, town: 0.12, country: 0 }
const FLATS_IN_BUILDING = { 'inner city': 18, suburb: 10, town: 6, country: 1 }
const PLOTS_ON_STREET = { 'inner city': 45, suburb: 36, town: 40, country: 9 }

function flatShareOf(place: Place) {
  const capital = capitals[place.state]
  if (place.setting === 'country') return 0
  if (!place.isMetropolitan || !capital) return place.setting === 'suburb' ? 0.3 : 0.07
  return Math.min(0.9, Math.max(0.05, 0.88 - kilometresBetween(place, capital) * 0.08))
}

export const housingOf = fixed((place: Place): Housing => {
  const { setting } = place
  const homes = Math.min(29_000, Math.max(1, Math.round(place.people / PEOPLE_IN_HOME[setting])))
  const flatsInBuilding = FLATS_IN_BUILDING[setting]
  const buildings = Math.floor((homes * flatShareOf(place)) / flatsInBuilding)
  const flats = buildings * flatsInBuilding
  const rows = Math.floor((homes * ROW_SHARE[setting]) / HOMES_IN_ROW)
  const rowHomes = rows * HOMES_IN_ROW
  const plots = buildings + rows + (homes - flats - rowHomes)
  return {
    homes,
    flats,
    flatsInBuilding,
    rowHomes,
    plots,
    buildings,
    rows,
    streets: Math.min(MOST_STREETS, Math.max(1, Math.round(plots / PLOTS_ON_STREET[setting]))),
    plotOrder: permutationOf(plots, place.id),
  }
})
