import { withSandboxBeside } from './sandbox-address'

test.each([
  ['a phone in the local network', '192.168.0.7:8081', 'http://192.168.0.7:8082/map'],
  ['a second pair on this machine', 'localhost:9000', 'http://localhost:9001/map'],
  ['a build that no server served', undefined, 'http://localhost:8082/map'],
])('the sandbox address for %s', (_, appServer, expected) => {
  const settings = { map: 'http://localhost:8082/map', key: 'kept' }
  expect(withSandboxBeside(settings, appServer)).toEqual({ map: expected, key: 'kept' })
})
