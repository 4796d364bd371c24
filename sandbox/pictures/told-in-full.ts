import { agencyById, agentById } from '../country/agencies'
import { listingById } from '../country/listings'
import { slugOf } from '../country/places'
import { pictureSlugOf } from '../search/listing-record'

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

const folderOf = (id: number) => {
  const listing = listingById(id)
  return listing && pictureSlugOf(listing)
}

/**
 * Adds to the file name of a logo or a portrait whose it is, and names the folder of a home that is
 * called by its number, so that those who draw need no knowledge of the country.
 */
export const toldInFull = (address: string) =>
  address
    .replace(/\/(logo|banner)-(\d+)(?=\.\w+$)/, (name, _, id) => name + brandIn(Number(id)))
    .replace(/\/(?:listing\/)?(\d{5,})(?:\/pics)?(?=\/[^/]+$)/, (folder, id) => {
      const slug = folderOf(Number(id))
      return slug ? `/${slug}` : folder
    })
    .replace(/\/agent-(\d+)(?=\.\w+$)/, (name, id) => name + personIn(Number(id)))
