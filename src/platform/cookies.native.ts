import CookieManager from '@react-native-cookies/cookies'

export async function getCookies(address: string): Promise<Record<string, string>> {
  const cookies = Object.values(await CookieManager.get(address))
  return Object.fromEntries(cookies.map(({ name, value }) => [name, value]))
}
