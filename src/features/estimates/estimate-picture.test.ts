import type { OrbelDetailRecord } from '#/core/records'
import { apiConstants } from '#/shell/configuration'
import { fetch3rdPartyPropertyImage } from '#/shell/property-image-request'
import { fetchImage } from './estimate-picture'

jest.mock('#/shell/property-image-request', () => ({ fetch3rdPartyPropertyImage: jest.fn() }))

const photos = ['front.jpg', 'garden.jpg']
const otherPhotos = ['partner.jpg']
const image = { coreLogic: 'a/b/old.jpg' }

test.each<[string, OrbelDetailRecord, object, { src: string; type: string }]>([
  [
    'its own photo first',
    { images: { photos, otherPhotos }, image },
    {},
    { src: 'listing/home/750-min/front.jpg', type: 'KOR' },
  ],
  [
    "then the partner's",
    { images: { photos: [], otherPhotos }, image },
    {},
    { src: 'pe/home/750-min/partner.jpg', type: 'TOLV' },
  ],
  ['then an older one of theirs', { image }, {}, { src: 'pe/home/750-min/old.jpg', type: 'TOLV' }],
  [
    'then one from above',
    {},
    { home: { image: { satellite: 's.jpg', google: 'g.jpg' } } },
    { src: 'google-map-image/500-w/s.jpg', type: 'GOOGLESATELLITE' },
  ],
  ['or none', {}, {}, { src: '', type: 'NONE' }],
])('a home shows %s', async (_which, record, mapPictures, expected) => {
  jest.mocked(fetch3rdPartyPropertyImage).mockResolvedValue(mapPictures as never)
  const { src, type } = await fetchImage({ seoSlug: 'home', ...record })
  expect({ src: src.replace(apiConstants.imageBasePath, ''), type }).toEqual(expected)
})
