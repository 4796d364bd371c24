import type {
  AnalyticsManagerPort,
  AnalyticsPort,
  AuthorizationPort,
  ConfigPort,
  GeoSpatialPort,
  HttpPort,
  ListingAnalyticsPort,
  NavigationPort,
  SearchReportsPort,
  SrAnalyticsPort,
  SrCachePort,
  StoragePort,
  ToasterPort,
} from './ports'

/**
 * What stands under each name. A module adds its class by declaration merging:
 * `declare module '#/core/registry' { interface Services { ListingService: ListingService } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: its members come by declaration merging
export interface Services {}

/** The names whose classes lie outside the core, which knows them by their ports only. */
type Ports = {
  HttpService: HttpPort
  ConfigService: ConfigPort
  StorageService: StoragePort
  ToasterService: ToasterPort
  AuthorizationService: AuthorizationPort
  NavigationService: NavigationPort
  SrCacheService: SrCachePort
  geoSpatialService: GeoSpatialPort
  AnalyticsService: AnalyticsPort
  AnalyticsManagerService: AnalyticsManagerPort
  ListingAnalyticsService: ListingAnalyticsPort
  SrAnalyticsService: SrAnalyticsPort
  NullListingSrAnalyticsService: SearchReportsPort
}

/** What a name gives: the class that declared it, else its port. */
export type Service<Name extends string> = Name extends keyof Services
  ? Services[Name]
  : Name extends keyof Ports
    ? Ports[Name]
    : unknown

/** One entry for each parameter of a constructor: the value itself, or a getter of it. */
type Dependencies<Parameters extends readonly unknown[]> = {
  [Index in keyof Parameters]: Parameters[Index] | (() => Parameters[Index])
}

export function createRegistry() {
  const recipes = new Map<string, () => unknown>()
  const built = new Map<string, unknown>()
  let wire: (() => void) | undefined

  return {
    /** `register` all services in here: it is called when the first of them is asked for. */
    wireLater(registerAll: () => void): void {
      wire = registerAll
    },

    /**
     * Keeps how to build a service. The app registers everything anew whenever its root is drawn; a
     * service that was built stays, since screens and other services share what it holds.
     */
    register<Name extends string, Parameters extends readonly unknown[]>(
      name: Name,
      Class: new (...parameters: Parameters) => Service<Name>,
      ...dependencies: Dependencies<NoInfer<Parameters>>
    ): void {
      if (built.has(name)) return
      recipes.set(name, () => {
        const values = dependencies.map((each) => (typeof each === 'function' ? each() : each))
        return Reflect.construct(Class, values)
      })
    },

    /** Has every service built anew, without what it has held so far. */
    forgetBuilt(): void {
      built.clear()
    },

    get<Name extends string>(name: Name): Service<Name> {
      const registerAll = wire
      wire = undefined
      registerAll?.()
      if (!built.has(name)) {
        const build = recipes.get(name)
        if (!build) throw new Error(`No service is registered as "${name}"`)
        built.set(name, build())
      }
      return built.get(name) as Service<Name>
    },
  }
}

export const diContainer = createRegistry()
