import { apiConstants } from '#/shell/configuration'
import type { ViewedEntry } from './home-records'
import { getViewedCard, getViewedPage } from './viewed-cards'

const badge = { banner: 'Buy', color: '', backgroundColor: '', borderColor: '' }
const listing: ViewedEntry = {
  ...badge,
  id: 987,
  entityType: 'listing',
  saleMethod: 'Sale',
  status: 'Under Contract',
  priceText: null,
  streetAddress: '12-smith-st',
  suburbName: 'bondi',
  state: 'NSW',
  postcode: '2026',
  isStreetHidden: false,
  sourcePropertyType: 'House',
  imageUrlSlug: 'abc',
  heroImageUrl: 'listing/123/front.jpg',
  listingDetailLink: '/property/nsw/bondi-2026/12-smith-st-987/',
}
const project: ViewedEntry = {
  ...listing,
  entityType: 'project',
  heroImageUrl: 'project-profile/front.jpg',
  listingDetailLink: '/new-developments/vic/richmond-3121/the-mill/',
}
const estimate: ViewedEntry = {
  seoSlug: '1-low-street',
  fullAddress: '1 Low Street',
  isEstimateProperty: true,
  estimateBadge: true,
  priceText: '$1M - $2M',
  thirdPartyImage: { src: 'https://maps.example/1.jpg', type: 'GOOGLE' },
}

const listingPage = {
  kind: 'listing',
  listingId: 987,
  pageUrl: '/property/nsw/bondi-2026/12-smith-st-987/',
}

test.each<[string, ViewedEntry, object | undefined]>([
  ['a listing', listing, listingPage],
  [
    'a listing with a hidden street',
    { ...listing, isStreetHidden: true },
    { ...listingPage, pageUrl: '/property/nsw/bondi-2026/987/' },
  ],
  ['a listing without a link', { ...listing, listingDetailLink: undefined }, listingPage],
  ['a link to a search', { ...listing, listingDetailLink: '/buy/in-bondi-2026-nsw/' }, undefined],
  ['a project', project, { kind: 'project', projectData: { projectSlug: 'the-mill' } }],
  [
    'one home of a project',
    { ...project, listingDetailLink: `${project.listingDetailLink}?id=5` },
    undefined,
  ],
  [
    'an estimate',
    estimate,
    { kind: 'estimate', seoSlug: '1-low-street', fullAddress: '1 Low Street' },
  ],
])('%s opens its page or none', (_, entry, page) => {
  if (page) expect(getViewedPage(entry)).toMatchObject(page)
  else expect(getViewedPage(entry)).toBeUndefined()
})

const root = apiConstants.imageBasePath

test.each<[string, ViewedEntry, string]>([
  ['a listing', listing, `${root}listing/abc/376-min/640-w/front.jpg`],
  ['a project', project, `${root}project-profile/abc/376-min/640-w/front.jpg`],
  ['an estimate', estimate, 'https://maps.example/1.jpg'],
  [
    'an estimate with photos',
    { ...estimate, images: { photos: ['a.jpg'] } },
    `${root}listing/1-low-street/376-min/a.jpg`,
  ],
  ['a listing without a picture', { ...listing, heroImageUrl: undefined }, ''],
])('the picture of %s', (_, entry, picture) => {
  expect(getViewedCard(entry).propertyImage).toBe(picture)
})

test('a home that is coming soon keeps its price to itself', () => {
  const comingSoon = { ...listing, status: 'Coming Soon', priceText: '$1,200,000' } as const
  expect(getViewedCard(comingSoon).priceText).toBe('Coming Soon')
})
