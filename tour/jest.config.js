const path = require('node:path')
const [app] = require('../jest.config').projects

const projectOf = (platform) => ({
  displayName: platform,
  preset: `jest-expo/${platform}`,
  rootDir: path.join(__dirname, '..'),
  roots: ['<rootDir>/tour'],
  testMatch: ['**/*.tour.ts'],
  moduleNameMapper: app.moduleNameMapper,
  transform: {
    '\\.[jt]sx?$': [
      'babel-jest',
      {
        configFile: path.join(__dirname, 'babel.config.js'),
        caller: { name: 'metro', bundler: 'metro', platform, supportsReactCompiler: true },
      },
    ],
  },
  // The bundler transforms every package. Left out are the compiler's own, and large plain ones.
  transformIgnorePatterns: [
    '/node_modules/(@babel|@react-native/babel-preset|react-native-reanimated/plugin)/',
    '/node_modules/(react|react-test-renderer|scheduler|axios|lodash|zod)/',
  ],
  setupFiles: [
    ...app.setupFiles,
    'react-native-gesture-handler/jestSetup',
    '@rnmapbox/maps/setup-jest',
  ],
})

module.exports = {
  // Every wait has its own limit, and says what it waited for.
  testTimeout: 600_000,
  maxWorkers: 2,
  verbose: true,
  projects: ['ios', 'android'].map(projectOf),
}
