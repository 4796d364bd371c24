/*
 * Turns estimates of homes into what a screen shows: a price heading, a confidence text, picture
 * addresses and the page to open. Texts and pictures come from the arguments and the app config
 * alone. A change of property instead runs through the collaborators in a fixed order: report the
 * choice, look up a listing page, store the search. Picture records are joined to estimates by
 * `seoSlug`.
 */
import { LAST_SEARCH_KEY } from '#/shell/session-keys'
import { UrlService } from '#/urls'
import { EPropertyImageSource } from '../enums'
import type { ConfigPort, ReportedFilter, SearchReportsPort, StoragePort } from '../ports'
import type { AddressParts, OrbelPropertyRecord } from '../records'
import { getPropertyPriceText } from '../search/home-texts'
import { capitalizeFirstLetter } from '../text/words'
import type { PropertyImageRecord } from './property-image-service'
import type { PropertyRepositoryImpl } from './property-repository'

/** An address that was chosen to see its estimate. */
export type ChosenProperty = AddressParts & { state: string; gnafId?: string }

/** An estimate with a picture that was asked for. */
export type PicturedEstimate = OrbelPropertyRecord & { imageSource?: EPropertyImageSource }

/** Texts, pictures and pages of homes that are not on the market. */
export class PriceEstimatorService {
  constructor(
    private readonly repo: Pick<PropertyRepositoryImpl, 'getDetailUrl'>,
    private readonly config: Pick<ConfigPort, 'getAppConfig'>,
    private readonly srAnalyticsService: Pick<SearchReportsPort, 'trackFilterSearchInteraction'>,
    private readonly storageService: Pick<StoragePort, 'setItem'>,
  ) {}

  getPropertyHeading(high?: number, low?: number): string {
    return getPropertyPriceText({ avmHigh: high, avmLow: low })
  }

  /** "Medium to High Confidence", or nothing for an estimate of 0. */
  generatePropertyConfidenceText(
    high: number | undefined,
    low: number | undefined,
    band: string,
  ): string | undefined {
    // Only a literal 0 suppresses the text. An `undefined` bound passes this test and still gets
    // one.
    if (high === 0 || low === 0) return undefined
    // At most two parts of the band are used: `MEDIUM_HIGH` becomes `medium`, `high` and then
    // "Medium to High". A band with no underscore has nothing to join, so `HIGH` gives "High
    // Confidence".
    const bounds = band.toLowerCase().split('_').slice(0, 2).map(capitalizeFirstLetter)
    return `${bounds.join(' to ')} Confidence`
  }

  getOrbelDetailUrl(gnafId: string): Promise<string | null | undefined> {
    return this.repo.getDetailUrl(gnafId)
  }

  setRecentSearchIntoStorage(property: ChosenProperty): void {
    this.storageService.setItem(LAST_SEARCH_KEY, JSON.stringify(property))
  }

  /** The page to open: that of the listing at the address, else the estimate's own. */
  async handlePropertyChange(
    property: ChosenProperty,
    searchKeyword: string | undefined,
    filters: ReportedFilter,
    url?: string,
  ): Promise<string | undefined> {
    const { gnafId, streetAddress, suburbName, postcode, state } = property
    // Comes before the lookup is awaited, so the choice is reported even when that lookup rejects.
    this.srAnalyticsService.trackFilterSearchInteraction(
      filters,
      [property],
      searchKeyword,
      gnafId,
      url,
    )
    // Without a `gnafId` no request is made. A lookup that yields `null`, `undefined` or an empty
    // string falls through to the address built from the parts. A rejection is not caught here: it
    // reaches the caller, and the search below is not stored.
    const pageUrl =
      (gnafId && (await this.getOrbelDetailUrl(gnafId))) ||
      UrlService.PriceEstimator.getUrlFromData({ streetAddress, suburbName, postcode, state })
    this.setRecentSearchIntoStorage(property)
    return pageUrl
  }

  mergePropertiesWithImages(
    pictures: readonly PropertyImageRecord[],
    properties: readonly OrbelPropertyRecord[],
  ): PicturedEstimate[] {
    // When two pictures share a slug, the later one wins.
    const bySlug = new Map(pictures.map((picture) => [picture.seoSlug, picture]))
    return properties.map((property) => {
      const picture = bySlug.get(property.seoSlug)
      // A home without a picture is passed on as the same object, so the result keeps the length
      // and order of `properties`.
      if (!picture) return property
      const { imageUrl, imageSource } = this.constructImageUrl(picture, 200)
      // The address goes under `google` for a satellite picture too, so `imageSource` is what
      // tells the two apart.
      return { ...property, image: { google: imageUrl }, imageSource }
    })
  }

  /** The street picture goes before the satellite one. */
  constructImageUrl({ image = {} }: PropertyImageRecord, width: number) {
    const { googleApiImagePath } = this.config.getAppConfig()
    // With the path `/img`, the width 200 and the file `a.jpg`, this gives `/img/200-w/a.jpg`.
    const addressOf = (file: string) => `${googleApiImagePath}/${width}-w/${file}`
    if (image.google) {
      return { imageUrl: addressOf(image.google), imageSource: EPropertyImageSource.GOOGLE }
    }
    return image.satellite
      ? { imageUrl: addressOf(image.satellite), imageSource: EPropertyImageSource.SATELLITE }
      : { imageUrl: '', imageSource: EPropertyImageSource.NONE }
  }
}

declare module '#/core/registry' {
  interface Services {
    PriceEstimatorService: PriceEstimatorService
  }
}
