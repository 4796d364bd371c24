import 'expo'
import './fonts'
import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import {
  listenNotificationBackgroundEvent,
  onMessageReceived,
} from '#/features/notifications/push-service'
import { setBackgroundNotificationHandler } from '#/platform/notifications'
import { onPushMessage, setBackgroundPushHandler } from '#/platform/push-messages'
import { pressControlsWithKeys } from '#/platform/space-key'
import { appName } from '#/shell/configuration'
import { HeadlessCheck } from './HeadlessCheck'
import { provide } from './provide'

/** Registers everything that the system calls the app by. */
export function start() {
  // First: a push message may start the app without any screen, and its handlers need all of it.
  provide()

  setBackgroundPushHandler(onMessageReceived)
  onPushMessage(onMessageReceived)
  setBackgroundNotificationHandler(listenNotificationBackgroundEvent)

  pressControlsWithKeys()

  // The phones start the app under its own name, the browser under Expo's.
  AppRegistry.registerComponent(appName, () => HeadlessCheck)
  registerRootComponent(HeadlessCheck)
}
