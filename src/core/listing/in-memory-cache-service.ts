/** A cache that lasts as long as the app runs. */
export class InMemoryCacheService {
  private readonly values = new Map<string, unknown>()

  async set(key: string, value: unknown): Promise<void> {
    this.values.set(key, value)
  }

  /** An empty value counts as none. */
  async get(key: string): Promise<unknown> {
    return this.values.get(key) || null
  }

  async remove(key: string): Promise<void> {
    this.values.delete(key)
  }

  async has(key: string): Promise<boolean> {
    return this.values.has(key)
  }

  async clear(): Promise<void> {
    this.values.clear()
  }

  async keys(): Promise<string[]> {
    return [...this.values.keys()]
  }

  async getAll(): Promise<Record<string, unknown>> {
    return Object.fromEntries(this.values)
  }
}

declare module '#/core/registry' {
  interface Services {
    CacheService: InMemoryCacheService
  }
}
