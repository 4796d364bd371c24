// What a phone gives the app, in place of the packages' native halves.
import { createHash, randomBytes } from 'node:crypto'
import { sandboxUrl } from './network'

type Listener<Event> = (event: Event) => unknown
type Content = { title?: string; body?: string; data?: Record<string, string> }
type Press = {
  actionIdentifier: string
  notification: { request: { identifier: string; content: Content } }
}

/**
 * `Dimensions` reports this size to the app and `findMisplaced` measures against it, so both judge
 * by the same screen.
 */
export const windowSize = { width: 375, height: 812 }

/**
 * `pressOfNewest` sends this value and the mocked `expo-notifications` exports it, so an app that
 * compares the two finds them equal.
 */
const PRESSED = 'expo.modules.notifications.actions.DEFAULT'

/** What outlasts a run of the app. */
const kept = {
  async: require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
  sync: new Map<string, unknown>(),
}

/** The notifications that the phone shows. */
export const tray: Press['notification'][] = []

/**
 * These sets belong to the phone, not to a run: the mocks of each run add to them and
 * `preparePhone` empties them.
 */
const listeners = {
  link: new Set<Listener<{ url: string }>>(),
  push: new Set<Listener<Content>>(),
  press: new Set<Listener<Press>>(),
}

/**
 * Being a set, `to` holds a listener once however often it is added, and a single `remove` ends
 * it.
 */
function listen<Event>(to: Set<Listener<Event>>, listener: Listener<Event>) {
  to.add(listener)
  return { remove: () => to.delete(listener) }
}

/**
 * The set is copied first, so a listener that adds or removes others does not change who hears
 * this event. The promise waits for what the listeners return, fails if one of them rejects, and
 * is fulfilled at once when nobody listens.
 */
const tell = <Event>(to: Set<Listener<Event>>, event: Event) =>
  Promise.all([...to].map((listener) => listener(event)))

export const openLink = (url: string) => tell(listeners.link, { url })

/**
 * A push reaches the listeners of `onMessage` with data alone. It puts nothing in the tray; that
 * takes a call of `scheduleNotificationAsync`.
 */
export const push = (data: Content['data']) => tell(listeners.push, { data })

/**
 * The notification is taken before anyone is told, so an empty tray throws here at once instead of
 * giving a rejected promise.
 */
export const pressNotification = () => tell(listeners.press, pressOfNewest())

function pressOfNewest(): Press {
  // Pressing takes the notification off the tray, so a second press gets the one shown before it.
  const notification = tray.pop()
  if (!notification) throw new Error('The phone shows no notification')
  return { actionIdentifier: PRESSED, notification }
}

/** What starts the app, when it is not its icon. */
export type Cause = { link?: string; isNotification?: boolean }

/** Sets the phone up for a new run of the app, whose modules have yet to load. */
export function preparePhone({ link, isNotification }: Cause) {
  // Listeners of the run before would otherwise still hear links, pushes and presses. The tray and
  // `kept` are left alone, as they outlast a run.
  for (const each of Object.values(listeners)) each.clear()
  prepareSystem(link)
  prepareStorage()
  // The press comes from the tray that an earlier run filled, so a start by notification needs one
  // to be left there.
  prepareNotifications(isNotification ? pressOfNewest() : null)
  prepareDevice()
  prepareViews()
  prepareMap()
}

const done = async () => {}
const nothing = () => {}

function prepareSystem(link: string | undefined) {
  const { AppState, Dimensions, Linking, NativeModules, Platform } = require('react-native')
  // The development server is one port before its sandbox.
  const scriptURL = `http://localhost:${Number(new URL(sandboxUrl).port) - 1}/index.bundle`
  NativeModules.SourceCode.getConstants = () => ({ scriptURL })
  // The version is a string on iOS and a number on Android. Defining the property also works where
  // it is a getter, which an assignment could not replace.
  Object.defineProperty(Platform, 'Version', { value: Platform.OS === 'ios' ? '18.0' : 35 })
  const size = { ...windowSize, scale: 3, fontScale: 1 }
  Dimensions.set({ window: size, screen: size })
  AppState.currentState = 'active'
  Object.assign(Linking, {
    getInitialURL: async () => link ?? null,
    addEventListener: (_: string, listener: Listener<{ url: string }>) =>
      listen(listeners.link, listener),
    // Only the app's own scheme comes back to it as a link, and the call then waits for the
    // listeners. Any other address opens nothing and gives false.
    openURL: async (url: string) => url.startsWith('tarnwick://') && openLink(url),
  })
}

function prepareStorage() {
  // `doMock` is not hoisted and counts for modules required after it. The factory hands out the
  // same `kept.async` each time, so what one run stores the next one finds.
  jest.doMock('@react-native-async-storage/async-storage', () => kept.async)
  jest.doMock('react-native-mmkv', () => ({
    // All stores share one map whatever they are created with, so equal keys in two stores are the
    // same entry.
    createMMKV: () => ({
      getString: (key: string) => kept.sync.get(key),
      getNumber: (key: string) => kept.sync.get(key),
      set: (key: string, value: unknown) => void kept.sync.set(key, value),
      remove: (key: string) => kept.sync.delete(key),
    }),
  }))
}

function prepareNotifications(launch: Press | null) {
  jest.doMock('@react-native-firebase/messaging', () => ({
    getMessaging: () => ({}),
    getToken: async () => 'token-of-the-tour',
    deleteToken: done,
    onTokenRefresh: () => nothing,
    // Firebase gives back a bare function to unsubscribe, where Expo gives an object with
    // `remove`. The function uses no `this`, so it can be handed over alone.
    onMessage: (_: unknown, listener: Listener<Content>) => listen(listeners.push, listener).remove,
    setBackgroundMessageHandler: nothing,
  }))
  jest.doMock('expo-notifications', () => ({
    DEFAULT_ACTION_IDENTIFIER: PRESSED,
    AndroidImportance: { DEFAULT: 5 },
    IosAuthorizationStatus: { PROVISIONAL: 3 },
    // The answer stays the same for the whole run: the press that started the app, or null.
    getLastNotificationResponse: () => launch,
    addNotificationResponseReceivedListener: (listener: Listener<Press>) =>
      listen(listeners.press, listener),
    // The notification is in the tray at once, since any trigger is ignored. Its identifier is 16
    // hex digits from 8 random bytes.
    scheduleNotificationAsync: async ({ content }: { content: Content }) =>
      tray.push({ request: { identifier: randomBytes(8).toString('hex'), content } }),
    getDevicePushTokenAsync: async () => ({ type: 'ios', data: 'token-of-the-phone' }),
    getPermissionsAsync: async () => ({ granted: true }),
    requestPermissionsAsync: async () => ({ granted: true }),
    getNotificationChannelAsync: async () => null,
    getBadgeCountAsync: async () => 0,
    setNotificationHandler: nothing,
    setNotificationCategoryAsync: done,
    setNotificationChannelAsync: done,
    setBadgeCountAsync: done,
    dismissNotificationAsync: done,
    dismissAllNotificationsAsync: done,
  }))
}

function prepareDevice() {
  jest.doMock('expo-constants', () => ({
    expoConfig: {},
    getWebViewUserAgentAsync: async () => 'Mozilla/5.0 (Mobile)',
  }))
  jest.doMock('expo-application', () => ({
    applicationId: 'com.halvo.tarnwick.development',
    nativeApplicationVersion: '4.0.0',
    nativeBuildVersion: '1',
    getAndroidId: () => 'dd96dec43fb81c97',
    getIosIdForVendorAsync: async () => '68753A44-4D6F-1226-9C60-0050E4C00067',
  }))
  jest.doMock('expo-network', () => ({
    getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
    addNetworkStateListener: () => ({ remove: nothing }),
  }))
  jest.doMock('expo-crypto', () => ({
    CryptoDigestAlgorithm: { MD5: 'md5' },
    getRandomBytes: randomBytes,
    // `kind` goes straight to Node's `createHash`, so the values of `CryptoDigestAlgorithm` have
    // to be names that Node knows.
    digestStringAsync: async (kind: string, text: string) =>
      createHash(kind).update(text).digest('hex'),
  }))
  jest.doMock('@microsoft/react-native-clarity', () => ({
    LogLevel: { None: 'None' },
    initialize: nothing,
    startNewSession: nothing,
    setCustomUserId: done,
    setCustomTag: done,
    setCurrentScreenName: done,
    sendCustomEvent: done,
    pause: done,
    resume: done,
    getCurrentSessionUrl: done,
  }))
  jest.doMock('reactotron-react-native', () => {
    // Each step returns the same object, so the setup calls can be chained in any order.
    const bridge = {
      setAsyncStorageHandler: () => bridge,
      configure: () => bridge,
      useReactNative: () => bridge,
      use: () => bridge,
      connect: () => bridge,
    }
    return { default: bridge }
  })
}

function prepareViews() {
  // Views of the test renderer have no native tag to be called by.
  // biome-ignore lint/suspicious/noReactNativeDeepImports: the package's own export cannot be replaced
  require('react-native/Libraries/ReactNative/RendererProxy').findNodeHandle = (view: unknown) =>
    view ? 1 : null
  jest.doMock('react-native-keyboard-controller', () =>
    require('react-native-keyboard-controller/jest'),
  )
  // A plain string makes the renderer keep a view of type `WebView` with its props, which
  // `wordsOf` and `checkPage` look for.
  jest.doMock('react-native-webview', () => ({ WebView: 'WebView' }))
}

/** The map stands still over Melbourne, and has drawn nothing that could be asked for. */
function prepareMap() {
  const { RNMBXModule, RNMBXMapViewModule } = require('react-native').NativeModules
  // The phones have these; the package's own stand-in lacks them.
  for (const event of ['MapLoadingError', 'CameraChanged']) RNMBXModule.EventTypes[event] = event
  Object.assign(RNMBXMapViewModule, {
    // The corners are north-east, then south-west, each with longitude first. The middle is thus
    // at 144.9, -37.85.
    getVisibleBounds: async () => ({
      visibleBounds: [
        [145.1, -37.7],
        [144.7, -38],
      ],
    }),
    getPointInView: async () => ({ pointInView: [0, 0] }),
    queryRenderedFeaturesInRect: async () => ({
      data: { type: 'FeatureCollection', features: [] },
    }),
  })
}
