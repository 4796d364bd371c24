import { LogBox } from 'react-native'
import { connectDebuggingBridge } from '#/platform/debugging-bridge'
import { isDevelopment } from '#/shell/configuration'

if (isDevelopment) connectDebuggingBridge('Tarnwick')

// Forms are handed callbacks through their route, which is never stored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state'])

// Logs could tell more of a user than the device should keep; failures go to `logError`.
console.log = () => {}
