import { AppStrings } from '#/theme/strings'
import { getOfficeAddress, getWebAddress } from './agency-links'
import { getAgentPhone } from './agent-phone'
import { formatPrice, getActivityText } from './performance-figures'
import { getProfileRequest } from './use-profile'

test.each([
  [12, 0, 'In the last 12 months, Ann has sold 12 properties on'],
  [0, 5, 'In the last 12 months, Ann has leased 5 properties on'],
  [1, 5, 'In the last 12 months, Ann has sold 1 properties and leased 5 properties on'],
  [0, 0, 'In the last 12 months, there has been no activity on'],
])('%i sold and %i leased', (sold, leased, text) => {
  expect(getActivityText('Ann', sold, leased)).toBe(`${text} ${AppStrings.tarnwick}.`)
})

test.each([
  [1_250_000, '$1,250,000'],
  [1234.5, '$1,235'],
  [0, '$0'],
])('%d dollars are %s', (amount, text) => {
  expect(formatPrice(amount)).toBe(text)
})

test.each([
  ['Level 2, 10 Smith St, , Sydney NSW 2000', 'Level 2, 10 Smith St, Sydney NSW 2000'],
  ['Sydney', 'Sydney'],
])('"%s" reads "%s"', (address, text) => {
  expect(getOfficeAddress(address)).toBe(text)
})

test.each([
  ['agency.example', 'https://agency.example'],
  ['httpbin.example', 'https://httpbin.example'],
  ['http://agency.example', 'http://agency.example'],
])('%s opens as %s', (address, url) => {
  expect(getWebAddress(address)).toBe(url)
})

test.each([
  [{ mobile: '0491', phone: '03' }, '0491'],
  [{ mobile: '0491', phone: '03', isMobileHidden: true }, '03'],
  [{ mobile: '0491', isMobileHidden: true }, ''],
])('%j is called at "%s"', (agent, phone) => {
  expect(getAgentPhone({ id: 1, ...agent })).toBe(phone)
})

test.each([
  [700.4, '180'],
  [700.5, '281'],
])('a window %d high has a map %s high', (height, mapHeight) => {
  expect(getProfileRequest(1, 374.6, height)).toEqual({ id: 1, mapWidth: '375', mapHeight })
})
