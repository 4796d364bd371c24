import { asyncStore } from '#/platform/async-store'
import { md5 } from '#/platform/md5'
import { randomHex } from '#/platform/random'
import { logError } from '#/shell/error-log'
import { lookUpPublicIp } from '#/shell/public-ip'
import {
  getDeviceModal,
  getDeviceUniqueId,
  getDeviceUserAgent,
  getDeviceVersion,
  HEIGHT,
  OS,
  WIDTH,
} from '#/theme/device-constants'

const TRACKING_ID = 'TRACKINGID'

export type DeviceInformation = {
  screenWidth: number
  screenHeight: number
  deviceOs: string
  appVersion: string
  trackingId: string | undefined
  userAgent: string
  pageViewId: string
}

export async function getDeviceInformation(): Promise<DeviceInformation | undefined> {
  try {
    return {
      screenWidth: Math.round(WIDTH),
      screenHeight: Math.round(HEIGHT),
      deviceOs: OS,
      appVersion: getDeviceVersion,
      trackingId: (await asyncStore.get(TRACKING_ID)) ?? undefined,
      userAgent: await getDeviceUserAgent,
      pageViewId: '',
    }
  } catch (error) {
    logError({ error, eventName: '/commonService/getDeviceInformation' })
  }
}

/** Gives this installation the id that analytics know it by, once. */
export async function setTrackingId() {
  try {
    if (await asyncStore.get(TRACKING_ID)) return
    const digest = await md5([OS, await uniqueId(), getDeviceModal, randomHex(16)].join(''))
    await asyncStore.set(TRACKING_ID, digest.slice(0, 16))
  } catch (error) {
    logError({ error, eventName: '/commonService/setTrackingId' })
  }
}

async function uniqueId(): Promise<string> {
  try {
    return await getDeviceUniqueId
  } catch (error) {
    logError({ error, eventName: '/commonService/getID' })
    return ''
  }
}

/** The public address; empty without a network, nothing when the look-up fails. */
export async function getDeviceIP(): Promise<string | undefined> {
  try {
    return await lookUpPublicIp()
  } catch (error) {
    logError({ error, eventName: '/commonService/getDeviceIP' })
  }
}
