import { useEffect, useEffectEvent } from 'react'
import { customUrl } from '#/analytics/page-urls'
import {
  EPropertyImageSource,
  getPropertyFullAddress,
  type PriceEstimatorService,
  usePropertyImage,
  useServices,
} from '#/core'
import type { OrbelPropertyRecord } from '#/core/records'
import { useReadSearchState, useSetListingSrResponse } from '#/core/state'
import { logError } from '#/shell/error-log'
import { getImageSource, hasPicture } from './estimate-picture'

export type EstimatePreview = OrbelPropertyRecord & { imageSource?: EPropertyImageSource }

/** Reports that an estimate's card is shown, and finds a picture for a home that has none. */
export function useEstimateView(
  property: EstimatePreview,
  priceEstimatorService: Pick<PriceEstimatorService, 'mergePropertiesWithImages'>,
) {
  const { srAnalyticsService } = useServices()
  const { fetchImage } = usePropertyImage()
  const readSearchState = useReadSearchState()
  const setListingSrResponse = useSetListingSrResponse()

  const showPicture = async () => {
    const { image, imageSource, seoSlug, gnafId, location } = property
    if (hasPicture(image)) {
      if (imageSource) {
        srAnalyticsService.trackPropertyViewInteraction(property, imageSource, customUrl.listings)
      } else {
        const source = getImageSource(image) ?? EPropertyImageSource.NONE
        srAnalyticsService.trackPropertyViewInteraction(property, source)
      }
      return
    }

    const fullAddress = getPropertyFullAddress(property)
    const position = location && { latitude: location.lat, longitude: location.lon }
    const pictures = await fetchImage([{ gnafId, seoSlug, fullAddress, ...position }], 150, 150)
    const report = (source: EPropertyImageSource) =>
      srAnalyticsService.trackPropertyViewInteraction(
        withStreetName(property),
        source,
        customUrl.listings,
      )
    if (!pictures) return report(EPropertyImageSource.NONE)

    // Read only now: other cards may have put their pictures in meanwhile.
    const { listingSrResponse } = readSearchState()
    const { orbelProperties } = listingSrResponse
    const data = priceEstimatorService.mergePropertiesWithImages(pictures, orbelProperties.data)
    const own = data.find((other) => other.seoSlug === seoSlug)
    report(own?.imageSource ?? EPropertyImageSource.NONE)
    if (own) {
      setListingSrResponse({ ...listingSrResponse, orbelProperties: { ...orbelProperties, data } })
    }
  }

  const start = useEffectEvent(() => {
    showPicture().catch((error) =>
      logError({ error, eventName: '/ListingSr/OffMarketCard/trackEventOrbelPageView' }),
    )
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: another home is another view
  useEffect(() => start(), [property.gnafId])
}

const withStreetName = (property: EstimatePreview): EstimatePreview =>
  property.streetName
    ? { ...property, streetAddress: property.streetName.replace(' ', '-') }
    : property
