import {
  deleteToken,
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging'
import { AppState, Platform } from 'react-native'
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

/** Nothing else starts the app in the background. Android runs such a start without drawing. */
export const isStartedByPush = (): boolean =>
  Platform.OS === 'ios' && AppState.currentState === 'background'

const toPushMessage = ({ data }: RemoteMessage): PushMessage => ({
  data:
    data && Object.fromEntries(Object.entries(data).map(([name, value]) => [name, String(value)])),
})
