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

module.exports = {
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      roots: ['<rootDir>/src'],
      moduleNameMapper: alias,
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
