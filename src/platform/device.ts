import Constants from 'expo-constants'
import { Dimensions } from 'react-native'
import { randomHex } from './random'

export type Device = {
  /** What the back end takes the device for; a browser counts as an Android phone. */
  os: 'android' | 'ios'
  isBrowser: boolean
  isIPad: boolean
  /** Version of Android's programming interface; 0 on iOS. */
  apiLevel: number
  systemVersion: string
  model: string
  appVersion: string
  buildNumber: string
  /** The app's window in points, as it was when the app started. */
  window: { width: number; height: number }
}

const { width, height } = Dimensions.get('window')

export const device: Device = {
  os: 'android',
  isBrowser: true,
  isIPad: false,
  // The first version that asks before it shows notifications, as browsers do.
  apiLevel: 33,
  systemVersion: '13',
  model: 'Browser',
  appVersion: Constants.expoConfig?.version ?? '',
  buildNumber: '1',
  window: { width, height },
}

const idKey = 'device-id'

/** Stays the same until the app is removed, or the browser's data. */
export async function getDeviceId(): Promise<string> {
  const id = localStorage.getItem(idKey) ?? randomHex(8)
  localStorage.setItem(idKey, id)
  return id
}

export const getUserAgent = async (): Promise<string> => navigator.userAgent
