import { useEffect } from 'react'

export type PageStorageEraserProps = { origin: string; onErased: () => void }

/**
 * Empties, unseen, what the pages of an origin keep in the web view's local storage. In a browser
 * the app's scripts never reach a page, so nothing of the app's is there.
 */
export function PageStorageEraser({ onErased }: PageStorageEraserProps) {
  useEffect(() => onErased(), [onErased])
  return null
}
