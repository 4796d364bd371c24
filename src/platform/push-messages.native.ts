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

/**
 * On iOS every start begins in the background; one that the user has made is active a moment later.
 * Android runs a start by a message without drawing.
 */
export const isStartedByPush = (): boolean =>
  Platform.OS === 'ios' && AppState.currentState === 'background'

const toPushMessage = ({ data }: RemoteMessage): PushMessage => ({
  data:
    data && Object.fromEntries(Object.entries(data).map(([name, value]) => [name, String(value)])),
})
