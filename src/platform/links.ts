import Constants from 'expo-constants'
import { deliverLink, onDeliveredLink } from './browser/delivered-links'

const webSchemes = ['http:', 'https:']
const appSchemes = ['mailto:', 'tel:', 'sms:', 'smsto:']

const isOwnLink = (url: string) => schemeOf(url) === `${Constants.expoConfig?.scheme}:`

const schemeOf = (url: string) => /^[a-z][a-z\d+.-]*:/i.exec(url)?.[0].toLowerCase() ?? ''

export const canOpenLink = async (url: string): Promise<boolean> =>
  isOwnLink(url) || [...webSchemes, ...appSchemes].includes(schemeOf(url))

/**
 * Hands an address to the app that it belongs to; one of the app's own scheme comes back through
 * `onLink`. Rejects when no app takes it.
 */
export async function openLink(url: string): Promise<void> {
  if (isOwnLink(url)) deliverLink(url)
  else if (webSchemes.includes(schemeOf(url))) window.open(url, '_blank', 'noopener')
  else if (appSchemes.includes(schemeOf(url))) location.href = url
  else throw new Error(`No app opens ${schemeOf(url) || 'this'} addresses`)
}

/** Calls the listener with each link that reaches the running app. */
export const onLink = (listener: (url: string) => void): (() => void) => onDeliveredLink(listener)

/** The link that started the app, or null. A browser is given one as `?link=…`. */
export const getInitialLink = async (): Promise<string | null> =>
  new URLSearchParams(location.search).get('link')

/** The app's page in the system's settings; a browser has none that could be opened. */
export const openAppSettings = async (): Promise<void> => {}
