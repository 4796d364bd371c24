/*
 * Keeps the opened homes as one JSON list under a single storage key and uses that list to flag
 * search results. Adding a home reads the list, looks for the same home in it, and then either
 * moves the old entry to the front with a new time or puts a converted entry there. Both ways end
 * by writing the whole list back. Pins are matched by id and estimates by slug.
 */
import { UrlService } from '#/urls'
import { RECENT_VIEWED_PROPERTY_KEY } from '../enums'
import type { ConfigPort, StoragePort } from '../ports'
import type { ListingPinRecord, ListingSrResponse, OrbelPropertyRecord } from '../records'
import { getPropertyFullAddress, getPropertyPriceText } from '../search/home-texts'
import {
  addRecentlyViewedFlagToListings,
  addRecentlyViewedFlagToOrbelProperties,
  updatePropertiesWithRecentlyView,
} from '../search/recently-viewed-flags'
import { readStoredList } from '../stored-json'

/** A home that was opened on the map. */
export type ClickedHome = ListingPinRecord | OrbelPropertyRecord

/** A home as the device keeps it; `timeStamp` is the time in milliseconds. */
export type LocalRecentlyViewedEntry = (ListingPinRecord | ViewedEstimate) & { timeStamp: number }

type ViewedEstimate = OrbelPropertyRecord & {
  propertyId?: string
  contractPriceText: string
  orbelDetailLink: string
  AvmEstimatedPrice: { Maximum?: number; Minimum?: number; Confidence?: string }
}

/**
 * Only a literal `true` counts, so an object without `isListing` is handled as an estimate.
 */
export const isPin = (home: object): home is ListingPinRecord =>
  'isListing' in home && home.isListing === true

/**
 * The `in` test lets these two readers take an entry of either kind; a missing field gives
 * undefined.
 */
const idOf = (home: object) => ('id' in home ? home.id : undefined)
const slugOf = (home: object) => ('seoSlug' in home ? home.seoSlug : undefined)

/** The homes that were opened while nobody was signed in, newest first. */
export class DeviceViewedHomes {
  constructor(
    protected readonly storageService: Pick<StoragePort, 'getItem' | 'setItem'>,
    protected readonly configService: Pick<ConfigPort, 'getAppConfig'>,
  ) {}

  readonly addRecentlyViewedFlagToListings = addRecentlyViewedFlagToListings
  readonly addRecentlyViewedFlagToOrbelProperties = addRecentlyViewedFlagToOrbelProperties

  updateRecentlyViewedPropertyWithLocalStorage(response: ListingSrResponse): ListingSrResponse {
    const viewed = this.read()
    // With nothing stored, the same response object goes back untouched.
    return viewed.length > 0 ? updatePropertiesWithRecentlyView(viewed, response) : response
  }

  addRecentlyViewPropertyToLocalStorage(homes: readonly ClickedHome[]): void {
    for (const home of homes) {
      // The list is read again for each home because the round before may have written it; a
      // single read up front would lose the earlier homes. Adding [A, B] to an empty list stores
      // [B, A].
      const viewed = this.read()
      const isListing = isPin(home)
      const keyOf = isListing ? idOf : slugOf
      const index = viewed.findIndex((entry) => keyOf(entry) === keyOf(home))
      this.updateLocalStorage(isListing, index, home, viewed)
    }
  }

  /** An `index` below 0 is a home that was not opened before. */
  updateLocalStorage(
    isListing: boolean,
    index: number,
    home: ClickedHome,
    viewed: readonly LocalRecentlyViewedEntry[],
  ): void {
    // A known home keeps its stored fields and only gets a new time; data in `home` is not merged
    // in.
    if (index >= 0) {
      this.updateTimeStampForExistingProperty(viewed, index)
      return
    }
    const entry = isListing
      ? this.transformListingProperty(home as ListingPinRecord)
      : this.transformOrbelProperty(home as OrbelPropertyRecord)
    this.storeRecentlyViewed([entry, ...viewed])
  }

  updateTimeStampForExistingProperty(
    viewed: readonly LocalRecentlyViewedEntry[],
    index: number,
  ): void {
    const entry = viewed[index]
    // An index past the end changes nothing and writes nothing.
    if (!entry) return
    // Entries are compared by identity, so just this one is dropped: index 1 of [A, B, C] stores
    // [B, A, C].
    const others = viewed.filter((other) => other !== entry)
    this.storeRecentlyViewed([{ ...entry, timeStamp: Date.now() }, ...others])
  }

  /**
   * Replaces the stored list as a whole, so callers must pass every entry that should stay.
   */
  storeRecentlyViewed(viewed: readonly LocalRecentlyViewedEntry[]): void {
    this.storageService.setItem(RECENT_VIEWED_PROPERTY_KEY, JSON.stringify(viewed))
  }

  transformListingProperty(pin: ListingPinRecord): LocalRecentlyViewedEntry {
    return { ...pin, timeStamp: Date.now() }
  }

  transformOrbelProperty(property: OrbelPropertyRecord): LocalRecentlyViewedEntry {
    const { gnafId, streetAddress, suburbName, postcode, state } = property
    // The spread comes first so that the `fullAddress` and `image` built here replace those of the
    // property. The flat `avm` values are also copied into the nested `AvmEstimatedPrice` form.
    return {
      ...property,
      propertyId: gnafId,
      contractPriceText: getPropertyPriceText(property),
      fullAddress: getPropertyFullAddress(property),
      image: { google: '', photo: this.getOrbelPropertyImage(property, '200-min'), coreLogic: '' },
      orbelDetailLink: UrlService.PriceEstimator.getUrlFromData({
        streetAddress,
        suburbName,
        postcode,
        state: state?.toLowerCase(),
      }),
      timeStamp: Date.now(),
      AvmEstimatedPrice: {
        Maximum: property.avmHigh,
        Minimum: property.avmLow,
        Confidence: property.avmConfidenceBand,
      },
    }
  }

  /** Empty when the estimate has no picture of its own. */
  getOrbelPropertyImage({ image, seoSlug }: OrbelPropertyRecord, size: string): string {
    const { imagePath } = this.configService.getAppConfig()
    // A photo wins over a `coreLogic` picture. Of the photo only the third path segment is used,
    // 'a/b/c.jpg' giving 'c.jpg', while the `coreLogic` value is used whole and under another
    // folder.
    if (image?.photo) {
      return `${imagePath}/listing/${seoSlug}/${size}/${image.photo.split('/')[2] ?? ''}`
    }
    return image?.coreLogic ? `${imagePath}/pe/${seoSlug}/${size}/${image.coreLogic}` : ''
  }

  private read(): LocalRecentlyViewedEntry[] {
    return readStoredList(this.storageService, RECENT_VIEWED_PROPERTY_KEY)
  }
}
