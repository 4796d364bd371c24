import { device, getDeviceId, getUserAgent } from '#/platform/device'

export const OS = device.os
export const isAndroid = OS === 'android'
export const isIOS = OS === 'ios'
export const isPad = device.isIPad
/** From this version on Android asks before an app may show notifications. */
export const isAndroid13OrAbove = device.apiLevel >= 33

export const getDeviceVersion = device.appVersion
export const getDeviceBuildNo = device.buildNumber
export const getBuildNo = (): string => getDeviceBuildNo.slice(0, 3)
export const getDeviceModal = device.model
export const getDeviceSystemVersion = device.systemVersion
export const getDeviceUniqueId = getDeviceId()
export const getDeviceUserAgent = getUserAgent()

/** The window as it was when the app started: layouts do not follow a later change. */
export const WIDTH = device.window.width
export const HEIGHT = device.window.height
