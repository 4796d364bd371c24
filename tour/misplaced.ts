import { isView, type Place, placesIn, styleOf, textViews, type View } from './layout'
import { windowSize } from './phone'
import { viewsIn, wordsOf } from './views'

/** What a view may stand in: the window, or all that a scrolled view holds. */
type Page = Pick<Place, 'x' | 'y' | 'width' | 'height'>

const isControl = ({ props }: View) =>
  typeof props.onClick === 'function' || typeof props.onChangeText === 'function'

/**
 * How far something reaches below its row in a long list. Such a row is placed by itself and as high as
 * its contents, so that only one with a height in percent can outgrow it.
 */
function overhangOf(row: View, places: Map<View, Place>): number {
  const { position, height, bottom } = styleOf(row)
  if (position !== 'absolute' || height !== undefined || bottom !== undefined) return 0
  const inFlow = row.children.filter(isView).filter((one) => styleOf(one).position !== 'absolute')
  const ends = inFlow.map((one) => places.get(one)?.end ?? 0)
  return Math.max(0, ...ends) - (places.get(row)?.height ?? 0)
}

/** The views that nobody could see or use where they stand, each with what is wrong. */
export function findMisplaced(root: View): string[] {
  const places = placesIn(root)
  const found: string[] = []

  /** Gives how many views with nothing in them it has met. */
  function visit(path: View[], page?: Page): number {
    const [view] = path as [View]
    const place = places.get(view)
    const { display, transform } = styleOf(view)
    if (!place || display === 'none') return 0
    const { x, y, width, height } = place

    const foundBefore = found.length
    const children = textViews.includes(view.type) ? [] : view.children.filter(isView)
    const isMoved = transform !== undefined || view.type.includes('Pager')
    const scrolled = view.type === 'RCTScrollView' && places.get(children.at(-1) ?? view)
    const inner = scrolled || (view.type === 'Modal' ? place : page)
    const counts = children.map((child) => visit([child, ...path], isMoved ? undefined : inner))
    const ends = counts.reduce((sum, count) => sum + count, 0) || 1
    if (found.length > foundBefore) return ends

    const note = (fault: string) => found.push(`${describe(path)} ${fault}`)
    const size = `${Math.round(width)} x ${Math.round(height)}`
    if (Math.max(width, height) > windowSize.height * (ends + 1)) note(`has grown to ${size}`)
    if (overhangOf(view, places) > 1) note(`is outgrown by what it holds, at ${size}`)
    if (isControl(view) && Math.min(width, height) < 1) note(`cannot be pressed at ${size}`)
    if (page && !isMoved && width && height && (isControl(view) || children.length === 0)) {
      const [left, top] = [x - page.x + width / 2, y - page.y + height / 2]
      const isOutside = left < 0 || top < 0 || left > page.width || top > page.height
      if (isOutside) note(`stands outside its page, around ${Math.round(left)}, ${Math.round(top)}`)
    }
    return ends
  }

  visit([root], { x: 0, y: 0, ...windowSize })
  return found
}

/** The view, by what it says or what the nearest view around it does. */
function describe(path: View[]): string {
  const [view] = path as [View]
  const wordsIn = (one: View) => viewsIn(one).flatMap(wordsOf).slice(0, 3).join(', ')
  const words = path.map(wordsIn).find(Boolean)
  return `${view.type} ${wordsIn(view) ? 'of' : 'in'} "${words?.slice(0, 80)}"`
}
