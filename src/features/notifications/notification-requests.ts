import { createAsyncThunk } from '@reduxjs/toolkit'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { isRefusal } from '#/shell/refusal'
import { get, post } from '#/shell/requests'
import type { Refusal } from '#/shell/response-policy'
import { sessionHeader } from '#/shell/session/token'
import { getDeviceUniqueId, getDeviceVersion, OS } from '#/theme/device-constants'
import { NotificationType, type RegisterDeviceFromWhere } from './notification-enums'
import type { NotificationDetailsRecord, NotificationHistoryItem } from './notification-records'

type Registration = { fcmToken: string; userToken: string; fromWhere: RegisterDeviceFromWhere }

/** Tells the back end where push messages for the signed-in user go. */
export const registerDevice = createAsyncThunk(
  'notification/registerDevice',
  async ({ fcmToken, userToken, fromWhere }: Registration): Promise<object | undefined> => {
    if (!userToken) return
    try {
      const { data, status } = await post<object>(
        MobileApiEndpoints.fcmRegisterDevice,
        {
          deviceId: await getDeviceUniqueId,
          platform: OS,
          appVersion: getDeviceVersion,
          fcmToken,
          fromWhere,
        },
        sessionHeader(userToken),
      )
      return (status === 200 && data) || {}
    } catch (error) {
      logError({ error, eventName: '/notification/registerDevice' })
    }
  },
)

/** Ends the push messages to this device; to be done while the session still holds. */
export const logoutDevice = createAsyncThunk(
  'notification/logoutDevice',
  async (userToken: string): Promise<object | undefined> => {
    if (!userToken) return
    try {
      const { data, status } = await post<object>(
        `${MobileApiEndpoints.fcmLogoutDevice}${await getDeviceUniqueId}`,
        {},
        sessionHeader(userToken),
      )
      return (status === 200 && data) || {}
    } catch (error) {
      logError({ error, eventName: '/notification/logoutDevice' })
    }
  },
)

/** The inbox; nothing where it could not be had. */
export async function getNotificationHistory(
  userToken: string,
): Promise<NotificationHistoryItem[] | undefined> {
  if (!userToken) return
  try {
    const { data, status } = await get<{ data?: NotificationHistoryItem[] }>(
      MobileApiEndpoints.notificationHistory,
      {},
      sessionHeader(userToken),
    )
    if (isRefusal(data) || typeof data !== 'object') return
    const rows = status === 200 && Array.isArray(data.data) ? data.data : []
    return rows.filter(({ title, body }) => title || body)
  } catch (error) {
    logError({ error, eventName: '/notification/getNotificationHistory' })
  }
}

const detailsFolders = new Map<unknown, string>([
  [NotificationType.singleSavedSearchListing, 'search-filter'],
  [NotificationType.multipleSavedSearchListings, 'search-filter'],
  [NotificationType.singleShortlistListing, 'shortlist-listing'],
  [NotificationType.multipleShortlistListings, 'shortlist-listing'],
])

/**
 * Where the details of a notification are, if there is such a notification. Any web page can make
 * up a notification link, and its id would go into the address of a request with the session.
 */
function detailsAddress(type: unknown, id: unknown): string | undefined {
  const folder = detailsFolders.get(type)
  if (!folder || !/^[\w-]+$/.test(String(id ?? ''))) return undefined
  return `${MobileApiEndpoints.notificationDetails}${folder}/details/${id}`
}

export const canHaveDetails = (type: unknown, id: unknown) => Boolean(detailsAddress(type, id))

type DetailsRequest = { userToken: string; type: string; id: number | string }

/** Ends without details when there are none any more, and rejects when they could not be had. */
export const getNotificationDetails = createAsyncThunk(
  'notification/getNotificationDetails',
  async ({
    userToken,
    type,
    id,
  }: DetailsRequest): Promise<NotificationDetailsRecord | never[] | undefined> => {
    const address = detailsAddress(type, id)
    if (!userToken || !address) return
    try {
      const { data, status } = await get<{ data?: NotificationDetailsRecord }>(
        address,
        {},
        sessionHeader(userToken),
      )
      if (status !== 200) return []
      if (typeof data !== 'object') throw new Error('The answer could not be read')
      return data.data && { ...data.data, listings: data.data.listings?.filter(({ id }) => id) }
    } catch (error) {
      logError({ error, eventName: '/notification/getNotificationDetails' })
      if ((error as Refusal).status !== 404) throw error
    }
  },
)
