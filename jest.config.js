const alias = {
  '^#/(.*)$': '<rootDir>/src/$1',
  '^build-settings$': '<rootDir>/settings/development.json',
}

/** Packages that come as modules only, which jest cannot load as they are. */
const modulesOnly = [
  '@mapbox/point-geometry',
  '@mapbox/vector-tile',
  '@maplibre/geojson-vt',
  '@maplibre/vt-pbf',
  'd3-delaunay',
  'delaunator',
  'kdbush',
  'pbf',
  'robust-predicates',
]

/** The store's packages come as modules only too, beside those that the preset names. */
const [presetIgnores, ...otherIgnores] = require('jest-expo/jest-preset').transformIgnorePatterns
const appIgnores = [presetIgnores.replace('(.pnpm|', '(.pnpm|immer|react-redux|'), ...otherIgnores]

// "A worker process has failed to exit gracefully" at the end of a run is no leak: the workers have
// nothing left to do, but a busy machine takes more than jest's half second to free their memory.

module.exports = {
  // Rendering whole screens takes its time on a busy machine.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      roots: ['<rootDir>/src'],
      moduleNameMapper: alias,
      transformIgnorePatterns: appIgnores,
      setupFiles: ['<rootDir>/jest.device-packages.js'],
    },
    {
      displayName: 'sandbox',
      testEnvironment: 'node',
      roots: ['<rootDir>/sandbox', '<rootDir>/settings'],
      moduleNameMapper: alias,
      transform: { '\\.m?[jt]sx?$': 'babel-jest' },
      transformIgnorePatterns: [`/node_modules/(?!(${modulesOnly.join('|')})/)`],
    },
  ],
}
