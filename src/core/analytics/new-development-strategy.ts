/*
 * Describes search results pages of new developments and the projects shown on them. The abstract
 * class does the work for both, and its subclasses differ only in the names under which bathrooms,
 * bedrooms and carparks are reported. A page view is built from the filter and locations, an event
 * from the project record.
 */
import {
  type DimensionValue,
  EAnalyticsEventCategory,
  type EventDimensions,
} from '#/analytics/events'
import type { ReportedFilter } from '../ports'
import type { ProjectRecord, SearchLocation } from '../records'
import type { EntityTypeAnalyticsStrategy } from './entity-type-strategy'
import { type PathAndTitle, resultsPage } from './results-page'
import { searchDimensions, surroundings } from './search-dimensions'

type Accommodation = DimensionValue | undefined

export abstract class NewDevEntityTypeAnalyticsService implements EntityTypeAnalyticsStrategy {
  /**
   * The order is bathroom, bedroom, carpark. The three share one type, so a caller that mixes them
   * up still compiles.
   */
  abstract getAccommodationDetails(
    bathroom: Accommodation,
    bedroom: Accommodation,
    carpark: Accommodation,
  ): EventDimensions

  getEventCategory() {
    return EAnalyticsEventCategory.NewDevelopments
  }

  deriveUrlPathAndTitle(screen: string | null | undefined): PathAndTitle {
    return resultsPage('new-developments', screen)
  }

  getPageViewCommonDimensions(
    filter: ReportedFilter,
    locations: SearchLocation[] | undefined,
  ): EventDimensions {
    return { ...searchDimensions(filter, locations), ...surroundings(filter, locations) }
  }

  /**
   * The values are read from the project's texts whichever subclass is used; only the dimension
   * names change. A bedroomText of "1 - 3" is sent as bedroomRange by the parent service and as
   * bedroom by the child service. A text that is undefined becomes an empty one before it is
   * handed over.
   */
  getEventTrackingCommonDimensions(
    project: ProjectRecord & { landSizeInSqm?: number },
  ): EventDimensions {
    const { bathroomText = '', bedroomText = '', carparkText = '' } = project
    return {
      listingId_GnafId: project.projectSlug,
      state: project.state,
      city: project.city,
      lgaName: project.lgaName,
      suburb: project.suburbName,
      propertyType: project.primaryPropertyType,
      postCode: project.postcode,
      street: project.streetAddress ?? '',
      ...this.getAccommodationDetails(bathroomText, bedroomText, carparkText),
      landSize: project.landSizeInSqm,
    }
  }
}

/** Reports a project as a whole, with the ranges of its homes. */
export class NewDevSrAnalyticsForParentService extends NewDevEntityTypeAnalyticsService {
  getAccommodationDetails(
    bathroomRange: Accommodation,
    bedroomRange: Accommodation,
    carparkRange: Accommodation,
  ): EventDimensions {
    return { bathroomRange, bedroomRange, carparkRange }
  }
}

/** Reports a single home, with its counts. */
export class NewDevSrAnalyticsForChildService extends NewDevEntityTypeAnalyticsService {
  /**
   * The names are those that listings use as well, so homes and listings share the same
   * dimensions.
   */
  getAccommodationDetails(
    bathroom: Accommodation,
    bedroom: Accommodation,
    carpark: Accommodation,
  ): EventDimensions {
    return { bathroom, bedroom, carpark }
  }
}
