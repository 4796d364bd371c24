import { type IconLook, textOfIcon } from './svg-icon'

/** Browsers draw the text of an icon as it stands, much faster than element by element. */
export function IconDrawing(look: IconLook) {
  const svg = textOfIcon(look)
  // Colours may come with the data of an agency: they must not end the attribute that they are in.
  if (!svg || /["<>]/.test(`${look.color}${look.fillColor}`)) return null
  // biome-ignore lint/security/noDangerouslySetInnerHtml: the drawings are the app's own
  return <div style={{ display: 'contents' }} dangerouslySetInnerHTML={{ __html: svg }} />
}
