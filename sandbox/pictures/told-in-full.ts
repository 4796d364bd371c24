import { agencyById, agentById } from '../country/agencies'
import { homeBySlug, homeSlugOf } from '../country/homes'
import { listingById } from '../country/listings'
import { slugOf } from '../country/places'
import { KINDS } from '../search/pictures'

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

/** The home that a name ends in: the number of an advertisement, or an address. */
const homeCalled = (name: string) => {
  const [, id] = /(?:^|-)(\d{5,})$/.exec(name) ?? []
  return id ? listingById(Number(id))?.home : homeBySlug(name)
}

/** One folder for all pictures of a home, whoever shows them. It begins with the kind of home. */
const inFolderOfHome = (folder: string, name: string) => {
  const home = homeCalled(name)
  return home ? `/${KINDS[home.type]}-${homeSlugOf(home)}` : folder
}

/** Some pages name the development in the folder, and others in nothing but the file. */
const PROJECT_PICTURE = /(\/project-profile)(?:\/project-[^/]+)?(.*)(?=\/[^/]+-(\d{5,})\.\w+$)/

/**
 * Adds to the file name of a logo or a portrait whose it is, and names the home that a picture is
 * of, so that those who draw need no knowledge of the country.
 */
export const toldInFull = (address: string) =>
  address
    .replace(PROJECT_PICTURE, '$1/project-$3$2')
    .replace(/\/(logo|banner)-(\d+)(?=\.\w+$)/, (name, _, id) => name + brandIn(Number(id)))
    .replace(/\/(?:listing\/)?(\d{5,})(?:\/pics)?(?=\/[^/]+$)/, inFolderOfHome)
    .replace(/\/((?:[a-z\d]+-)+\d{4,})(?=\/)/, inFolderOfHome)
    .replace(/\/google-map-image(\/.+)\/street-(.+)\.jpg$/, (path, size, name) => {
      const home = homeBySlug(name)
      return home
        ? `/street${size}${inFolderOfHome(path, name)}/front-${KINDS[home.type]}-1.jpg`
        : path
    })
    .replace(/\/agent-(\d+)(?=\.\w+$)/, (name, id) => name + personIn(Number(id)))
