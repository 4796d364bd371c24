// Stands in for the phone's layout: the same engine, with texts of about the size that they would have.
import { StyleSheet } from 'react-native'
import { type Config, loadYoga, type Node, type Yoga } from 'yoga-layout/load'
import { windowSize } from './phone'

/** A view as the test renderer keeps it: the same object for as long as it is mounted. */
export type View = {
  type: string
  props: Record<string, unknown>
  children: (View | { text: string })[]
  isHidden?: boolean
}

export const isView = (child: View['children'][number]): child is View => !('text' in child)

export const textViews = ['Text', 'TextInput', 'RCTText', 'RCTVirtualText']

export const textOf = (view: View): string =>
  view.children.map((child) => (isView(child) ? textOf(child) : child.text)).join('')

type Style = Record<string, unknown>
type Size = { width: number; height: number }
/**
 * `left` and `top` count from the parent, `x` and `y` from the window with nothing scrolled. `end` is
 * where the parent's next view may begin.
 */
export type Place = Size & { left: number; top: number; end: number; x: number; y: number }

let yoga: Yoga
let config: Config | undefined
export async function loadEngine() {
  if (config) return
  yoga = await loadYoga()
  config = yoga.Config.create()
  // React Native keeps the engine's old faults, which its apps have come to rely on.
  config.setErrata(yoga.ERRATA_ALL)
}

const switchSize = { width: 50, height: 30 }

/** The styles that native views have by themselves. */
const ownStyles: Record<string, Style> = {
  Window: windowSize,
  KeyboardProvider: { flex: 1 },
  RCTScrollView: { flexGrow: 1, flexShrink: 1, overflow: 'scroll' },
  WebView: { flex: 1 },
  RCTSwitch: switchSize,
  Switch: switchSize,
  ActivityIndicator: { width: 20, height: 20, alignSelf: 'center' },
}

/** In a screen under the top one, in a tab at rest, or made way for something that loads. */
const isAway = ({ type, props, isHidden }: View) =>
  isHidden === true ||
  (type === 'RNSScreen' && (props['aria-hidden'] === true || props.activityState === 0))

export function styleOf({ props }: View): Style {
  const { jestInlineStyle, jestAnimatedStyle } = props as Record<string, { value?: object }>
  const styles = [props.style, jestInlineStyle, jestAnimatedStyle?.value]
  return { ...StyleSheet.flatten(styles as object[]) }
}

function layoutStyleOf(view: View, parent?: View): Style {
  if (view.type === 'Modal') return { position: 'absolute', left: 0, top: 0, ...windowSize }
  // The preset's stand-in does not hand on the style of what is scrolled.
  const isScrolled = parent?.type === 'RCTScrollView' && parent.children.at(-1) === view
  const { horizontal, contentContainerStyle } = (isScrolled ? parent : view).props
  return {
    ...(horizontal ? { flexDirection: 'row' } : {}),
    ...ownStyles[view.type],
    ...(isScrolled ? StyleSheet.flatten(contentContainerStyle as object) : styleOf(view)),
  }
}

/** Where the engine's names for a style's words begin. */
const enums: Record<string, string> = {
  flexDirection: 'FLEX_DIRECTION',
  justifyContent: 'JUSTIFY',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  alignContent: 'ALIGN',
  position: 'POSITION_TYPE',
  flexWrap: 'WRAP',
  overflow: 'OVERFLOW',
  display: 'DISPLAY',
}

/** Hands the engine what it has a setter for: all of a style that moves a view. */
function dress(node: Node, style: Style) {
  const numbers = yoga as unknown as Record<string, number | undefined>
  const setters = node as unknown as Record<string, (...given: unknown[]) => void>
  const set = (name: string, ...given: unknown[]) => setters[`set${name}`]?.(...given)

  for (const [key, given] of Object.entries(style)) {
    // Either animation library keeps its values in objects.
    const { value = given } = (given ?? {}) as { value?: unknown }
    if (typeof value !== 'number' && typeof value !== 'string') continue
    const name = key.charAt(0).toUpperCase() + key.slice(1)
    const [, kind = 'Position', side = key] =
      name.match(/^(Margin|Padding|Border)(.*?)(?:Width)?$/) ?? []
    const edge = numbers[`EDGE_${side.toUpperCase() || 'ALL'}`]
    if (edge !== undefined) {
      set(kind, edge, value)
    } else if (name.endsWith('Gap')) {
      set('Gap', numbers[`GUTTER_${name.slice(0, -3).toUpperCase() || 'ALL'}`], value)
    } else if (key in enums) {
      const word = numbers[`${enums[key]}_${String(value).replace('-', '_').toUpperCase()}`]
      set(key === 'position' ? 'PositionType' : name, word)
    } else {
      set(name, value)
    }
  }
}

/** A letter is about half as wide as high: near enough to tell where a text ends up. */
function measureText(view: View, style: Style, room: number): Size {
  const { value, placeholder, numberOfLines } = view.props
  const size = Number(style.fontSize ?? 14)
  const text = textOf(view) || String(value || placeholder || ' ')
  const widths = text.split('\n').map((line) => (line.length * size) / 2)
  const linesOf = (width: number) => Math.ceil(width / Math.max(room, size)) || 1
  const lines = widths.reduce((sum, width) => sum + linesOf(width), 0)
  const shown = Math.min(lines, Number(numberOfLines || lines))
  return {
    width: Math.min(room, Math.max(...widths)),
    height: shown * Number(style.lineHeight ?? size * 1.3),
  }
}

function build(view: View, nodes: Map<View, Node>, parent?: View): Node {
  const node = yoga.Node.create(config)
  nodes.set(view, node)
  const style = layoutStyleOf(view, parent)
  dress(node, style)
  if (textViews.includes(view.type)) {
    node.setMeasureFunc((width, mode) => {
      const size = measureText(view, style, mode === yoga.MEASURE_MODE_UNDEFINED ? Infinity : width)
      return mode === yoga.MEASURE_MODE_EXACTLY ? { ...size, width } : size
    })
  } else if (!view.type.startsWith('RNSVG')) {
    for (const child of view.children) {
      if (isView(child) && !isAway(child)) {
        node.insertChild(build(child, nodes, view), node.getChildCount())
      }
    }
  }
  return node
}

function layOut(root: View) {
  const nodes = new Map<View, Node>()
  const places = new Map<View, Place>()
  const top = build(root, nodes)
  top.calculateLayout(undefined, undefined)
  const read = (view: View, x: number, y: number) => {
    const node = nodes.get(view)
    if (!node) return
    const { left, top, width, height } = node.getComputedLayout()
    const end = top + height + node.getComputedMargin(yoga.EDGE_BOTTOM)
    places.set(view, { left, top, end, x: x + left, y: y + top, width, height })
    for (const child of view.children) if (isView(child)) read(child, x + left, y + top)
  }
  read(root, 0, 0)
  top.freeRecursive()
  return places
}

let places: Map<View, Place> | undefined
let hasChanged = false

const forgetPlaces = () => {
  places = undefined
}

/** To be called after each change that React makes. */
export function noteChange() {
  forgetPlaces()
  hasChanged = true
}

export function placesIn(root: View): Map<View, Place> {
  if (!places) {
    places = layOut(root)
    // A change asks for places before it is noted.
    queueMicrotask(forgetPlaces)
  }
  return places
}

/** Those since the last change, once. */
export function newPlacesIn(root: View): Map<View, Place> {
  const isNews = hasChanged
  hasChanged = false
  return isNews ? placesIn(root) : new Map()
}

type Fiber = { type: unknown; child: Fiber; return: Fiber | null; stateNode: View }
type Mounted = { _reactInternals: Fiber }

/** What the phones' views answer; the preset's stand-ins give none. */
export function measureLayout(
  this: Mounted,
  other: Mounted,
  tell: (x: number, y: number, width: number, height: number) => void,
) {
  const [own, from] = [this, other].map(({ _reactInternals }) => {
    let fiber = _reactInternals
    while (typeof fiber.type !== 'string') fiber = fiber.child
    const view = fiber.stateNode
    let root = view
    for (let above = fiber.return; above; above = above.return) {
      if (typeof above.type === 'string') root = above.stateNode
    }
    return placesIn(root).get(view)
  })
  if (own && from) tell(own.x - from.x, own.y - from.y, own.width, own.height)
}
