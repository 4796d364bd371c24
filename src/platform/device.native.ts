import {
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application'
import Constants from 'expo-constants'
import { modelName, osVersion } from 'expo-device'
import { Dimensions, Platform } from 'react-native'
import type { Device } from './device'

const { width, height } = Dimensions.get('window')
/** The app stands upright, but a push message may start it while the phone lies on its side. */
const isOnItsSide = width > height && height < 600

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  isBrowser: false,
  isIPad: Platform.OS === 'ios' && Platform.isPad,
  apiLevel: Platform.OS === 'android' ? Platform.Version : 0,
  systemVersion: osVersion ?? '',
  model: modelName ?? '',
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  window: isOnItsSide ? { width: height, height: width } : { width, height },
}

export const getDeviceId = async (): Promise<string> =>
  Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '')

export const getUserAgent = async (): Promise<string> =>
  (await Constants.getWebViewUserAgentAsync()) ?? ''
