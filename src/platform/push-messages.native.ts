import {
  deleteToken,
  getIsHeadless,
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging'
import { Platform } from 'react-native'
import type { PushMessage } from './push-messages'

type PushHandler = (message: PushMessage) => void | Promise<void>

export const getPushToken = (): Promise<string> => getToken(getMessaging())

export const deletePushToken = (): Promise<void> => deleteToken(getMessaging())

export const onPushTokenChange = (listener: (token: string) => void): (() => void) =>
  onTokenRefresh(getMessaging(), listener)

export const onPushMessage = (handler: PushHandler): (() => void) =>
  onMessage(getMessaging(), (message) => handler(toPushMessage(message)))

export const setBackgroundPushHandler = (handler: PushHandler): void =>
  setBackgroundMessageHandler(getMessaging(), async (message) => handler(toPushMessage(message)))

/** Android runs such a start without drawing anything. */
export const isStartedByPush = async (): Promise<boolean> =>
  Platform.OS === 'ios' && getIsHeadless(getMessaging())

const toPushMessage = ({ data }: RemoteMessage): PushMessage => ({
  data:
    data && Object.fromEntries(Object.entries(data).map(([name, value]) => [name, String(value)])),
})
