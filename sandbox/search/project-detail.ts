import type { SearchLocation } from '#/core/records/location'
import { type Project, projectsOf, shownHomesOf, streetNameOf } from '../country/projects'
import { projectHomeRecord, projectLink, projectRecord } from './project-record'
import { placeFrom } from './scope'

export function projectFrom(location: SearchLocation): Project | undefined {
  const place = placeFrom(location)
  return place && projectsOf(place).find(({ slug }) => slug === location.projectSlug)
}

function describe(project: Project) {
  const { place, title = 'This development' } = project
  const count = shownHomesOf(project).length
  return {
    descriptionTitle: `Live in ${place.name}`,
    description: `<p>${title} brings ${count} new ${count === 1 ? 'home' : 'homes'} to ${place.name}.</p><p>Visit the display suite, or ask for the plans and the price list.</p>`,
  }
}

export function projectDetail(project: Project) {
  return {
    ...projectRecord(project),
    ...describe(project),
    adProjectId: project.id,
    totalProperties: shownHomesOf(project).length,
    floorPlans: [{ url: `${project.id}/floorplan-1.jpg` }],
    displaySuite: {
      streetNumber: project.streetNumber,
      streetName: streetNameOf(project),
      suburbName: project.place.name,
      state: project.place.state,
      postcode: project.place.postcode,
    },
  }
}

/** One home of a development, on a page of its own. */
export function projectHomeDetail(project: Project, id: number) {
  const home = project.homes.find((candidate) => candidate.id === id)
  if (!home) return undefined
  const { isHidden: _, ...record } = projectHomeRecord(project, home)
  const parent = projectDetail(project)
  return {
    ...parent,
    ...record,
    projectId: project.id,
    parentTitle: project.title,
    parentDetailLink: projectLink(project),
    parentPriceText: parent.priceText,
    adPropertyId: home.id,
    bedroomText: String(home.bedrooms),
    bathroomText: String(home.bathrooms),
    carparkText: String(home.carparks),
    properties: [],
  }
}
