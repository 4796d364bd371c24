import CookieManager from '@preeternal/react-native-cookie-manager'
import { Platform } from 'react-native'

export async function getCookies(address: string): Promise<Record<string, string>> {
  const cookies = Object.values(await CookieManager.get(address))
  return Object.fromEntries(cookies.map(({ name, value }) => [name, value]))
}

/** Forgets the cookies of requests and of web views. */
export async function clearCookies(): Promise<void> {
  await CookieManager.clearAll()
  if (Platform.OS === 'ios') await CookieManager.clearAll({ iosCookieStore: 'webKit' })
}
