import type { EPropertyImageSource } from '#/core/enums'
import type { Loose } from '#/core/records/api-record'
import { fetchImage } from '#/features/search/picture-requests'
import { logError } from '#/shell/error-log'
import { capitalizeFirstLetter } from '#/shell/text-case'
import { getColors } from '#/theme/colors'
import type { FeaturedBadge } from '#/ui/display/common-helpers'
import {
  type EstimateRecord,
  renderEstimateBadgeCondition,
  showFormattedPrice,
} from '#/ui/display/estimate-display'

/** One item of the home page's list: a listing, which has a sale method and a status, or an estimate. */
export type RecentlyViewedItem = EstimateRecord &
  Parameters<typeof fetchImage>[0] &
  Loose<{
    saleMethod: string
    status: string
    bedrooms: number
    bathrooms: number
    carSpaces: number
    propertyType: string
    sourcePropertyType: string
  }>

type ViewedListing<Item> = Item & FeaturedBadge

type ViewedEstimate<Item> = Omit<Item, 'sourcePropertyType'> & {
  priceText: string | null
  estimateBadge: boolean
  carparks?: number | null
  primaryPropertyType?: string
  sourcePropertyType?: string
  seoSlug: string
  isEstimateProperty: true
  thirdPartyImage?: { src: string; type: EPropertyImageSource }
}

export type RecentlyViewedEntry<Item = RecentlyViewedItem> =
  ViewedListing<Item> | ViewedEstimate<Item>

/** The items ready to be drawn. One that is neither listing nor estimate leaves its place empty. */
export async function getRecentViewedItem<Item extends RecentlyViewedItem>(
  items: readonly Item[],
): Promise<(RecentlyViewedEntry<Item> | undefined)[] | undefined> {
  try {
    return await Promise.all(items.map(toEntry))
  } catch (error) {
    logError({ error, eventName: '/recentlyViewedUtils/getRecentViewedItem' })
    return undefined
  }
}

async function toEntry<Item extends RecentlyViewedItem>(
  item: Item,
): Promise<RecentlyViewedEntry<Item> | undefined> {
  const { saleMethod, status, seoSlug } = item
  if (typeof saleMethod === 'string' && typeof status === 'string') {
    const { text, color } = getColors(saleMethod, status)
    return {
      ...item,
      banner: text,
      color: color.textColor,
      backgroundColor: color.bgColor,
      borderColor: color.borderColor,
    }
  }
  if (typeof seoSlug !== 'string') return undefined
  return {
    ...item,
    priceText: showFormattedPrice(item),
    estimateBadge: renderEstimateBadgeCondition(item),
    carparks: item.carSpaces,
    primaryPropertyType: capitalizeFirstLetter(item.propertyType) ?? undefined,
    sourcePropertyType: capitalizeFirstLetter(item.sourcePropertyType) ?? undefined,
    seoSlug,
    isEstimateProperty: true,
    thirdPartyImage: await fetchImage(item),
  }
}
