import type { ListingDetailRecord } from '#/core/records'
import { apiConstants } from '#/shell/configuration'
import { getStatementAddress } from '../page/statement-address'
import { getGallery } from './listing-media'
import { extractVideoId } from './video-id'

const floorPlans = [{ fileName: 'listing/7/plan.jpg' }]
const reviewed = {
  status: 'On Market',
  gnafId: 'GA1',
  agency: { hidePropertyReview: false },
} satisfies ListingDetailRecord

test.each<[string, ListingDetailRecord, number]>([
  ['photos', { images: [{ url: 'listing/7/1.jpg' }, { url: 'broken' }] }, 2],
  ['a review at the end', { ...reviewed, images: [{ url: 'listing/7/1.jpg' }] }, 1],
  ['the main picture alone', { heroImageUrl: 'listing/7/1.jpg' }, 1],
  ['no photo', {}, 0],
])('the floor plans begin behind %s', (_what, listing, index) => {
  const { images, floorplanOptions } = getGallery({ ...listing, imageUrlSlug: 'a-st', floorPlans })
  expect(floorplanOptions?.imageIndex).toBe(index)
  expect(images[index]).toMatchObject({ fileName: 'listing/7/plan.jpg' })
})

test.each<[string, ListingDetailRecord, string]>([
  ['7/pics/soi-1.pdf', { imageUrlSlug: 'a-st-7' }, 'a-st-7/750-w/soi-1.pdf'],
  ['7/pics/soi-1.pdf', { streetAddress: '1 A Street' }, '1-a-street/750-w/soi-1.pdf'],
  ['7/docs/soi-1.pdf', {}, '7/docs/soi-1.pdf'],
])('the statement %s of %j lies at %s', (fileName, listing, path) => {
  expect(getStatementAddress({ ...listing, statementOfInfo: [{ fileName }] })).toBe(
    `${apiConstants.imageBasePath}listing/${path}`,
  )
})

test.each([
  ['https://www.youtube.com/watch?v=aB-3_x&list=PL1', 'aB-3_x'],
  ['youtube.com/shorts/aB-3_x?t=4', 'aB-3_x'],
  ['https://youtu.be/aB-3_x', 'aB-3_x'],
  ['https://www.youtube-nocookie.com/embed/aB-3_x', 'aB-3_x'],
  ['https://WWW.YOUTUBE.COM/watch?v=aB-3_x', undefined],
])('the video of %s is %s', (url, id) => {
  expect(extractVideoId(url)).toBe(id)
})
