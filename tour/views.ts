import { faults } from './faults'
import { windowSize } from './phone'

/** A view as the test renderer keeps it: the same object for as long as it is mounted. */
export type View = {
  type: string
  props: Record<string, unknown>
  children: (View | { text: string })[]
  isHidden?: boolean
}

const isView = (child: View['children'][number]): child is View => !('text' in child)

const textViews = ['Text', 'TextInput', 'RCTText', 'RCTVirtualText']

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

export const textOf = (view: View): string =>
  view.children.map((child) => (isView(child) ? textOf(child) : child.text)).join('')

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

const laidOut = new WeakSet<View>()

/** Tells each new view what the phone would once it stands. Gives whether there was any. */
export function layOutNewViews(root: View): boolean {
  const views = viewsIn(root).filter((view) => !laidOut.has(view))
  const box = { x: 0, y: 0, ...windowSize }
  for (const view of views) {
    laidOut.add(view)
    fire(view, 'onLayout', { nativeEvent: { layout: box }, persist() {} })
    if (view.type === 'RNCSafeAreaProvider') {
      const insets = { top: 44, right: 0, bottom: 34, left: 0 }
      fire(view, 'onInsetsChange', { nativeEvent: { frame: box, insets } })
    }
    if (view.type === 'RNMBXMapView') {
      for (const type of ['DidFinishLoadingStyle', 'DidFinishLoadingMap']) {
        fire(view, 'onMapChange', { nativeEvent: { type, payload: '{}' } })
      }
    }
  }
  return views.length > 0
}
