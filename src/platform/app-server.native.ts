import { type TurboModule, TurboModuleRegistry } from 'react-native'

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string | null }
}

/** "host:port" of the development server that this app's script came from, if it came from one. */
export function appServer(): string | undefined {
  const address = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL
  return address?.match(/^https?:\/\/([^/]+)/)?.[1]
}
