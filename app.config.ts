import type { ExpoConfig } from 'expo/config'
import { readBuildSettings } from './settings/build-settings'

const settings = readBuildSettings()

const site = new URL(settings.siteUrl)
/** Phones hand links of a site to its app only over https. */
const isLinked = site.protocol === 'https:'

const config: ExpoConfig = {
  name: 'Halvo',
  slug: 'tarnwick',
  scheme: 'tarnwick',
  version: '4.0.0',
  orientation: 'portrait',
  platforms: ['android', 'ios', 'web'],
  icon: './assets/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates: settings.updatesUrl
    ? { url: settings.updatesUrl, checkAutomatically: 'NEVER' }
    : { enabled: false },
  android: {
    package: settings.applicationId,
    googleServicesFile: settings.androidFirebaseFile,
    intentFilters: isLinked
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: [{ scheme: 'https', host: site.host }],
          },
        ]
      : [],
  },
  ios: {
    bundleIdentifier: settings.applicationId,
    googleServicesFile: settings.iosFirebaseFile,
    associatedDomains: isLinked ? [`applinks:${site.host}`] : undefined,
    infoPlist: { ITSAppUsesNonExemptEncryption: false },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  experiments: { reactCompiler: true },
  // Without this Expo takes `src/app` for the folder of a router that this app does not use.
  extra: { router: { root: 'routes' } },
  plugins: [
    ['./settings/component-name', 'KorMobileApp'],
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    [
      'expo-splash-screen',
      { image: './assets/splash.png', imageWidth: 225, backgroundColor: '#ffffff' },
    ],
    [
      'expo-location',
      { locationWhenInUsePermission: 'Halvo uses your location to show the homes around you.' },
    ],
    [
      'expo-calendar',
      { calendarPermission: 'Halvo puts inspections and auctions into your calendar.' },
    ],
    ['expo-notifications', { icon: './assets/notification.png', color: '#0073CF' }],
    'expo-font',
    'expo-image',
    'expo-web-browser',
    '@react-native-firebase/app',
    '@react-native-firebase/messaging',
    '@rnmapbox/maps',
  ],
}

export default config
