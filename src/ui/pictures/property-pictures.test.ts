import { apiConstants } from '#/shell/configuration'
import {
  buildNearbyPropertiesImageData,
  fetchImageOrbel,
  getImageSources,
  getTransfromNearByProperty,
} from './property-pictures'

const root = apiConstants.imageBasePath
const seoSlug = '1-main-st'

test('pictures that records tell of themselves', () => {
  const image = { photo: 'listing/1/a.jpg', google: 'g.jpg', satellite: 's.jpg' }
  expect(fetchImageOrbel(image, seoSlug)).toBe(`${root}listing/${seoSlug}/750-min/a.jpg`)
  expect(fetchImageOrbel(image, '')).toBe(`${root}google-map-image/750-min/g.jpg`)
  expect(fetchImageOrbel({ photo: 'listing/1/a.jpg' }, '')).toBeNull()
  const images = { photos: ['a.jpg'] }
  expect(getImageSources({ seoSlug, images }, 'KOR')).toHaveLength(1)
  expect(getImageSources({ seoSlug, images }, 'GOOGLE')).toEqual([])
})

test('nearby properties: one request for all, then each takes its own picture', () => {
  const placed = { slug: 'a', addressText: '1 A St', location: { lat: -37, lon: 145 } }
  const unplaced = { slug: 'b', fullAddress: '2 B St' }
  const items = [
    { seoSlug: 'a', fullAddress: '1 A St', latitude: -37, longitude: 145 },
    { seoSlug: 'b', fullAddress: '2 B St' },
  ]
  expect(buildNearbyPropertiesImageData([placed, unplaced])).toEqual(items)
  expect(buildNearbyPropertiesImageData([placed, unplaced], { strict: true })).toEqual([items[0]])
  expect(buildNearbyPropertiesImageData([])).toBeNull()

  const pictures = { a: { seoSlug: 'a', image: { google: 'g.jpg', satellite: 's.jpg' } } }
  const cards = getTransfromNearByProperty([placed, { ...unplaced, korImage: ['k.jpg'] }], pictures)
  expect(cards?.map(({ image }) => image)).toEqual([
    `${root}google-map-image/750-min/s.jpg`,
    `${root}listing/b/750-min/k.jpg`,
  ])
})
