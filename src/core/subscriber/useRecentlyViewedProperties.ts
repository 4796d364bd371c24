import { useSharedService } from '../contexts'
import type { ClickedHome } from '../listing/device-viewed-homes'
import { viewedEntries } from '../listing/recently-view-service'

/** Remembers that a home was opened: on the server for a signed-in user, else on this device. */
export function useRecentlyViewedProperties() {
  const { listingService, subscriberService } = useSharedService()

  /** Gives what the server said, or the failure. Of several homes the server hears of the first. */
  const addRecentlyViewedProperty = async (homes: ClickedHome[]): Promise<unknown> => {
    if (!subscriberService.isLoggedIn()) {
      listingService.addRecentlyViewPropertyToLocalStorage(homes)
      return undefined
    }
    const [first] = homes
    if (!first) return undefined
    return subscriberService.addPropertyToRecentlyViewed(viewedEntries(first)).then(
      (answer) => answer?.success,
      (problem: unknown) => problem,
    )
  }

  return { addRecentlyViewedProperty }
}
