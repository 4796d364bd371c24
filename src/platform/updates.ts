export type ReloadScreen = {
  background: string
  imageUrl: string
  /** Side of the picture in points. */
  imageSize: number
}

/**
 * Whether newer scripts of the app are there. Builds without an update service, the browser among
 * them, answer no; where there is one, a failed request rejects.
 */
export const isUpdateAvailable = async (): Promise<boolean> => false

export const fetchUpdate = async (): Promise<void> => {}

/** Starts the app anew, with the scripts fetched last, and shows this screen meanwhile. */
export const reloadApp = async (_screen: ReloadScreen): Promise<void> => location.reload()
