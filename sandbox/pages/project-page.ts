/*
 * Builds the pages of new developments and of the single homes in them. A location from a link is
 * first resolved to a project; projectPage then joins its record with texts, openings,
 * surroundings and extras chosen by the id. The page of a home is made from the whole page of its
 * development, with the fields of the home laid over it. A change to projectPage therefore shows
 * on both kinds of page.
 */
import type { SearchLocation } from '#/core/records/location'
import { momentAt } from '../country/calendar'
import {
  type Project,
  positionOfProject,
  projectsOf,
  shownHomesOf,
  streetNameOf,
} from '../country/projects'
import { drawsFrom } from '../country/random'
import { openingsOf, visitsOfProject } from '../country/visits'
import { partnerPage } from '../partners/address'
import { projectHomeRecord, projectLink, projectRecord } from '../search/project-record'
import { placeFrom } from '../search/scope'
import { childCareNear } from '../surroundings/child-care'
import { marketTrendOf } from '../surroundings/market-trend'
import { pocketInsightsOf } from '../surroundings/neighbours'
import { schoolsNear } from '../surroundings/schools'
import { calendarPath } from './calendar-files'
import { partnerLogo } from './partner-texts'
import { type MapView, staticMapUrl } from './static-map'

export function projectFrom(location: SearchLocation): Project | undefined {
  const place = placeFrom(location)
  // Gives undefined for an unknown place as well as for an unknown slug, so callers have one case
  // to handle.
  return place && projectsOf(place).find(({ slug }) => slug === location.projectSlug)
}

const SUPPLIERS = [
  ['developer', ['Larkenby Group', 'Oakhurst Living', 'Saltmarsh Projects']],
  ['architect', ['Studio Penhallow', 'Ormsley + Quorn', 'Thistlewood Architects']],
  ['builder', ['Corvale Construction', 'Dunmorrow Build']],
  ['interior designer', ['Jessamine House', 'Kestrelby Interiors']],
] as const

function suppliersOf({ id }: Project) {
  const next = drawsFrom(id * 41)
  // Takes between none and four kinds from the front of the list, so an architect never appears
  // without a developer. A draw of 0.5 gives 2: developer and architect.
  return SUPPLIERS.slice(0, Math.floor(next() * 5)).map(([type, names]) => ({
    type,
    businessName: names[Math.floor(next() * names.length)],
  }))
}

function describe(project: Project) {
  const { place, title = 'This development' } = project
  const count = shownHomesOf(project).length
  const homes = `${count} new ${count === 1 ? 'home' : 'homes'}`
  return {
    descriptionTitle: `Live in ${place.name}`,
    description: [
      `<p>${title} brings ${homes} to ${place.name}, close to schools, shops and trains.</p>`,
      '<p>Every home has:</p>',
      '<ul><li>stone benches and full-height joinery</li><li>double glazing throughout</li><li>heating and cooling in all rooms</li></ul>',
      '<p>Visit the display suite, or ask for the plans and the price list.</p>',
    ].join(''),
  }
}

/** Openings are absolute times here; the app shows them by the device's clock. */
function openingFields(project: Project) {
  const { id, place } = project
  const openings = openingsOf(project)
  // Counts on visitsOfProject listing the single openings first, so that cutting off as many
  // leaves the weekly ones. The earliest of these gives the calendar link. Since slice returns a
  // new array, sorting it leaves the source as it was.
  const [nextWeekly] = visitsOfProject(project)
    .slice(openings.length)
    .sort((a, b) => a.day - b.day)
  return {
    inspections: openings.map((visit) => ({
      startAt: momentAt(visit.day, visit.from, place.state),
      endAt: momentAt(visit.day, visit.to, place.state),
      appointmentOnly: false,
      calenderUrl: calendarPath('opening', id, visit),
    })),
    recurringInspections: projectRecord(project).recurringInspections?.map((opening) => ({
      ...opening,
      ...(nextWeekly ? { calenderUrl: calendarPath('opening', id, nextWeekly) } : {}),
    })),
  }
}

const YEAR_MS = 365 * 86_400_000

function completionOf({ id }: Project) {
  const years = drawsFrom(id * 43)() * 2.5
  // Counted from the present moment, so the date moves on with the clock. A draw of 0.4 means one
  // year ahead, and the furthest is about two and a half years. Formatting in UTC keeps the month
  // independent of the machine's time zone.
  const date = new Date(Date.now() + years * YEAR_MS)
  return date.toLocaleDateString('en-AU', { month: 'long', year: 'numeric', timeZone: 'UTC' })
}

const CLIP_ID = 'aqz-KE-bpKQ'

/** What is around the building, for the whole development and for each of its homes. */
function areaFields(project: Project, view: MapView) {
  const { place, homes } = project
  const position = positionOfProject(project)
  // One home with land is enough to have the whole development compared with houses; only if none
  // has land are units used.
  return {
    staticMapUrl: staticMapUrl(position, view),
    nearbySchoolsKor: schoolsNear(place, position),
    childcareData: childCareNear(place),
    suburbTrends: { PocketInsights: pocketInsightsOf(place) },
    suburbMonthlyYearlyTrend: marketTrendOf(place, {
      saleMethod: 'Sale',
      propertyType: homes.some(({ landSize }) => landSize) ? 'House' : 'Apartment & Unit',
      bedroom: 0,
    }),
    partnerDisclaimersLogo: partnerLogo(view.site),
  }
}

export function projectPage(project: Project, view: MapView) {
  const { id, place, updatedDaysAgo } = project
  const hasStudies = id % 3 === 0
  // Id 30 shows how the extras fall: 3 divides it, so there is a study, but 2 and 5 do too, so it
  // has neither film nor brochure. Its display suite is given; id 11 leaves 5 after division by 6
  // and gets null.
  return {
    ...projectRecord(project),
    ...describe(project),
    ...openingFields(project),
    ...areaFields(project, view),
    adProjectId: id,
    totalProperties: shownHomesOf(project).length,
    completionDate: completionOf(project),
    updatedText: updatedDaysAgo < 15 ? 'Recently updated' : '',
    ...(hasStudies ? { studyroomText: '1' } : {}),
    landSizeSystem: 'squareMeter',
    floorPlans: [1, 2].map((number) => ({ url: `${id}/floorplan-${number}.jpg` })),
    ...(id % 2 ? { videoURL: CLIP_ID } : {}),
    ...(id % 5 ? { brochureUrl: partnerPage(view.site, `brochure?project=${id}`) } : {}),
    suppliers: suppliersOf(project),
    displaySuite:
      id % 6 === 5
        ? null
        : {
            streetNumber: project.streetNumber,
            streetName: streetNameOf(project),
            suburbName: place.name,
            state: place.state,
            postcode: place.postcode,
          },
  }
}

/** One home of a development, on a page of its own. */
export function projectHomePage(project: Project, id: number, view: MapView) {
  const home = project.homes.find((candidate) => candidate.id === id)
  if (!home) return undefined
  // Takes isHidden out of the record, so that this flag is not spread into the page.
  const { isHidden: _, ...record } = projectHomeRecord(project, home)
  const parent = projectPage(project, view)
  // The order matters: the record must follow the parent so that the home's own id and details
  // win. What is still wanted of the development is kept under names starting with parent, such as
  // its price text. The list of properties is emptied, because this page is about a single home.
  return {
    ...parent,
    ...record,
    parentTitle: project.title,
    parentDetailLink: projectLink(project),
    parentPriceText: parent.priceText,
    isPriceHidden: home.isPriceHidden,
    adPropertyId: home.id,
    primaryPropertyType: home.type,
    propertyTypes: [home.type],
    bedroomText: String(home.bedrooms),
    bathroomText: String(home.bathrooms),
    carparkText: String(home.carparks),
    properties: [],
  }
}
