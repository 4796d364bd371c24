import { agencyById, agentById } from '../country/agencies'
import { slugOf } from '../country/places'

const brandIn = (id: number) => {
  const agency = agencyById(id)
  if (!agency) return ''
  const brand = agency.name.slice(0, -agency.place.name.length).replace('&', 'and')
  return `-${slugOf(brand)}-${agency.brandColour}-${agency.contrastColour}`.toLowerCase()
}

const personIn = (id: number) => {
  const agent = agentById(id)
  return agent ? `-${slugOf(agent.firstName)}` : ''
}

/**
 * Adds to the file name of a logo or a portrait whose it is, so that those who draw need no
 * knowledge of the country's agencies.
 */
export const toldInFull = (address: string) =>
  address
    .replace(/\/(logo|banner)-(\d+)(?=\.\w+$)/, (name, _, id) => name + brandIn(Number(id)))
    .replace(/\/agent-(\d+)(?=\.\w+$)/, (name, id) => name + personIn(Number(id)))
