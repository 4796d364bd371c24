import type { OrbelPropertyRecord } from '#/core/records/estimate'
import type { ListingRecord } from '#/core/records/listing'
import type { ProjectRecord } from '#/core/records/project'
import { estimateOf } from '../country/estimates'
import { type Home, homeBySlug, homeSlugOf } from '../country/homes'
import { type Listing, listingById } from '../country/listings'
import { dollars } from '../country/prices'
import { type Project, type ProjectHome, projectById } from '../country/projects'
import { estimateRecord } from '../search/estimate-record'
import { listingRecord } from '../search/listing-record'
import { projectHomeRecord, projectRecord } from '../search/project-record'
import { numberOf, textOf } from '../search/request'

export type ProjectSubject =
  | { kind: 'project'; project: Project }
  | { kind: 'projectHome'; project: Project; home: ProjectHome }

/** What a person can keep, look at or ask about. */
export type Subject =
  { kind: 'listing'; listing: Listing } | ProjectSubject | { kind: 'estimate'; home: Home }

/** A subject on somebody's shortlist. */
export type SavedItem = {
  /** What the app calls the id of the note. */
  id: number
  subject: Subject
  savedAt: string
  note: string
}

export const subjectOfListing = (listing: Listing): Subject => ({ kind: 'listing', listing })

/** The ids of listings, developments and their homes never meet. */
export function keyOf(subject: Subject): number | string {
  switch (subject.kind) {
    case 'listing':
      return subject.listing.id
    case 'project':
      return subject.project.id
    case 'projectHome':
      return subject.home.id
    case 'estimate':
      return homeSlugOf(subject.home)
  }
}

/** A number, in figures or as text, is a listing; anything else is the slug of an estimate. */
export function subjectById(id: unknown): Subject | undefined {
  const listing = listingById(numberOf(id))
  if (listing) return subjectOfListing(listing)
  const home = homeBySlug(textOf(id))
  return home && { kind: 'estimate', home }
}

export function subjectInProject(projectId: unknown, homeId: unknown): ProjectSubject | undefined {
  const project = projectById(numberOf(projectId))
  if (!project || !numberOf(homeId)) return project && { kind: 'project', project }
  const home = project.homes.find(({ id }) => id === numberOf(homeId))
  return home && { kind: 'projectHome', project, home }
}

/** Some screens read the agents under one name, some under the other. */
const withAgent = <Item extends ListingRecord | ProjectRecord>(record: Item) => ({
  ...record,
  agent: record.agents,
})

export const listingWithAgent = (listing: Listing) => withAgent(listingRecord(listing))

/** One home of a development, with the development's agency and name. */
function projectHomeFields(project: Project, home: ProjectHome) {
  const { isHidden: _, ...own } = projectHomeRecord(project, home)
  return {
    ...withAgent(projectRecord(project)),
    ...own,
    title: project.title,
    childId: home.id,
    parentId: project.id,
    projectId: project.id,
    properties: [],
  }
}

function estimateFields(home: Home) {
  const estimate = estimateOf(home)
  const record: OrbelPropertyRecord = estimateRecord(estimate)
  const { low, high } = estimate.range ?? {}
  return {
    ...record,
    isProperty: true,
    carparks: record.carSpaces,
    priceText: low && high ? `${dollars(low)} - ${dollars(high)}` : 'Estimate unavailable',
    heroImageUrl: record.image?.photo,
    imageUrlSlug: record.seoSlug,
  }
}

export function subjectRecord(subject: Subject) {
  switch (subject.kind) {
    case 'listing':
      return { ...listingWithAgent(subject.listing), isListing: true }
    case 'project':
      return withAgent(projectRecord(subject.project))
    case 'projectHome':
      return projectHomeFields(subject.project, subject.home)
    case 'estimate':
      return estimateFields(subject.home)
  }
}

export const savedRecord = ({ id, subject, savedAt, note }: SavedItem) => ({
  ...subjectRecord(subject),
  shortlistPropertyCreatedAt: savedAt,
  ...(note ? { note, subscriberShortlistListingId: id } : {}),
})
