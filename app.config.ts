import type { ExpoConfig } from 'expo/config'
import { readBuildSettings } from './settings/build-settings'
import { linkedPages } from './settings/linked-pages'

const settings = readBuildSettings()

const site = new URL(settings.siteUrl)
/** Phones hand links of a site to its app unasked only over https. */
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
    versionCode: Number(settings.buildNumber),
    googleServicesFile: settings.androidFirebaseFile,
    // The stores hold the session's token.
    allowBackup: false,
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: isLinked,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkedPages.map((page) => ({
          scheme: site.protocol.replace(':', ''),
          host: site.hostname,
          ...page,
        })),
      },
    ],
  },
  ios: {
    bundleIdentifier: settings.applicationId,
    buildNumber: settings.buildNumber,
    supportsTablet: true,
    requireFullScreen: true,
    googleServicesFile: settings.iosFirebaseFile,
    associatedDomains: isLinked ? [`applinks:${site.host}`] : undefined,
    infoPlist: {
      ITSAppUsesNonExemptEncryption: false,
      UIBackgroundModes: ['remote-notification'],
      LSApplicationQueriesSchemes: ['telprompt'],
      // Partners' pages ask for a picture of a licence, and any picture of a page can be saved. Without
      // these texts iOS ends the app at that.
      NSCameraUsageDescription: 'Halvo takes the pictures and videos that you add to a web page.',
      NSMicrophoneUsageDescription: 'Halvo records the sound of videos that you add to a web page.',
      NSPhotoLibraryAddUsageDescription: 'Halvo keeps the pictures that you save from a web page.',
      // The store wants this one of every app whose packages could read the library.
      NSPhotoLibraryUsageDescription: 'Halvo hands over the pictures that you add to a web page.',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  experiments: { reactCompiler: true },
  // Without this Expo takes `src/app` for the folder of a router that this app does not use.
  extra: { router: { root: 'routes' } },
  plugins: [
    ['./settings/component-name', 'KorMobileApp'],
    './settings/light-theme',
    './settings/page-cameras',
    './settings/upright-tablets',
    [
      'expo-build-properties',
      {
        ios: {
          // Without scenes an app built with Xcode 27 ends at its launch.
          enableSceneSupport: true,
          useFrameworks: 'static',
          // As frameworks, Firebase's pods stumble over the headers of the prebuilt React Native.
          forceStaticLinking: ['RNFBApp', 'RNFBMessaging'],
        },
      },
    ],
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
    // Firebase refuses its Swift packages together with static frameworks.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/messaging',
    '@rnmapbox/maps',
  ],
}

export default config
