import type { SrCachePort } from '#/core/ports'
import type { ListingPinRecord, OrbelPropertyRecord, SearchItem } from '#/core/records'

/** What the results map holds between two moves. */
export class SrCacheService implements SrCachePort {
  readonly MAX_PINS = 200
  readonly MAX_LISTINGS = 25

  private pins: ListingPinRecord[] = []
  private listings: SearchItem[] = []
  private orbels: OrbelPropertyRecord[] = []

  updatePins(pins: ListingPinRecord[]) {
    this.pins = [...pins]
  }
  updateListings(listings: SearchItem[]) {
    this.listings = [...listings]
  }
  updateOrbel(properties: OrbelPropertyRecord[]) {
    this.orbels = [...properties]
  }

  clear() {
    this.pins = []
    this.listings = []
    this.orbels = []
  }

  getPins() {
    return this.pins
  }
  getListings() {
    return this.listings
  }
  getOrbel() {
    return this.orbels
  }
}
