import { type IconLook, textOfIcon } from './svg-icon'

/** Lists draw the same few icons in every row: browsers read each once and copy it. */
export function IconDrawing(look: IconLook) {
  const svg = textOfIcon(look)
  // Colours may come with the data of an agency: they must not end the attribute that they are in.
  if (!svg || /["<>&]/.test(`${look.color}${look.fillColor}`)) return null
  return (
    <div
      style={{ display: 'contents' }}
      ref={(box) => box?.replaceChildren(drawingOf(svg).cloneNode(true))}
    />
  )
}

const drawings = new Map<string, Node>()

function drawingOf(svg: string): Node {
  const known = drawings.get(svg)
  if (known) return known
  const { documentElement } = new DOMParser().parseFromString(svg, 'image/svg+xml')
  drawings.set(svg, documentElement)
  return documentElement
}
