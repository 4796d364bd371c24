import { createRegistry } from './registry'

class Cache {
  pins: number[] = []
}
class Search {
  constructor(
    readonly cache: unknown,
    readonly entityType: string,
    readonly extra?: unknown,
  ) {}
}

it('shares one object per name, whatever the order and the number of registrations', () => {
  const registry = createRegistry()
  const wire = () => {
    registry.register('Search', Search, () => registry.get('Cache'), 'listing')
    registry.register('Cache', Cache)
    registry.register(
      'Search',
      Search,
      () => registry.get('Cache'),
      'listing',
      () => 'in force',
    )
  }

  registry.wireLater(wire)
  const search = registry.get('Search')
  const cache = registry.get('Cache')
  expect(search).toEqual({ cache, entityType: 'listing', extra: 'in force' })
  expect(search).toHaveProperty('cache', cache)

  wire()
  expect(registry.get('Search')).toBe(search)
  expect(registry.get('Cache')).toBe(cache)
})

it('names the service that is missing', () => {
  expect(() => createRegistry().get('Nothing')).toThrow('"Nothing"')
})
