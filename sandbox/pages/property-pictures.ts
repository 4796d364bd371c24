import { slugOf } from '../country/places'
import { drawsFrom } from '../country/random'
import { bodyOf, numberOf, textOf } from '../search/request'

const MOST_HOMES = 100

/** Pictures taken from the street and from above, for homes that have none of their own. */
function pictured(asked: unknown) {
  const { seoSlug, fullAddress, gnafId, listingId } = bodyOf(asked)
  const slug = textOf(seoSlug) || slugOf(textOf(fullAddress))
  const seen = drawsFrom(slug)()
  return {
    seoSlug,
    fullAddress,
    ...(textOf(gnafId) ? { gnafId } : {}),
    ...(numberOf(listingId) ? { listingId } : {}),
    image: {
      // No camera has driven down every street.
      google: slug && seen > 0.25 ? `street-${slug}.jpg` : '',
      satellite: slug && seen > 0.03 ? `satellite-${slug}.jpg` : '',
    },
  }
}

export function propertyPictures(body: unknown) {
  const { property } = bodyOf(body)
  const homes = Array.isArray(property) ? property.slice(0, MOST_HOMES) : []
  return { propertiesWithImages: homes.map(pictured) }
}
