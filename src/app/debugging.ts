import { connectDebuggingBridge } from '#/platform/debugging-bridge'
import { isDevelopment } from '#/shell/configuration'

if (isDevelopment) connectDebuggingBridge('Tarnwick')

// Logs could tell more of a user than the device should keep; failures go to `logError`.
console.log = () => {}
