// Fails when an import points upward in the order of layers and features, types included.
import { readdirSync, readFileSync } from 'node:fs'
import { posix } from 'node:path'

const features = [
  'search',
  'map',
  'web',
  'results',
  'forms',
  'notifications',
  'account',
  'property-sections',
  'calculators',
  'affordability',
  'home',
  'saved',
  'listing',
  'locations',
  'agents',
  'auctions',
  'home-loans',
  'estimates',
  'profile',
  'more',
]

/** The folders of `src`, lowest first. */
const order = [
  'platform',
  'theme',
  'shell',
  'urls',
  'analytics',
  'core',
  'ui',
  ...features.map((name) => `features/${name}`),
  'app',
]

const src = new URL('../src/', import.meta.url)

const rankOf = (path) => order.findIndex((folder) => `${path}/`.startsWith(`${folder}/`))

/** Any quoted path of a module: imports, late ones, mocks and declarations that merge into one. */
const modulePath = /'((?:#|\.\.?)\/[\w./-]+)'/g

function faultsOf(file) {
  const rank = rankOf(file)
  if (rank === -1) return [`src/${file} lies in a folder that has no place in the order`]
  return [...readFileSync(new URL(file, src), 'utf8').matchAll(modulePath)]
    .map(([, path]) => (path[0] === '#' ? path.slice(2) : posix.join(posix.dirname(file), path)))
    .filter((target) => rankOf(target) > rank)
    .map((target) => `src/${file} imports upward: ${target}`)
}

const faults = readdirSync(src, { recursive: true })
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => /\/.*\.tsx?$/.test(file))
  .flatMap(faultsOf)

for (const fault of faults) console.error(fault)
if (faults.length > 0) {
  console.error('\nImports point down only. The order stands in scripts/check-layers.mjs.')
  process.exit(1)
}
