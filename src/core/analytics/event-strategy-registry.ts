/** Strategies by name, with the one named "default" for every other name. */
export class EventStrategyRegistryService {
  private readonly strategies = new Map<string, object>()

  registerStrategy(name: string, strategy: object): void {
    this.strategies.set(name, strategy)
  }

  getStrategy(name: string): object | undefined {
    return this.strategies.get(name) ?? this.strategies.get('default')
  }
}

declare module '#/core/registry' {
  interface Services {
    EventStrategyRegistryService: EventStrategyRegistryService
  }
}
