import { type EventDimensions, mapEventDimensions } from '#/analytics/events'
import { trackMatomoEvent } from '#/analytics/tracker'
import { getListingSrPageType, getListingTierType } from '#/core/analytics/listing-words'
import type { TrackedListing } from '#/core/analytics/tracked-listing'
import { EAppsPageType } from '#/core/enums'
import type { NearbySchoolRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { AppStrings } from '#/theme/strings'
import { capitalizeFirstLetterOfEachWord } from '#/ui/display/common-helpers'
import { removeHyphens } from '#/ui/display/formats'

/** The page that a school was picked on: of a listing, an estimate, a suburb or a council. */
type SchoolPage = Omit<TrackedListing, 'id'> &
  Loose<{
    id: number | string
    projectSlug: string
    sa1Code: string | number
    imageSource: string
    bedroomText: string
    bathroomText: string
    carparkText: string
  }>

type Project = Loose<{
  projectSlug: string
  state: string
  city: string
  lgaName: string
  suburbName: string
  postcode: string
  streetAddress: string
  primaryPropertyType: string
  bedrooms: number
  bathrooms: number
  carparks: number
  bedroomText: string
  bathroomText: string
  carparkText: string
}>

type Estimate = Loose<{
  gnafId: string
  state: string
  suburbName: string
  postcode: string
  streetName: string
  sa1Code: string
  bedrooms: number
  bathrooms: number
  carSpaces: number
  propertyType: string
  sponsor: Loose<{ agencyId: number | string }>
}>

/** The homes in a school's catchment were searched. */
export function viewMapCatchmentMatomo(page: Maybe<SchoolPage>, school: NearbySchoolRecord): void {
  if (!page) return
  sendCatchment(school, {
    listingId_GnafId: page.projectSlug || (page.id && String(page.id)),
    listingType: page.saleMethod && getListingSrPageType([page.saleMethod]),
    tierType: page.rank && getListingTierType(page.rank),
    agencyId: page.agencyId,
    agentId: page.agentId?.[0],
    state: page.state,
    city: page.city,
    lgaName: page.lgaName,
    suburb: inTitleCase(page.suburbName),
    bedroom: page.bedrooms,
    bathroom: page.bathrooms,
    carpark: page.carparks,
    propertyType: page.primaryPropertyType,
    sa1Code: page.sa1Code,
    imageSource: page.imageSource,
    postCode: page.postcode,
    listingSource: page.listingSource,
    agencySource: page.agency?.agencySource,
    bedroomRange: page.bedroomText,
    bathroomRange: page.bathroomText,
    carparkRange: page.carparkText,
    street: removeHyphens(page.streetAddress),
  })
}

/** The same on the page of a development, or of one home in it. */
export function viewMapCatchmentMatomoNewDevelopement(
  project: Maybe<Project>,
  pageType: EAppsPageType,
  school: NearbySchoolRecord,
): void {
  if (project) sendCatchment(school, describeProject(project, pageType))
}

/** The rest of the schools near a development was opened. */
export function getMatomoDataForViewEducation(
  project: Maybe<Project>,
  pageType: EAppsPageType,
): void {
  if (!project) return
  send(
    AppStrings.trackKeyNewDevelopments,
    AppStrings.educationEventAction,
    describeProject(project, pageType),
  )
}

/** The rest of the schools or of the child care near an estimated home was opened. */
export function orbelEducationSeeMoreEvent(
  estimate: Maybe<Estimate>,
  action: string,
  imageSource: Maybe<string>,
): void {
  if (!estimate) return
  send(AppStrings.orbel, action, {
    listingId_GnafId: estimate.gnafId,
    agencyId: estimate.sponsor?.agencyId && String(estimate.sponsor.agencyId),
    state: estimate.state,
    suburb: estimate.suburbName,
    bedroom: estimate.bedrooms,
    bathroom: estimate.bathrooms,
    carpark: estimate.carSpaces,
    propertyType: estimate.propertyType,
    sa1Code: estimate.sa1Code,
    imageSource,
    postCode: estimate.postcode,
    street: estimate.streetName,
  })
}

export function suburbProfileViewEducation(
  suburb: Maybe<
    Loose<{
      State: string
      city: string
      lgaName: string
      Suburb: string
      PostCode: string | number
    }>
  >,
): void {
  if (!suburb) return
  send(AppStrings.LocationProfile, AppStrings.educationEventAction, {
    state: suburb.State,
    city: suburb.city,
    lgaName: suburb.lgaName,
    suburb: suburb.Suburb,
    postCode: suburb.PostCode,
  })
}

export function councilProfileViewEducation(state: Maybe<string>, lgaName: Maybe<string>): void {
  send(AppStrings.locationProfileMatomoCategory, AppStrings.educationEventAction, {
    state,
    lgaName,
  })
}

const inTitleCase = (text: Maybe<string>) => text && capitalizeFirstLetterOfEachWord(text)

const describeProject = (project: Project, pageType: EAppsPageType): EventDimensions => ({
  listingId_GnafId: project.projectSlug,
  state: project.state?.toUpperCase(),
  city: inTitleCase(project.city),
  lgaName: inTitleCase(project.lgaName),
  suburb: inTitleCase(project.suburbName),
  propertyType: project.primaryPropertyType,
  postCode: project.postcode,
  street: project.streetAddress,
  ...(pageType === EAppsPageType.NewDevChildDetail
    ? { bedroom: project.bedrooms, bathroom: project.bathrooms, carpark: project.carparks }
    : {
        bedroomRange: project.bedroomText,
        bathroomRange: project.bathroomText,
        carparkRange: project.carparkText,
      }),
})

const sendCatchment = (school: NearbySchoolRecord, dimensions: EventDimensions) =>
  send(
    AppStrings.schoolCatchmentCategory,
    school.isZoned ? AppStrings.viewCatchmentMatomo : AppStrings.viewSchoolMatomo,
    { ...dimensions, schoolName: school.full_name },
  )

function send(category: string, action: string, dimensions: EventDimensions): void {
  trackMatomoEvent({
    customEventCategory: category,
    customEventAction: action,
    customInformation: mapEventDimensions(dimensions),
  })
}
