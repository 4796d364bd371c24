import {
  getemptyimageInsideOrbel,
  getImageForNeighboursProperties,
  getImageFrom3rdParty,
} from './property-lists'

const home = { slug: 'one', addressText: '1 High St', fullAddress: '1 High Street' }
const pictured = (key: string, google: string) => ({ [key]: { seoSlug: 'one', image: { google } } })

test.each([
  [{ ...home, korImage: ['own.jpg'] }, pictured('1 High Street', 'full.jpg'), 'own.jpg'],
  [
    home,
    { ...pictured('1 High St', 'short.jpg'), ...pictured('1 High Street', 'full.jpg') },
    'full.jpg',
  ],
  [home, pictured('1 High St', 'short.jpg'), 'short.jpg'],
  [home, pictured('one', 'slug.jpg'), undefined],
])('the picture of %j among %j is %s', (property, pictures, file) => {
  expect(getImageFrom3rdParty(property, pictures)?.split('/').at(-1)).toBe(file)
})

test('nearby homes need a place to be pictured, those next door do not', () => {
  const homes = [home, { ...home, slug: 'two', location: { lat: -37, lon: 144 } }]
  expect(getemptyimageInsideOrbel(homes)).toEqual([
    { seoSlug: 'two', fullAddress: '1 High St', latitude: -37, longitude: 144 },
  ])
  expect(getImageForNeighboursProperties([home])).toEqual([
    { seoSlug: 'one', fullAddress: '1 High Street' },
  ])
})
