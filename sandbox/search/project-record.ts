import type { ProjectChildRecord, ProjectRecord } from '#/core/records/project'
import type { ListingPinRecord } from '#/core/records/search'
import { agentsOf } from '../country/agencies'
import { momentAgo, wallClock } from '../country/calendar'
import type { HomeType } from '../country/homes'
import { dollars } from '../country/prices'
import {
  agencyOfProject,
  type Project,
  type ProjectHome,
  positionOfProject,
  projectPrice,
  shownHomesOf,
  streetNameOf,
} from '../country/projects'
import { openingsOf, weeklyOpeningOf } from '../country/visits'
import { agencySummary, agentSummary, placeFields, placePath } from './listing-record'
import { KINDS, pictureFilesOf } from './pictures'

export const projectLink = ({ place, slug }: Project) =>
  `/new-developments${placePath(place)}${slug}/`

const NO_PRICE = 'Contact Agent'

/** "2 - 4", or "3" when all are the same. */
function rangeOf(counts: number[]) {
  const [least, most] = [Math.min(...counts), Math.max(...counts)]
  return least === most ? String(least) : `${least} - ${most}`
}

const addressFields = (project: Project) => ({
  ...placeFields(project.place),
  streetNumber: project.streetNumber,
  streetAddress: streetNameOf(project),
  isStreetHidden: false,
})

const slugOfPictures = ({ id, place }: Project) => `project-${place.slug}-${id}`

/** The shortlist asks for a picture by its file name alone, so that tells the development too. */
const fileOf = ({ id }: Project, file: string) => file.replace('.', `-${id}.`)

const frontOf = (project: Project, type: HomeType) => fileOf(project, `front-${KINDS[type]}-1.jpg`)

export function projectHomeRecord(project: Project, home: ProjectHome): ProjectChildRecord {
  return {
    id: home.id,
    ...{ listingId: project.id, projectId: project.id },
    title: `${home.bedrooms} bedroom ${home.type.toLowerCase()}`,
    bedrooms: home.bedrooms,
    bathrooms: home.bathrooms,
    carparks: home.carparks,
    propertyType: home.type,
    ...(home.isPriceHidden ? {} : { priceFrom: home.price }),
    priceText: home.isPriceHidden ? NO_PRICE : dollars(home.price),
    isHidden: home.isHidden,
    ...addressFields(project),
    unitNumber: home.unitNumber,
    isUnitNumberHidden: false,
    heroImageUrl: `${home.id}/${frontOf(project, home.type)}`,
    imageUrlSlug: slugOfPictures(project),
    landSize: home.landSize,
    landSizeSystem: 'squareMeter',
    listingDetailLink: `${projectLink(project)}?id=${home.id}`,
  }
}

function commonFields(project: Project) {
  const { id, place, status, minutes, isPriceHidden } = project
  const homes = shownHomesOf(project)
  const price = projectPrice(project)
  const type = homes[0]?.type ?? 'Apartment'
  const agency = agencyOfProject(project)
  return {
    id,
    ...(project.title ? { title: project.title } : {}),
    projectSlug: project.slug,
    status,
    saleMethod: 'Sale' as const,
    rank: project.rank,
    weightage: project.weightage,
    isPriceHidden,
    ...(isPriceHidden ? {} : { priceFrom: price }),
    priceText: isPriceHidden ? NO_PRICE : `From ${dollars(price)}`,
    createdAt: momentAgo(project.listedDaysAgo, minutes),
    updatedAt: momentAgo(project.updatedDaysAgo, minutes),
    ...addressFields(project),
    location: positionOfProject(project),
    bedrooms: Math.max(...homes.map(({ bedrooms }) => bedrooms)),
    bedroomText: rangeOf(homes.map(({ bedrooms }) => bedrooms)),
    bathroomText: rangeOf(homes.map(({ bathrooms }) => bathrooms)),
    carparkText: rangeOf(homes.map(({ carparks }) => carparks)),
    primaryPropertyType: type,
    sourcePropertyType: type,
    heroImageUrl: `${id}/${frontOf(project, type)}`,
    imageUrlSlug: slugOfPictures(project),
    listingDetailLink: projectLink(project),
    agencyId: agency?.id,
    listingSource: agency?.source,
    sa1Code: place.sa1Code,
    properties: project.homes.map((home) => projectHomeRecord(project, home)),
  }
}

export const projectPin = (project: Project): ListingPinRecord => ({
  ...commonFields(project),
  isListing: true,
  entityType: 'project',
})

const timeText = (minutes: number) => wallClock(0, minutes).slice(11)

function weeklyOpenings(project: Project) {
  const weekly = weeklyOpeningOf(project)
  if (!weekly) return []
  const { weekdays, from, to, byAppointment } = weekly
  return [
    {
      weekDays: weekdays,
      timeStart: timeText(from),
      timeEnd: timeText(to),
      appointmentOnly: byAppointment,
    },
  ]
}

export function projectRecord(project: Project): ProjectRecord {
  const { id } = project
  const agency = agencyOfProject(project)
  const common = commonFields(project)
  const agents = agency ? agentsOf(agency).slice(0, 1) : []
  return {
    ...common,
    entityType: 'project',
    developmentContactNo: project.contactNumber,
    propertyTypes: [...new Set(project.homes.map(({ type }) => type))],
    images: pictureFilesOf(id, project.homes[0]?.type ?? 'Apartment').map((file) => ({
      url: `${id}/${fileOf(project, file)}`,
      imageUrlSlug: common.imageUrlSlug,
    })),
    inspections: openingsOf(project).map(({ day, from, to }) => ({
      startAt: wallClock(day, from),
      endAt: wallClock(day, to),
    })),
    recurringInspections: weeklyOpenings(project),
    agency: agency && agencySummary(agency),
    agents: agents.map(agentSummary),
    agentId: agents.map((agent) => agent.id),
  }
}
