import { render } from '@testing-library/react-native'
import { SharedServiceProvider, useServices, useSharedService } from './contexts'
import { diContainer } from './registry'

let found: unknown

function Shared() {
  found = useSharedService()
  return null
}

function Search() {
  useServices()
  return null
}

it('hands out the registered services under their keys, inside their provider only', () => {
  class Named {
    constructor(readonly name: string) {}
  }
  const get = jest.spyOn(diContainer, 'get').mockImplementation((name) => new Named(name) as never)

  render(<Shared />, { wrapper: SharedServiceProvider })
  expect(found).toMatchObject({
    httpService: { name: 'HttpService' },
    authorizedService: { name: 'AuthorizationService' },
    GovernmentPlaningAndZoneService: { name: 'GovernmentPlaningAndZoneService' },
  })
  expect(() => render(<Search />, { wrapper: SharedServiceProvider })).toThrow(
    'useServices must be used within a ServiceProvider',
  )
  expect(() => render(<Shared />)).toThrow('useSharedService must be used within a ServiceProvider')
  get.mockRestore()
})
