import { Linking } from 'react-native'
import { syncStore } from './sync-store'

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url)

export async function openLink(url: string): Promise<void> {
  await Linking.openURL(url)
}

export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
  return () => subscription.remove()
}

const SPENT = 'spentLink'

/** For a script that starts anew: the system names the link of the first start once more. */
export function spendInitialLink(isSpent: boolean): void {
  if (isSpent) syncStore.set(SPENT, 1)
  else syncStore.remove(SPENT)
}

export async function getInitialLink(): Promise<string | null> {
  const isSpent = syncStore.getNumber(SPENT) !== undefined
  spendInitialLink(false)
  return isSpent ? null : Linking.getInitialURL()
}

export const openAppSettings = (): Promise<void> => Linking.openSettings()
