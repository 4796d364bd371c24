import { EListingEntityType } from '#/urls'
import type { ConfigPort, StoragePort } from '../ports'
import type { ListingSrResponse, SearchResponseBody } from '../records'
import type { RecentlyViewedEntry } from '../subscriber/records'
import type { SubscriberService } from '../subscriber/subscriber-service'
import { type ClickedHome, DeviceViewedHomes, isPin } from './device-viewed-homes'

/** The list of a click may have empty slots. */
type ClickedHomes = readonly (ClickedHome | null | undefined)[]

const present = (clicked: ClickedHomes) => clicked.flatMap((home) => home ?? [])

/**
 * Marks the homes that the user has opened before. The server keeps them for a signed-in user and
 * flags them itself; for others this device does both.
 */
export class RecentlyViewService extends DeviceViewedHomes {
  constructor(
    private readonly subscriberService: Pick<
      SubscriberService,
      'isLoggedIn' | 'addPropertyToRecentlyViewed'
    >,
    storageService: Pick<StoragePort, 'getItem' | 'setItem'>,
    configService: Pick<ConfigPort, 'getAppConfig'>,
  ) {
    super(storageService, configService)
  }

  handleRecentlyViewedUpdates({ success, data }: SearchResponseBody): SearchResponseBody {
    return this.subscriberService.isLoggedIn()
      ? { success, data }
      : { success, data: this.updateRecentlyViewedPropertyWithLocalStorage(data) }
  }

  async handleMarkerRecentViewUpdate(
    response: ListingSrResponse,
    clicked: ClickedHomes = [],
  ): Promise<ListingSrResponse> {
    const homes = present(clicked)
    if (!this.subscriberService.isLoggedIn()) {
      this.addRecentlyViewPropertyToLocalStorage(homes)
      return this.updateRecentlyViewedPropertyWithLocalStorage(response)
    }
    const isKept = homes.length > 0 && (await this.addRecentlyViewedProperty(homes))
    return isKept ? this.updateRecentlyViewedPropertyWhenLogin(response, homes) : response
  }

  async updateRecentlyViewedPropertyWhenLogin(
    response: ListingSrResponse,
    clicked: ClickedHomes,
  ): Promise<ListingSrResponse> {
    const homes = present(clicked)
    const { pins, orbelProperties } = response
    const estimates = homes.filter((home) => !isPin(home))
    return {
      ...response,
      pins: this.addRecentlyViewedFlagToListings(homes.filter(isPin), pins),
      orbelProperties: {
        ...orbelProperties,
        data: this.addRecentlyViewedFlagToOrbelProperties(estimates, orbelProperties.data),
      },
    }
  }

  /** Gives what the server said, or the failure, which counts as kept. */
  async addRecentlyViewedProperty(clicked: ClickedHomes): Promise<unknown> {
    try {
      const entries = present(clicked).flatMap(viewedEntries)
      const answer = await this.subscriberService.addPropertyToRecentlyViewed(entries)
      return answer?.success
    } catch (problem) {
      return problem
    }
  }
}

export function viewedEntries(home: ClickedHome): RecentlyViewedEntry[] {
  const timestamp = Date.now()
  if (!('id' in home)) return 'seoSlug' in home ? [{ timestamp, seoSlug: home.seoSlug }] : []
  if (!home.id) return [{ timestamp }]
  return home.entityType === EListingEntityType.project
    ? [{ timestamp, projectId: home.id }]
    : [{ timestamp, listingId: home.id }]
}

declare module '#/core/registry' {
  interface Services {
    RecentlyViewService: RecentlyViewService
  }
}
