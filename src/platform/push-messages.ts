/** A message of the back end: a flat record of texts. */
export type PushMessage = { data?: Record<string, string> }

type PushHandler = (message: PushMessage) => void | Promise<void>

/** The address of this device for push messages; empty without a push service, as in the browser. */
export const getPushToken = async (): Promise<string> => ''

/** Gives the address up: what is sent to it arrives no more. Fails without a network. */
export const deletePushToken = async (): Promise<void> => {}

export const onPushTokenChange =
  (_listener: (token: string) => void): (() => void) =>
  () => {}

/** Messages that arrive while the app is open. */
export const onPushMessage =
  (_handler: PushHandler): (() => void) =>
  () => {}

/**
 * Messages that arrive while the app is in the background or not running. To be called before the
 * root component is registered: the system may start the app for the message alone.
 */
export const setBackgroundPushHandler = (_handler: PushHandler): void => {}

/** Whether the system may have started the app for a message: nobody looks at it yet. */
export const isStartedByPush = (): boolean => false
