import { Linking } from 'react-native'

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url)

export async function openLink(url: string): Promise<void> {
  await Linking.openURL(url)
}

export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
  return () => subscription.remove()
}

export const getInitialLink = (): Promise<string | null> => Linking.getInitialURL()

export const openAppSettings = (): Promise<void> => Linking.openSettings()
