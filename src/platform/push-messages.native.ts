import {
  deleteToken,
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging'
import { getDevicePushTokenAsync } from 'expo-notifications'
import { AppState, Platform } from 'react-native'
import type { PushMessage } from './push-messages'

type PushHandler = (message: PushMessage) => void | Promise<void>

export async function getPushToken(): Promise<string> {
  // Without Apple's own token, which each start has to wait for, the service refuses to give one.
  if (Platform.OS === 'ios') await getDevicePushTokenAsync()
  return getToken(getMessaging())
}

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
