import { memo } from 'react'
import { type JsxAST, parse, SvgAst } from 'react-native-svg'
import { type IconLook, textOfIcon } from './svg-icon'

/** The drawing of an icon alone, or nothing for a name that the icon table lacks. */
export const IconDrawing = memo(function IconDrawing(look: IconLook) {
  const svg = textOfIcon(look)
  return svg ? <SvgAst ast={parsed(svg)} override={{}} /> : null
})

const drawings = new Map<string, JsxAST | null>()

/** Lists draw the same few icons in every row: each is read once. */
function parsed(svg: string): JsxAST | null {
  const known = drawings.get(svg)
  if (known !== undefined) return known
  const drawing = parse(svg)
  drawings.set(svg, drawing)
  return drawing
}
