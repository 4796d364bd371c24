import { NavigationService } from '#/shell/navigation'
import { locationProfileNavigation } from './profile-navigation'
import { trackLocationProfileCouncilSearch as picked } from './profile-search-event'

jest.mock('./profile-search-event', () => ({ trackLocationProfileCouncilSearch: jest.fn() }))

test('a picked place opens its profile after the search has been told', () => {
  const push = jest.spyOn(NavigationService, 'push').mockImplementation()
  const suburb = { locationType: 'suburb', state: 'VIC', postcode: '3121', suburbName: 'Richmond' }
  locationProfileNavigation(suburb)
  locationProfileNavigation({ locationType: 'region' })
  expect(picked).toHaveBeenCalledWith(suburb)
  expect(push.mock.calls).toEqual([
    ['Suburb Profile', { postcode: '3121', state: 'VIC', name: 'Richmond' }],
    ['Location Profiles'],
  ])
})
