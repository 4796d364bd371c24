/*
 * Reports page views and actions on the detail page or card of a new development. The abstract
 * base class builds and sends the events, and its subclasses supply the id and the accommodation
 * dimensions, as ranges for a project and as counts for a home. Most actions pass through the
 * private send with the common dimensions, while breadcrumbs, location profile and enquiries build
 * their own. The record is given once to the constructor, so an instance belongs to one project or
 * home.
 */
import {
  EAnalyticsEventAction as Action,
  EAnalyticsEventCategory as Category,
  EAnalyticsTitleType,
  type EventDimensions,
  EAnalyticsEventType as Type,
} from '#/analytics/events'
import { EAppsPageType } from '../enums'
import type { AnalyticsPort, ReportedFilter } from '../ports'
import type { ListingRecord, ProjectRecord } from '../records'
import { placeDimensions } from './result-dimensions'
import type { PathAndTitle } from './results-page'
import { sendEvent, sendPageView } from './send-event'

/**
 * A project may carry the profile of its suburb; whether that has a link decides if the profile is
 * reported with the page view.
 */
type Project = Omit<ProjectRecord, 'location'> & { suburbProfile?: { link?: string } }
type Listing = Omit<ListingRecord, 'location'>

/** Reports the page or the card of one new development, or of one home in it. */
export abstract class NewDevDetailAnalyticsService<Data extends Project | Listing> {
  readonly eventCategory = Category.NewDevelopments

  constructor(
    protected readonly analyticsService: AnalyticsPort,
    protected readonly data: Data,
  ) {}

  /**
   * Subclasses decide here whether range or count dimensions are used. The result is spread into
   * the common dimensions, so it should hold no key for the id or the place.
   */
  protected abstract getAccommodationDetails(): EventDimensions
  protected abstract getId(): string

  /**
   * Any page type other than NewDevParentDetail is treated as the page of a single home.
   */
  deriveUrlPathAndTitle(pageType: EAppsPageType): PathAndTitle {
    return pageType === EAppsPageType.NewDevParentDetail
      ? { urlPath: '/new-developments/', title: EAnalyticsTitleType.NewDevParentDetailPage }
      : { urlPath: '/new-development-child/', title: EAnalyticsTitleType.NewDevChildDetailPage }
  }

  trackPageView(pageType: EAppsPageType): void {
    sendPageView(this.analyticsService, () => {
      const { urlPath, title } = this.deriveUrlPathAndTitle(pageType)
      return { title, url: urlPath, dimensions: this.getCommonDimensions() }
    })
  }

  /**
   * The page view goes first and the location profile follows it. The "in" check narrows the type,
   * since a home's record does not declare a suburbProfile; an empty or absent link means no
   * second event.
   */
  processPageViewEvents(pageType: EAppsPageType): void {
    this.trackPageView(pageType)
    if ('suburbProfile' in this.data && this.data.suburbProfile?.link) this.trackLocationProfile()
  }

  trackSelectCompare(url?: string): void {
    this.send(Action.SelectCompare, Type.NdSelectCompare, url)
  }

  trackShareInteraction(name: string, url?: string): void {
    this.send(Action.Share, Type.NdShare, url, name)
  }

  trackShortListInteraction(url?: string): void {
    this.send(Action.ShortlistProperty, Type.NdShortlistProperty, url)
  }

  trackUnShortListInteraction(url?: string): void {
    this.send(Action.UnshortlistProperty, Type.NdUnshortlistProperty, url)
  }

  /** Photos, video, brochure, enquiry and appointment. */
  trackCommonEventInteraction(action: string, name?: string, url?: string): void {
    this.send(action, Type.NdCommonAction, url, name)
  }

  /** The time is in seconds since 1970. */
  trackSaveInspectionTimeInteraction(time: number, url?: string): void {
    sendEvent(this.analyticsService, () => ({
      category: this.eventCategory,
      action: Action.SaveInspectionTime,
      type: Type.NdSaveInspectionTime,
      dimensions: { ...this.getCommonDimensions(), dateTime: time },
      url,
    }))
  }

  /**
   * The dimensions describe the search that the breadcrumb belongs to, not the project on the
   * page: the place is the first location of the filter, and the counts are those searched for.
   * Without a filter or a location the event has no dimensions.
   */
  trackBreadcrumbInteraction(
    filter: ReportedFilter | undefined,
    action: string,
    url?: string,
  ): void {
    sendEvent(this.analyticsService, () => {
      const place = filter?.locations?.[0]
      return {
        category: this.eventCategory,
        action,
        type: Type.NdClickBreadcrumb,
        dimensions: place && {
          ...placeDimensions(place),
          bedroom: filter.bedrooms,
          bathroom: filter.bathrooms,
          carpark: filter.carparks,
          propertyType: filter.propertyTypes,
        },
        url,
      }
    })
  }

  /**
   * Carries the place and street without an id or accommodation, and uses its own category instead
   * of that of new developments.
   */
  trackLocationProfile(): void {
    sendEvent(this.analyticsService, () => ({
      category: Category.LocationProfile,
      action: Action.InSearchResult,
      type: Type.LocationProfile,
      dimensions: this.getLocationDetails(),
    }))
  }

  /**
   * Looks up the home in the project's list and reports the home's own id and counts with the
   * project's place. With homes [81], child 81 is sent as "81", while for 82 the callback returns
   * undefined and no event goes out. A record without a list of homes also reports nothing.
   */
  trackChildEnquiryNowInteraction(childId: number): void {
    sendEvent(this.analyticsService, () => {
      const homes = 'properties' in this.data ? this.data.properties : undefined
      const home = homes?.find(({ id }) => id === childId)
      return (
        home && {
          category: this.eventCategory,
          action: Action.ViewEnquireNow,
          type: Type.NdViewEnquireNow,
          dimensions: {
            ...this.getLocationDetails(),
            listingId_GnafId: String(childId),
            propertyType: home.propertyType,
            bedroom: home.bedrooms,
            bathroom: home.bathrooms,
            carpark: home.carparks,
          },
        }
      )
    })
  }

  private getCommonDimensions(): EventDimensions {
    return {
      listingId_GnafId: this.getId(),
      ...this.getAccommodationDetails(),
      ...this.getLocationDetails(),
    }
  }

  /**
   * The street is added here because placeDimensions leaves it out.
   */
  private getLocationDetails(): EventDimensions {
    return { ...placeDimensions(this.data), street: this.data.streetAddress }
  }

  /**
   * Here url comes before name, although public methods such as trackShareInteraction take the
   * name first. Both are texts, so the compiler would not notice if they were swapped.
   */
  private send(action: string, type: Type, url: string | undefined, name?: string): void {
    sendEvent(this.analyticsService, () => ({
      category: this.eventCategory,
      action,
      name,
      type,
      dimensions: this.getCommonDimensions(),
      url,
    }))
  }
}

/** A project: its homes are told by their ranges. */
export class NewDevParentDetailAnalyticsService extends NewDevDetailAnalyticsService<Project> {
  protected override getAccommodationDetails(): EventDimensions {
    return {
      bathroomRange: this.data.bathroomText,
      bedroomRange: this.data.bedroomText,
      carparkRange: this.data.carparkText,
      propertyType: this.data.primaryPropertyType,
    }
  }

  /**
   * A project is identified by its slug, or by an empty text if it has none, and not by its
   * numeric id: project 8 is reported as "the-tower".
   */
  protected override getId(): string {
    return this.data.projectSlug ?? ''
  }
}

/** One home of a project. */
export class NewDevChildDetailAnalyticsService extends NewDevDetailAnalyticsService<Listing> {
  protected override getAccommodationDetails(): EventDimensions {
    return {
      bathroom: this.data.bathrooms,
      bedroom: this.data.bedrooms,
      carpark: this.data.carparks,
      propertyType: this.data.primaryPropertyType,
    }
  }

  /**
   * A home is identified by its own id, turned into text because a project's slug is text too.
   */
  protected override getId(): string {
    return String(this.data.id)
  }
}
