import { logError } from '#/shell/error-log'
import {
  getDeviceInformation,
  getDeviceIP,
  getFirstVisitTimestamp,
  getPrevVisitTimestamp,
  getVisitCount,
} from '#/shell/session'
import { getSessionToken } from '#/shell/session/token'

/** The device and the visit that a lead comes from. */
export type AnalyticsRecord = {
  visitorId: string | null
  userId: string
  userAgent: string
  deviceResolution: string
  visitCount: string
  url: string
  urlRef: string
  previousVisitTs: string
  firstVisitTs: string
  ipAddress: string
}

/**
 * The visitor record for the requests of a page; none when the device cannot be read. It never
 * comes when the session ends meanwhile, so that nothing of that user is sent or noted afterwards.
 */
export async function getAnalyticsRecord(
  userId: string | number | null | undefined,
  url: string,
  loggedAs: 'globalUtils' | 'ListingsDetails' = 'globalUtils',
): Promise<AnalyticsRecord | undefined> {
  const token = getSessionToken()
  try {
    const device = await getDeviceInformation()
    if (!device) throw new Error('There is no device information')
    const ipAddress = await getDeviceIP()
    if (token && token !== getSessionToken()) return new Promise(() => {})
    return {
      visitorId: device.trackingId || null,
      userId: String(userId || ''),
      userAgent: device.userAgent,
      deviceResolution: `${device.screenWidth}x${device.screenHeight}`,
      visitCount: String(getVisitCount() || ''),
      url,
      urlRef: '',
      previousVisitTs: wholeNumberText(getPrevVisitTimestamp()),
      firstVisitTs: wholeNumberText(getFirstVisitTimestamp()),
      ipAddress: ipAddress ?? '',
    }
  } catch (error) {
    logError({ error, eventName: `/${loggedAs}/getAnalyticsRecord` })
    return undefined
  }
}

const wholeNumberText = (text: string) => String(Number.parseInt(text, 10) || '')

/** The visitor record under the names that requests send it with. */
export function transformAnalyticsRecord(record: AnalyticsRecord | null | undefined) {
  if (!record) return null
  return {
    VisitorId: record.visitorId ?? '',
    UserId: record.userId,
    UserAgent: record.userAgent,
    DeviceResolution: record.deviceResolution,
    VisitCount: record.visitCount,
    Url: record.url,
    UrlRef: record.urlRef,
    PreviousVisitTs: record.previousVisitTs,
    FirstVisitTs: record.firstVisitTs,
    IpAddress: record.ipAddress ?? '',
  }
}
