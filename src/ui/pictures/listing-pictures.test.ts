import { apiConstants } from '#/shell/configuration'
import { getAgentImage } from './agent-pictures'
import {
  getHeroImageProfile,
  getHouseImage,
  getImageForPhotoGallery,
  getOrbelImageSource,
  propertyReviewImage,
  showPropertyReview,
} from './listing-pictures'

const root = apiConstants.imageBasePath
const photo = (file: string) => ({ url: `listing/123/${file}` })
const listing = {
  imageUrlSlug: '3-smith-st',
  saleMethod: 'Sale',
  status: 'On Market',
  gnafId: 'GA1',
  agency: { hidePropertyReview: false },
}

test('a picture is named by the third part of a listing path and the second of a project path', () => {
  expect(getHouseImage(listing, photo('a.jpg'), '/750-min/')).toBe(
    `${root}listing/3-smith-st/750-min/a.jpg`,
  )
  expect(getHouseImage(listing, { url: 'a.jpg' }, '/750-min/')).toBe('')
  expect(getHouseImage({}, photo('a.jpg'), '/750-min/')).toBe('')
  expect(getHeroImageProfile('project-profile/tower.jpg', 'the-tower', '/200-w/')).toBe(
    `${root}project-profile/the-tower/200-w/tower.jpg`,
  )
  expect(getAgentImage('/agents/jo.jpg')).toBe(`${root}listing/150-w/agents/jo.jpg`)
})

test.each([
  [{}, true],
  [{ isStreetHidden: true }, false],
  [{ saleMethod: 'Lease' }, false],
  [{ status: 'Sold' }, false],
  [{ agency: {} }, false],
  [{ gnafId: null }, false],
])('a listing with %p offers a review: %s', (fields, expected) => {
  expect(showPropertyReview({ ...listing, ...fields })).toBe(expected)
})

test('a gallery shows photos, floor plans and the review, and keeps the place of a bad photo', () => {
  const photos = [photo('a.jpg'), { url: 'bad' }, photo('c.jpg')]
  const floorPlans = [{ fileName: 'listing/123/p.jpg' }, { fileName: 'listing/123/q.jpg' }]

  const full = propertyReviewImage({ ...listing, floorPlans }, photos)
  expect(full).toHaveLength(6)
  expect(full[1]).toBeNull()
  expect(full[3]?.imageSource).toBe(`${root}listing/3-smith-st/1200-w/p.jpg`)
  expect(full[5]).toMatchObject({ page: 3, sequence: 6, type: 'PropertyReview' })

  const photosOnly = propertyReviewImage(listing, photos)
  expect(photosOnly[3]).toMatchObject({ sequence: 4, type: 'PropertyReview' })
  expect(photosOnly[3]).not.toHaveProperty('page')
})

test('without photos the hero picture stands in', () => {
  const sold = { ...listing, status: 'Sold' }
  const heroImageUrl = 'listing/123/front.jpg'
  expect(propertyReviewImage({ ...sold, heroImageUrl }, [])).toEqual([
    { imageSource: `${root}listing/3-smith-st/750-min/front.jpg` },
  ])
  expect(propertyReviewImage({ ...sold, imageUrlSlug: null }, [photo('a.jpg')])).toEqual([])
})

test('project galleries and picture sources', () => {
  const images = [{ url: 'project-profile/a.jpg' }, {}]
  expect(getImageForPhotoGallery('tower', '/1200-w/', 'project-profile', images, [], {})).toEqual([
    { url: images[0]?.url, imageSource: `${root}project-profile/tower/1200-w/a.jpg` },
    null,
  ])
  expect(getImageForPhotoGallery('tower', '/1200-w/', 'project-profile', [], [], {})).toBeNull()
  expect(getOrbelImageSource({ thirdPartyImage: { type: 'GOOGLESATELLITE' } })).toBe(
    'GOOGLESATELLITE',
  )
  expect(getOrbelImageSource({ thirdPartyImage: { type: 'other' } })).toBe('NONE')
})
