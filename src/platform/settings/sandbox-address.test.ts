import { withSandboxBeside } from './sandbox-address'

test.each([
  ['a phone in the local network', '192.168.0.7:8081', 'http://192.168.0.7:8082/map'],
  ['a second pair on this machine', 'localhost:9000', 'http://localhost:9001/map'],
  ['a build that no server served', undefined, 'http://localhost:8082/map'],
])('the sandbox address for %s', (_, appServer, expected) => {
  const settings = { map: 'http://localhost:8082/map', key: 'kept' }
  expect(withSandboxBeside(settings, appServer)).toEqual({ map: expected, key: 'kept' })
})

test.each([
  ['localhost:9000', 'http://127.0.0.1:9001/offer'],
  ['192.168.0.7:8081', 'http://192.168.0.7:8082/offer'],
])('a partner beside %s is at %s', (appServer, expected) => {
  expect(withSandboxBeside(['http://127.0.0.1:8082/offer'], appServer)).toEqual([expected])
})
