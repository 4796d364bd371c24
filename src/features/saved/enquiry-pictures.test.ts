import {
  getPictureRequests,
  processPropertyDetails,
  transformLoveThisPropertyList,
} from './enquiry-pictures'

const home = {
  seoSlug: 'home',
  fullAddress: 'as the back end writes it',
  gnafId: 'G1',
  location: { lat: 1, lon: 2 },
  streetNumber: '12',
  streetAddress: 'smith-street',
  suburbName: 'RICHMOND',
  state: 'vic',
  postcode: '3121',
}
const asked = {
  seoSlug: 'home',
  fullAddress: '12 Smith Street, Richmond, VIC 3121',
  latitude: 1,
  longitude: 2,
}

test.each([
  ['a home without any picture', {}, [{ ...asked, gnafId: 'G1' }]],
  ['one that comes soon', { id: 7, status: 'Coming Soon' }, [{ ...asked, listingId: 7 }]],
  ['one with a photo', { heroImageUrl: '1/pics/a.jpg' }, []],
  ['one whose pictures are known to be missing', { image: { google: '' } }, []],
  ['one without an address', { fullAddress: '' }, []],
])('asks for map pictures: %s', (_, own, requests) => {
  expect(getPictureRequests([{ ...home, ...own }])).toEqual(requests)
})

const found = (image: object) => ({ home: { seoSlug: 'home', image } })

test.each([
  [{ photo: 'x/f.jpg', google: 'g' }, { photo: 'a/pics/o.jpg' }, /listing\/home\/750-min\/f\.jpg$/],
  [{ google: 'g', satellite: 's' }, { satellite: 'o' }, /google-map-image\/750-min\/g$/],
  [{}, { google: 'og', satellite: 'os', coreLogic: 'c' }, /google-map-image\/750-min\/os$/],
  [{}, { coreLogic: 'x/c.jpg', photo: 'p' }, /pe\/home\/750-min\/c\.jpg$/],
  [{}, { photo: 'a/pics/o.jpg' }, /listing\/home\/750-min\/o\.jpg$/],
  [{}, { photo: 'o.jpg' }, /listing\/home\/750-min\/o\.jpg$/],
])('found %j and own %j give a loved home its picture', (image, own, address) => {
  const [loved] = transformLoveThisPropertyList([{ ...home, image: own }], found(image))
  expect(loved?.headImageSource).toMatch(address)
})

test('found pictures go to homes that are still to be had', () => {
  const own = { photo: 'own.jpg' }
  const { appraisalProperties } = processPropertyDetails(
    {
      enquiry: [],
      makeAnOffer: [],
      iLoveThisProperties: [],
      appraisalProperties: [home, { ...home, image: own, isWithdrawn: true }],
    },
    found({ google: 'g', coreLogic: 'c' }),
  )
  expect(appraisalProperties.map(({ image }) => image)).toEqual([{ coreLogic: 'c' }, own])
})
