import { AccessibilityInfo } from 'react-native'

export type Toast = { message: string; isSuccess: boolean; isToastBlue: boolean }

type Host = (toast: Toast) => void

const appHosts: Host[] = []
const modalHosts: Host[] = []

/** Toasts go to the host opened last until the returned function closes it. */
export function openToastHost(host: Host, inModal: boolean): () => void {
  const hosts = inModal ? modalHosts : appHosts
  hosts.push(host)
  return () => {
    hosts.splice(hosts.indexOf(host), 1)
  }
}

/**
 * Shows a short message over the screen, and in the modal that hides the screen. What concerns the
 * modal alone goes with it.
 */
export function handleToast(
  message: string | undefined,
  isSuccess = true,
  isToastBlue = false,
  inModal = false,
) {
  if (!message) return
  const toast = { message, isSuccess, isToastBlue }
  modalHosts.at(-1)?.(toast)
  if (!inModal) appHosts.at(-1)?.(toast)
  AccessibilityInfo.announceForAccessibility(message)
}
