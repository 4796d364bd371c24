import { neighboursOf, type Point } from '../country/nearby'
import { kilometresBetween, type Place, slugOf } from '../country/places'
import { campusesOf, isNearSchool, type School, schoolsOf } from '../country/schools'

const FAR_SCHOOL_KM = 12
const SUBURBS_AROUND = 14
const MOST_OF_A_LEVEL = 12

const isForAdults = ({ level }: School) => level === 'TAFE' || level === 'University'

function schoolCard(school: School, home: Point) {
  const { name, place, level, religion, gender } = school
  const suburb = `${place.slug}-${place.state.toLowerCase()}-${place.postcode}`
  return {
    full_name: name,
    kor_organisation_name: isForAdults(school) ? level : 'School',
    ...(level === 'TAFE' ? { type: 'Vocational institute' } : {}),
    school_level: level,
    religion,
    gender,
    suburb: place.name,
    state_code: place.state,
    postcode: place.postcode,
    distanceInKm: Number(kilometresBetween(school.position, home).toFixed(1)),
    isZoned: school.zone !== undefined && isNearSchool(school, home),
    schoolSrUrl: `/school-catchment/${slugOf(name).replace(/-/g, '+')}-${suburb}/`,
  }
}

/** Where people who live there can learn, by level, the nearest first. */
export function schoolsNear(place: Place, home: Point) {
  const cards = [place, ...neighboursOf(place).slice(0, SUBURBS_AROUND)]
    .flatMap((suburb) => [...schoolsOf(suburb), ...campusesOf(suburb)])
    .map((school) => schoolCard(school, home))
    .filter(({ distanceInKm }) => distanceInKm <= FAR_SCHOOL_KM)
    .sort((a, b) => a.distanceInKm - b.distanceInKm)
  const ofLevel = (level: School['level']) =>
    cards.filter(({ school_level }) => school_level === level).slice(0, MOST_OF_A_LEVEL)
  return {
    primary: ofLevel('Primary'),
    secondary: ofLevel('Secondary'),
    TAFE: ofLevel('TAFE'),
    university: ofLevel('University'),
  }
}
