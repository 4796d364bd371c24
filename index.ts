import 'react-native-gesture-handler'
import '#/app/provide'
import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { HeadlessCheck } from '#/app/HeadlessCheck'
import {
  listenNotificationBackgroundEvent,
  onMessageReceived,
} from '#/features/notifications/push-service'
import { setBackgroundNotificationHandler } from '#/platform/notifications'
import { onPushMessage, setBackgroundPushHandler } from '#/platform/push-messages'
import { pressChoicesWithSpaceKey } from '#/platform/space-key'
import { appName } from '#/shell/configuration'

setBackgroundPushHandler(onMessageReceived)
onPushMessage(onMessageReceived)
setBackgroundNotificationHandler(listenNotificationBackgroundEvent)

pressChoicesWithSpaceKey()

// The phones start the app under its own name, the browser under Expo's.
AppRegistry.registerComponent(appName, () => HeadlessCheck)
registerRootComponent(HeadlessCheck)
