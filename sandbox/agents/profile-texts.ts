import type { Agency, Agent } from '../country/agencies'
import { neighboursOf } from '../country/nearby'
import { randomFrom } from '../country/random'

const AGENCY_PARTS = [
  'We answer the phone ourselves, and we call back on the day we say we will.',
  'Our auctioneers work on the footpath and online at the same time, so that nobody who wants to bid has to stay at home.',
  'Before a home is photographed we walk through it with its owner and tell them plainly what is worth repairing and what is not.',
  'The property managers here look after no more than ninety homes each, which is why they know the tenants by name and the hot water systems by age.',
  'Every Friday the whole office goes to see the homes that came to market that week, ours and everybody else&rsquo;s.',
  'We publish what we sold and what we could not sell.',
  'Half of our listings come from people who bought from us before.',
]

const AGENT_PARTS = [
  'Buyers know that a question asked in the evening is answered before breakfast.',
  'Before real estate came eleven years of teaching, which turns out to be a good school for auctions.',
  'Sellers get one page every Monday: who came, what they said and what we do next.',
  'There is no secret to a good result: a fair guide, a tidy house and enough people at the door.',
  'Weekends are for open homes, and the remaining hours for two children and a very slow dog.',
  'Clients mention the patience first &amp; the negotiating second, and that order is about right.',
]

/** From a few lines to more than a screen shows; some have written nothing. */
function someOf(parts: readonly string[], seed: string) {
  const random = randomFrom(seed)
  const count = Math.min(random.pick([0, 2, 5, 7]), parts.length)
  const first = random.whole(0, parts.length - 1)
  return Array.from({ length: count }, (_, index) => parts[(first + index) % parts.length])
}

export function aboutAgency(agency: Agency): string {
  const { id, name, place } = agency
  const parts = someOf(AGENCY_PARTS, `about ${id}`)
  if (!parts.length) return ''
  const around = neighboursOf(place)
    .slice(0, 3)
    .map((neighbour) => neighbour.name)
  const reach = around.length ? ` and in ${around.join(', ')}` : ''
  return [`${name} sells and manages homes in ${place.name}${reach}.`, ...parts].join(' ')
}

export function aboutAgent({ id, firstName, agency }: Agent): string {
  const parts = someOf(AGENT_PARTS, `about ${id}`)
  if (!parts.length) return ''
  return [
    `${firstName} has worked in ${agency.place.name} for ${2 + (id % 19)} years.`,
    ...parts,
  ].join(' ')
}
