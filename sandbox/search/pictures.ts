import type { Home, HomeType } from '../country/homes'
import { drawsFrom, wholeFrom } from '../country/random'

/** What a picture of the outside shows. */
export const KINDS: Record<HomeType, string> = {
  House: 'house',
  Rural: 'rural',
  Villa: 'villa',
  Apartment: 'unit',
  Unit: 'unit',
  Studio: 'unit',
  Townhouse: 'townhouse',
  Land: 'land',
}

const ROOMS = ['living', 'kitchen', 'bedroom', 'bathroom', 'garden', 'living', 'bedroom', 'bedroom']
const OF_LAND = ['garden', 'garden']

/** File names that tell the room: "front-house-1.jpg", "kitchen-3.jpg". */
export function pictureFilesOf(id: number, type: HomeType): string[] {
  const rooms = type === 'Land' ? OF_LAND : ROOMS.slice(0, wholeFrom(drawsFrom(id * 29), 3, 8))
  return [`front-${KINDS[type]}-1.jpg`, ...rooms.map((room, index) => `${room}-${index + 2}.jpg`)]
}

/** The same ones wherever the home is shown. */
export const picturesOfHome = ({ place, number, type }: Home) =>
  pictureFilesOf(place.id * 1000 + number, type)
