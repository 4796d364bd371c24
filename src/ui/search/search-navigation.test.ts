import { NavigationService } from '#/shell/navigation'
import { handleWhenCannotGoBack } from '#/shell/step-back'
import { openToastHost } from '#/shell/toasts'
import {
  convertUnifiedSearchResponse,
  getShareAddressURL,
  getSurroundingListingStartIndex,
  handleSearchTextLength,
  isSaveSearchDisabled,
  renderSearchAddress,
} from './search-navigation'

jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

test.each([
  [{ locationType: 'lga', displayText: 'Yarra' }, 'Yarra', 'Local Council Area', 'lga', 'STREET'],
  [{ locationType: 'region' }, 'street', 'Region', 'region', 'LOCATION_PIN'],
  [
    { gnafId: 'G', address: '1 A St', streetAddress: 'a' },
    '1 A St',
    'Property',
    'property',
    'PROPERTY',
  ],
  [
    { streetNameFirst: 'a', streetName: 'a', streetAddress: 'A St' },
    'A St',
    'Street',
    'street',
    'STREET',
  ],
  [{ title: 'Tower' }, 'street', 'Projects', 'project', 'PROJECT'],
  [{ schoolNameSlug: 's', displayText: '' }, '', 'School', 'school', 'SCHOOL'],
  [{}, 'street', '', '', 'LOCATION_PIN'],
] as const)(
  'the row of the suggestion %p',
  (value, displayText, groupLabel, groupId, groupIconType) => {
    expect(convertUnifiedSearchResponse([value])[0].data).toEqual([
      { displayText, value, groupLabel, groupId, groupIconType, isSelected: false },
    ])
  },
)

test.each([
  [[], ''],
  [[{ displayText: 'Richmond, VIC 3121' }, {}, {}], 'Richmond, VIC 3121 & 2 more'],
  [[{ schoolName: "st mary's", displayText: 'VIC' }], "St Mary's, VIC"],
])('the search address of %p is %s', (locations, address) => {
  expect(renderSearchAddress(locations)).toBe(address)
})

test('search rules', () => {
  expect(convertUnifiedSearchResponse(undefined)).toEqual([{ title: 'Property', data: [] }])
  expect(isSaveSearchDisabled({ saleMethod: ['Sale'] }, 'listTab')).toBe(false)
  expect(isSaveSearchDisabled({ saleMethod: ['Sold'] }, 'listTab')).toBe(true)
  expect(isSaveSearchDisabled({ saleMethod: ['Sale'] }, 'auctionTab')).toBe(true)
  expect(getSurroundingListingStartIndex(-1, 18, 1, 0)).toBe(-1)
  expect(getSurroundingListingStartIndex(-1, 18, 2, 25)).toBe(18)
  expect(getSurroundingListingStartIndex(5, 18, 2, 25)).toBe(30)
  expect(
    getShareAddressURL({ state: 'VIC', projectSlug: 't', parentDetailLink: 'p', id: 42 }),
  ).toMatch(/\/t\/\?id=42$/)
})

test('too long a search text is refused with a message', () => {
  const toasts: string[] = []
  const closeHost = openToastHost(({ message }) => toasts.push(message), false)
  expect(handleSearchTextLength('x'.repeat(300))).toBe(false)
  expect(handleSearchTextLength('x'.repeat(301))).toBe(true)
  closeHost()
  expect(toasts).toEqual(['Search text exceeds maximum length of 300 characters'])
})

test('going back from the first screen stays in the app', () => {
  const popToTop = jest.spyOn(NavigationService, 'popToTop').mockImplementation()
  jest.spyOn(NavigationService, 'canGoBack').mockReturnValue(false)
  handleWhenCannotGoBack()
  expect(popToTop).toHaveBeenCalledTimes(1)
})
