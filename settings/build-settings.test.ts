import { readBuildSettings } from './build-settings'

test('a build without its settings fails with their names', () => {
  expect(() => readBuildSettings('production')).toThrow(
    /siteUrl, domainText, oAuthServer, .*brixApiKey/,
  )
})

test('the development settings are complete as they are', () => {
  expect(readBuildSettings('development')).toMatchObject({ ENV: 'development' })
})
