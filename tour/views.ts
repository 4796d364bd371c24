import { faults } from './faults'
import { isView, newPlacesIn, textOf, textViews, type View } from './layout'
import { sandboxUrl } from './network'

/** The view and all in it, but for those that are `isLeftOut`. */
export function viewsIn(view: View, isLeftOut?: (view: View) => boolean, found: View[] = []) {
  if (isLeftOut?.(view)) return found
  found.push(view)
  for (const child of view.children) if (isView(child)) viewsIn(child, isLeftOut, found)
  return found
}

/** Screens under the top one and tabs at rest stay mounted. */
const isCovered = ({ props, isHidden }: View) => isHidden === true || props['aria-hidden'] === true

export const shownViews = (root: View) => viewsIn(root, isCovered)

/** What a view says: its text, its label, its placeholder, or the address of its page. */
export function wordsOf(view: View): string[] {
  const { accessibilityLabel, 'aria-label': label, placeholder, source } = view.props
  const page = view.type === 'WebView' && (source as { uri?: string }).uri
  return [
    textViews.includes(view.type) && textOf(view),
    accessibilityLabel,
    label,
    placeholder,
    page,
  ]
    .filter((words) => typeof words === 'string')
    .map((words) => words.trim())
    .filter(Boolean)
}

/** Calls a handler of the view as the phone would. */
export function fire(view: View, handler: string, event: unknown) {
  const handle = view.props[handler]
  if (typeof handle === 'function') handle(event)
}

/** A browser draws a text that stands in no `Text`; a phone refuses it. */
export function findBareTexts(view: View) {
  if (textViews.includes(view.type)) return
  for (const child of view.children) {
    if (isView(child)) findBareTexts(child)
    else faults.add(`Bare text "${child.text}" in a ${view.type} that says "${textOf(view)}"`)
  }
}

/** Web views load their pages by themselves, past the app's requests. */
function checkPage({ type, props }: View) {
  const { uri } = (props.source ?? {}) as { uri?: string }
  if (type !== 'WebView' || !uri || new URL(uri).port === new URL(sandboxUrl).port) return
  faults.add(`A web page misses the sandbox: ${uri}`)
}

const told = new WeakMap<View, string>()

/** Tells each view its place when that is new, as the phone would. Gives whether there was any. */
export function layOutNewViews(root: View): boolean {
  let isNews = false
  for (const [view, { left: x, top: y, width, height }] of newPlacesIn(root)) {
    const layout = { x, y, width, height }
    const [last, now] = [told.get(view), Object.values(layout).join()]
    if (now === last) continue
    told.set(view, now)
    checkPage(view)
    isNews ||= !last || view.props.onLayout !== undefined
    fire(view, 'onLayout', { nativeEvent: { layout }, persist() {} })
    if (!last && view.type === 'RNCSafeAreaProvider') {
      const insets = { top: 44, right: 0, bottom: 34, left: 0 }
      fire(view, 'onInsetsChange', { nativeEvent: { frame: layout, insets } })
    }
    if (!last && view.type === 'RNMBXMapView') {
      for (const type of ['DidFinishLoadingStyle', 'DidFinishLoadingMap']) {
        fire(view, 'onMapChange', { nativeEvent: { type, payload: '{}' } })
      }
    }
  }
  return isNews
}
