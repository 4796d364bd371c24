import { configureStore } from '@reduxjs/toolkit'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '#/shell/navigation'
import { AppraisalRequests, ListingEnquiries } from './EnquiryLists'

jest.mock('./saved-properties-analytics')

const push = jest.spyOn(NavigationService, 'push').mockImplementation(() => {})
jest.spyOn(global, 'requestAnimationFrame').mockImplementation((run) => {
  run(0)
  return 0
})

const listing = '/property/vic/kew-3101/5-high-street-46941268/'
const estimate = '/property/vic/kew-3101/5-high-street/'
const project = '/new-developments/vic/kew-3101/north-lane/'
const seoSlug = '5-high-street-kew-vic-3101'

test.each([
  ['an appraised home', { orbelDetailLink: estimate }, 'Price Estimation Details', { seoSlug }],
  [
    'an appraised home that is for sale now',
    { seoSlug, listingDetailLink: listing, orbelDetailLink: estimate },
    'Price Estimation Details',
    { seoSlug },
  ],
  ['a listing', { id: 7 }, 'Listing Details', { listingId: 7 }],
  [
    'a development',
    { id: 7, entityType: 'project', listingDetailLink: project },
    'Project Profile Details',
    { isChild: false },
  ],
  [
    'a home of a development',
    { id: 7, entityType: 'project', listingDetailLink: `${project}?id=8` },
    'Project Profile Details',
    { isChild: true },
  ],
])('the card of %s opens its page', (name, item, route, params) => {
  const items = [{ ...item, enquiredAt: 'Enquired today' }]
  const EnquireAndOffer = { enquiry: items, appraisalProperties: items }
  const store = configureStore({ reducer: { enquireAndOffers: () => ({ EnquireAndOffer }) } })
  render(
    <Provider store={store}>
      {name.includes('appraised') ? <AppraisalRequests /> : <ListingEnquiries />}
    </Provider>,
  )
  fireEvent.press(screen.getByText('Enquired today'))
  expect(push).toHaveBeenLastCalledWith(route, expect.objectContaining(params))
})
