import { resolveMapAddress } from './style-address'

const settings = { server: 'https://maps.example.com', accessToken: 'pk.1' }

test.each([
  ['mapbox://styles/halvo/street', '/styles/v1/halvo/street?access_token=pk.1'],
  [
    'mapbox://sprites/halvo/street@2x.png',
    '/styles/v1/halvo/street/sprite@2x.png?access_token=pk.1',
  ],
  [
    'mapbox://sprites/halvo/street/a1b2.json',
    '/styles/v1/halvo/street/a1b2/sprite.json?access_token=pk.1',
  ],
  [
    'mapbox://fonts/halvo/Golos Text/0-255.pbf',
    '/fonts/v1/halvo/Golos Text/0-255.pbf?access_token=pk.1',
  ],
  [
    'mapbox://halvo.streets,halvo.terrain',
    '/v4/halvo.streets,halvo.terrain.json?secure&access_token=pk.1',
  ],
])('%s leads to the map service', (address, path) => {
  expect(resolveMapAddress(address, settings)).toBe(settings.server + path)
})

test('any other address stays as it is', () => {
  expect(resolveMapAddress('https://example.com/tiles/1/2/3.png', settings)).toBe(
    'https://example.com/tiles/1/2/3.png',
  )
})
