import written from 'build-settings'
import { appServer } from '../app-server'
import { withSandboxBeside } from './sandbox-address'

/** What differs between builds. Above the theme it is read through the shell's configuration. */
export const settings =
  written.ENV === 'development' ? withSandboxBeside(written, appServer()) : written

/** Where the site keeps the pictures of the app. */
export const cdnPath = `${settings.siteUrl}/halvostatic/mobileapp`
