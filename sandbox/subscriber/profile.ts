import type { Person } from '../account/people'
import { STATE_NAMES } from '../country/areas'
import type { Place } from '../country/places'

export type Profile = {
  mobile: string
  gender: string
  /** Where the person lives: in a suburb, somewhere in a state, or abroad. */
  place?: Place
  state: string
  isOutsideAus: boolean
  /** What the person wants to do, such as "buyMyFirstHome". */
  situations: string[]
}

export const newProfile = (): Profile => ({
  mobile: '',
  gender: '',
  state: '',
  isOutsideAus: false,
  situations: [],
})

function locationOf({ place, state }: Profile) {
  if (place) {
    return {
      state: place.state,
      postcode: place.postcode,
      locationId: place.id,
      suburbName: place.name,
      locationType: 'suburb',
      displayText: `${place.name}, ${place.state} ${place.postcode}`,
    }
  }
  return {
    state,
    postcode: '',
    locationId: 0,
    suburbName: '',
    locationType: state && 'state',
    displayText: STATE_NAMES[state] ?? '',
  }
}

const contactOf = ({ email, firstName, lastName }: Person) => ({ email, firstName, lastName })

/** The profile in the form of the first account pages. */
export function profileRecord(person: Person, profile: Profile) {
  const wants = (...keys: string[]) => keys.some((key) => profile.situations.includes(key))
  const locations = profile.place ? [locationOf(profile)] : []
  return {
    profile: {
      ...contactOf(person),
      gender: profile.gender,
      mobile: profile.mobile,
      subscriberLocation: locationOf(profile),
    },
    situations: {
      buying: {
        isSelected: wants('buyMyFirstHome', 'buyMyNextProperty'),
        buyPropertyTypeIds: [],
        locations,
      },
      selling: { isSelected: wants('selling'), sellPropertyTypeIds: [], locations },
      renting: { isSelected: wants('renting'), rentPropertyTypeIds: [], locations },
      investor: { isSelected: wants('investor'), investPropertyTypeIds: [], locations },
    },
  }
}

/** The same in the form of the pages that came later. */
export const shortProfileRecord = (person: Person, profile: Profile) => ({
  ...contactOf(person),
  mobile: profile.mobile,
  ...(profile.isOutsideAus ? { isOutsideAus: true } : { state: profile.state }),
  subscriberSituations: profile.situations,
})
