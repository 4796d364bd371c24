import { openLink } from './links'
import { followOutsideLink, openWebAddress } from './outside-links'

jest.mock('./links', () => ({ openLink: jest.fn() }))

test.each([
  ['https://agency.example/tour', 'page'],
  ['HTTP://agency.example', 'page'],
  ['mailto:kim@agency.example', 'system'],
  ['tel:123456', 'system'],
  ['sms:123456?body=yes', 'nobody'],
  ['javascript:alert(1)//https://agency.example', 'nobody'],
  ['tarnwick://auth?code=1', 'nobody'],
  ['intent://scan/#Intent;end', 'nobody'],
  ['file:///etc/hosts', 'nobody'],
  ['httpx://agency.example', 'nobody'],
  ['agency.example', 'nobody'],
])('%s is for: %s', async (address, taker) => {
  const system = jest.mocked(openLink).mockClear()
  const showPage = jest.fn()
  await followOutsideLink(address, showPage)
  expect(showPage.mock.calls).toEqual(taker === 'page' ? [[address]] : [])
  expect(system.mock.calls).toEqual(taker === 'system' ? [[address]] : [])

  system.mockClear()
  await openWebAddress(address)
  expect(system.mock.calls).toEqual(taker === 'page' ? [[address]] : [])
})
