import { execFileSync } from 'node:child_process'
import type { Words } from './app'
import { sandboxUrl } from './network'

export type Example = { name: string; path: string; route: string; words: Words }

const routeOfGroup: Record<string, string> = {
  listings: 'Listing Details',
  projects: 'Project Profile Details',
  searches: 'Listing Search',
  estimates: 'Price Estimation Details',
}

/** Those with a route of their own, or that show no address from their link. */
const exceptions: Record<string, Partial<Example>> = {
  'listings: hidden street': { words: /, VIC \d{4}$/ },
  'listings: withdrawn': { words: 'This page is no longer available.' },
  'listings: leased': { words: 'This page is no longer available.' },
  'searches: suburb with none': { words: /no properties matching your search/ },
  'searches: council': { words: /^\d.*, VIC \d{4}$/ },
  'searches: city': { words: /^\d.*, VIC \d{4}$/ },
  'agents: agent': { route: 'Agent Detail', words: /^About \w/ },
  'agents: agency': { route: 'Agency Profile', words: /^About \w/ },
  'places: suburb': { route: 'Suburb Profile', words: /\w Suburb Trends$/ },
  'places: council': { route: 'Council Profile', words: /\w Council Trends$/ },
  'auctions: results of Victoria': { route: 'Auction Result', words: 'Clearance Rate' },
  'auctions: results of a suburb': { route: 'Auction Search', words: 'Clearance Rate' },
}

/** The address of a home as far as its link tells it: its street, or else its postcode. */
function addressIn(path: string): RegExp {
  const street = path.match(/^\/property\/\w+\/[^/]+\/(\d[\w-]*?[a-z])(-\d+)?\/$/)?.[1]
  if (street) return new RegExp(`^${street.replaceAll('-', '\\W+')}, `, 'i')
  return new RegExp(`^(?!Change the search).+, .+, [A-Z]+ ${path.match(/-(\d{4})\//)?.[1]}$`)
}

/** Every example of the sandbox, with what it must show. Jest wants its cases without waiting. */
export function readExamples(): Example[] {
  const script = `fetch('${sandboxUrl}/sandbox/examples').then((a) => a.text()).then(console.log)`
  const groups: Record<string, Record<string, string>> = JSON.parse(
    execFileSync(process.execPath, ['-e', script], { encoding: 'utf8' }),
  )
  return Object.entries(groups).flatMap(([group, paths]) =>
    Object.entries(paths).map(([kind, path]) => {
      const name = `${group}: ${kind}`
      const route = routeOfGroup[group] ?? `a route for ${name} in examples.ts`
      return { name, path, route, words: addressIn(path), ...exceptions[name] }
    }),
  )
}
