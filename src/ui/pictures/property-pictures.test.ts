import { apiConstants } from '#/shell/configuration'
import { post } from '#/shell/requests'
import {
  buildNearbyPropertiesImageData,
  fetch3rdPartyPropertyImage,
  fetchImage,
  fetchImageOrbel,
  getImageSources,
  getTransfromNearByProperty,
} from './property-pictures'

jest.mock('#/shell/requests', () => ({ post: jest.fn() }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

const root = apiConstants.imageBasePath
const seoSlug = '1-main-st'

const answer = (image: object) =>
  jest.mocked(post).mockResolvedValueOnce({
    status: 200,
    data: { success: true, data: { propertiesWithImages: [{ seoSlug, image }] } },
  })

beforeEach(() => jest.mocked(post).mockReset())

test.each([
  [
    { image: { photo: 'listing/1/a.jpg' }, images: { otherPhotos: ['b.jpg'] } },
    `listing/${seoSlug}/400-min/a.jpg`,
    'KOR',
  ],
  [{ image: { coreLogic: 'x/y/c.jpg' } }, `pe/${seoSlug}/400-min/c.jpg`, 'TOLV'],
  [{ images: { otherPhotos: ['b.jpg'] } }, `pe/${seoSlug}/400-min/b.jpg`, 'TOLV'],
])('a property with %p needs no request', async (fields, address, type) => {
  expect(await fetchImage({ seoSlug, ...fields })).toEqual({ src: `${root}${address}`, type })
  expect(post).not.toHaveBeenCalled()
})

test.each([
  [
    { satellite: 's.jpg', google: 'g.jpg' },
    `${root}google-map-image/500-w/s.jpg`,
    'GOOGLESATELLITE',
  ],
  [{ google: 'g.jpg' }, `${root}google-map-image/400-min/g.jpg`, 'GOOGLE'],
  [{}, '', 'NONE'],
])('a property without photos gets the map picture of %p', async (image, src, type) => {
  answer(image)
  expect(await fetchImage({ seoSlug, location: { lat: -37, lon: 145 } })).toEqual({ src, type })
  expect(jest.mocked(post).mock.calls[0]?.[1]).toMatchObject({
    property: [{ seoSlug, latitude: -37, longitude: 145 }],
    options: { excludeClImg: true },
  })
})

test('a property without a real slug is not asked for', async () => {
  expect(await fetch3rdPartyPropertyImage({ seoSlug: 'undefined' })).toBe('')
  expect(await fetch3rdPartyPropertyImage({})).toBe('')
  expect(post).not.toHaveBeenCalled()
})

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
