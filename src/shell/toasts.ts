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
 * Shows a short message over the screen. What lies under a modal is hidden by it: messages of its
 * content go to the host inside it.
 */
export function handleToast(
  message: string | undefined,
  isSuccess = true,
  isToastBlue = false,
  inModal = false,
) {
  if (message) (inModal ? modalHosts : appHosts).at(-1)?.({ message, isSuccess, isToastBlue })
}
