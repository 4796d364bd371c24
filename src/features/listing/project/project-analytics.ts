import {
  type EventDimensions,
  mapEventDimensions,
  type NumberedDimensions,
} from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent } from '#/analytics/tracker'
import { NewDevChildDetailAnalyticsService, NewDevParentDetailAnalyticsService } from '#/core'
import { EAppsPageType } from '#/core/enums'
import type { AnalyticsPort } from '#/core/ports'
import type { ProjectDetailRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { capitalizeEachWord } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'
import { capitalizeFirstLetterOfEachWord } from '#/ui/display/common-helpers'

type Project = Maybe<ProjectDetailRecord>
type PageType = Maybe<EAppsPageType>

const category = AppStrings.trackKeyNewDevelopments

export const getPageType = (isChild: boolean): EAppsPageType =>
  isChild ? EAppsPageType.NewDevChildDetail : EAppsPageType.NewDevParentDetail

/** The web page that stands for the one on screen. */
export const getPageUrl = (pageType: PageType): string =>
  pageType === EAppsPageType.NewDevChildDetail
    ? customUrl.projectProfileChild
    : customUrl.projectProfileParent

/** Reports what the user does on the page of a development, or of one home in it. */
export const createProjectAnalytics = (
  analyticsService: AnalyticsPort,
  project: ProjectDetailRecord,
  pageType: PageType,
) =>
  pageType === EAppsPageType.NewDevChildDetail
    ? new NewDevChildDetailAnalyticsService(analyticsService, { ...project, entityType: 'listing' })
    : new NewDevParentDetailAnalyticsService(analyticsService, project)

export type ProjectAnalytics = ReturnType<typeof createProjectAnalytics>

/** What a page view tells. */
export function getProjectDetailMatomoDimension(
  project: ProjectDetailRecord,
  isChild: boolean,
): EventDimensions {
  return {
    state: project.state,
    suburb: project.suburbName,
    city: project.city,
    postCode: project.postcode,
    propertyType: project.primaryPropertyType,
    street: project.streetAddress,
    lgaName: project.lgaName,
    ...(isChild
      ? {
          listingId_GnafId: project.id ? String(project.id) : undefined,
          bedroom: project.bedrooms,
          bathroom: project.bathrooms,
          carpark: project.carparks,
        }
      : {
          listingId_GnafId: project.projectSlug ?? '',
          bedroomRange: project.bedroomText,
          bathroomRange: project.bathroomText,
          carparkRange: project.carparkText,
        }),
  }
}

/** How the trends of the suburb report their filters. */
export const getSuburbTrendFilterProjectProfile = (
  project: ProjectDetailRecord,
  pageType: PageType,
) => ({
  category,
  customUrl: getPageUrl(pageType),
  listingId_GnafId:
    pageType === EAppsPageType.NewDevChildDetail
      ? project.id && String(project.id)
      : project.projectSlug,
  agentId: project.agents?.[0]?.id,
  city: project.city && capitalizeEachWord(project.city),
  lgaName: project.lgaName && capitalizeEachWord(project.lgaName),
  street: project.streetAddress || undefined,
})

/** The user has moved the map of the development, or it has turned into a picture from above. */
export function useMapTrackMatomoEvent(project: Project, pageType: PageType, action: string): void {
  if (project) send(action, describe(project, pageType))
}

export function getMatomoDataForViewChildcare(project: Project, pageType: PageType): void {
  if (project) send(AppStrings.childCareEventAction, describe(project, pageType))
}

export function meetNeighbourMarketInsightsProjectProfile(
  project: Project,
  pageType: PageType,
): void {
  if (!project) return
  const action = AppStrings.clickMeetNeighbourMarketInsights
  send(action, describe(project, pageType), getPageUrl(pageType))
}

export function suburbTrendMarketInsightsProjectProfile(
  project: Project,
  pageType: PageType,
): void {
  if (!project) return
  const action = AppStrings.clickSuburbTrendMarketInsights
  send(action, describe(project, pageType), getPageUrl(pageType))
}

export function projectProfileSchoolOutLink(eventCategory: string): void {
  trackMatomoEvent({
    customEventCategory: eventCategory,
    customEventAction: AppStrings.outlink,
    customInformation: mapEventDimensions({ domainName: AppStrings.schoolLink }),
  })
}

export function trackMapLayerSwitchProjectProfile(action: string): void {
  send(action, undefined, customUrl.projectProfileParent)
}

function describe(project: ProjectDetailRecord, pageType: PageType): NumberedDimensions {
  return mapEventDimensions({
    ...(pageType === EAppsPageType.NewDevParentDetail && {
      listingId_GnafId: project.projectSlug,
      bedroomRange: project.bedroomText,
      bathroomRange: project.bathroomText,
      carparkRange: project.carparkText,
    }),
    ...(pageType === EAppsPageType.NewDevChildDetail && {
      listingId_GnafId: project.id && String(project.id),
      bedroom: project.bedrooms,
      bathroom: project.bathrooms,
      carpark: project.carparks,
    }),
    state: project.state?.toUpperCase(),
    city: capitalizeFirstLetterOfEachWord(project.city as unknown),
    lgaName: capitalizeFirstLetterOfEachWord(project.lgaName as unknown),
    suburb: capitalizeFirstLetterOfEachWord(project.suburbName as unknown),
    propertyType: project.primaryPropertyType,
    postCode: project.postcode,
    street: project.streetAddress,
  })
}

function send(action: string, dimensions?: NumberedDimensions, url?: string): void {
  trackMatomoEvent({
    customEventCategory: category,
    customEventAction: action,
    customInformation: dimensions,
    customUrl: url,
  })
}
