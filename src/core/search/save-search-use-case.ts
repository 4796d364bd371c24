import { isRefusal } from '#/shell/refusal'
import { removeObjectKeys } from '../collections'
import type { EAlertTypes, ESaveSearchFrequency } from '../enums'
import { reportFailure, withoutFailing } from '../failures'
import type { AuthorizationPort, SrAnalyticsPort, ToasterPort } from '../ports'
import type { ListingFilter, LocationRecord, MapBox, SearchFilter, StreetRecord } from '../records'

/** A place of a saved search; a street and a school are told by the place that they lie in. */
export type SavedSearchLocation = {
  locationId?: number
  locationType?: string
  state: string
  /** With the postcode, it names a suburb whose id is not known. */
  suburbName?: string
  postcode?: string
  schoolName?: string
  schoolId?: number | string
  streetName?: string
  streetNameSlug?: string
}

type SavedFilter = Pick<
  SearchFilter,
  | 'priceFrom'
  | 'priceTo'
  | 'bedrooms'
  | 'bathrooms'
  | 'exactBeds'
  | 'exactBaths'
  | 'exactCars'
  | 'landSizeFrom'
  | 'landSizeTo'
  | 'buildStatus'
>

/** A search that the user keeps, with the e-mails that it sends. */
export type SavedSearchRecord = SavedFilter &
  Partial<MapBox> & {
    saleMethod: string
    alertType: EAlertTypes
    locations?: SavedSearchLocation[]
    carSpaces?: number
    /** By their ids. */
    propertyTypes?: number[]
    sendFrequency: ESaveSearchFrequency
    sendAlert: boolean
    url?: string
    /** The text of a search that was asked in words. */
    content?: string
  }

/** What only the report of it tells. */
type ReportedSearch = {
  appliedFilters: ListingFilter
  locationRecord?: LocationRecord[]
  street?: StreetRecord[]
}

export type SaveSearchRequest = SavedSearchRecord & ReportedSearch

export const SaveSearchMapper = {
  toApiRequest: (request: SaveSearchRequest): SavedSearchRecord =>
    removeObjectKeys(request, ['appliedFilters', 'street', 'locationRecord']),
}

type SaveAnswer = { success?: boolean; message?: string }

export class SaveSearchUseCase {
  constructor(
    private readonly subscriberService: {
      saveSearchListingSrPage(body: SavedSearchRecord): Promise<SaveAnswer>
    },
    private readonly toasterService: ToasterPort,
    private readonly srAnalyticsService: SrAnalyticsPort,
    private readonly authorizedService: AuthorizationPort,
  ) {}

  async execute(request: SaveSearchRequest): Promise<SaveAnswer | undefined> {
    try {
      const body = SaveSearchMapper.toApiRequest(request)
      const answer = await this.subscriberService.saveSearchListingSrPage(body)
      if (!isRefusal(answer)) this.confirm(request)
      return answer
    } catch (problem) {
      reportFailure(problem, this.authorizedService, this.toasterService)
      return undefined
    }
  }

  private confirm(request: SaveSearchRequest): void {
    const { appliedFilters, locationRecord, street, sendFrequency, content, url } = request
    const message = content ? 'AI Search saved' : 'The search has been saved.'
    this.toasterService.customToaster(message, 'success')
    withoutFailing(() =>
      this.srAnalyticsService.trackSaveSearchInteraction(
        appliedFilters,
        locationRecord,
        street,
        sendFrequency,
        content,
        url,
      ),
    )
  }
}

declare module '#/core/registry' {
  interface Services {
    SaveSearchUseCase: SaveSearchUseCase
  }
}
