import {
  dismissAuthSession,
  getCustomTabsSupportingBrowsersAsync,
  openAuthSessionAsync,
} from 'expo-web-browser'
import { Linking, Platform } from 'react-native'
import type { AuthSessionResult } from './auth-session'

export async function openAuthSession(url: string, returnLink: string): Promise<AuthSessionResult> {
  if (Platform.OS === 'android') {
    const { browserPackages } = await getCustomTabsSupportingBrowsersAsync()
    if (browserPackages.length === 0) return 'unavailable'
  }
  const result = await openAuthSessionAsync(url, returnLink, {
    showTitle: false,
    enableBarCollapsing: true,
    enableDefaultShareMenuItem: false,
    showInRecents: true,
  })
  if (result.type !== 'success') return 'cancelled'
  // Only Android opens the return link in the app by itself.
  if (Platform.OS === 'ios') await Linking.openURL(result.url)
  return 'returned'
}

export async function closeAuthSession(): Promise<void> {
  // Android's page closes as the return link opens.
  if (Platform.OS === 'ios') dismissAuthSession()
}
