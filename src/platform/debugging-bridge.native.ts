import AsyncStorage from '@react-native-async-storage/async-storage'

/**
 * Passes the app's traffic and the contents of its store to a desktop inspector. The packages are
 * loaded in here so that builds for users go without them.
 */
export function connectDebuggingBridge(name: string): void {
  if (__DEV__) {
    const {
      default: bridge,
    }: typeof import('reactotron-react-native') = require('reactotron-react-native')
    const { reactotronRedux }: typeof import('reactotron-redux') = require('reactotron-redux')
    bridge.setAsyncStorageHandler(AsyncStorage)
    bridge
      .configure({ name })
      .useReactNative({
        asyncStorage: false,
        networking: { ignoreUrls: /symbolicate/ },
        editor: false,
        errors: { veto: () => false },
        overlay: false,
      })
      .use(reactotronRedux())
      .connect()
  }
}
