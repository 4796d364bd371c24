import { apiConstants } from '#/shell/configuration'
import { post } from '#/shell/requests'
import { fetch3rdPartyPropertyImage, fetchImage } from './picture-requests'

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
