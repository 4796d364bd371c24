// Starts the app from its entry file, and uses it as somebody who holds the phone.
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { throwFaults } from './faults'
import { loadEngine, measureLayout, noteChange, type View } from './layout'
import { findMisplaced } from './misplaced'
import { connectToSandbox, openRequests } from './network'
import { type Cause, preparePhone } from './phone'
import { endTimers, pause } from './timers'
import { findBareTexts, fire, layOutNewViews, shownViews, wordsOf } from './views'

export type Words = string | RegExp

/** A wait is given up after so many looks at an app that does nothing, however long they take. */
const MOST_IDLE_LOOKS = 600
const LONGEST_WAIT = 300_000

/** The window that the app is drawn in. */
const root: View = { type: 'Window', props: {}, children: [] }
let unmount: (() => void) | undefined
let navigation: NavigationContainerRef<ParamListBase> | undefined

/** The routes that the app's navigators have, and those that have been seen. */
export const routes = { known: new Set<string>(), seen: new Set<string>() }

/** A cold start: nothing is left of an earlier run but what it has stored. */
export async function startApp(cause: Cause = {}) {
  await loadEngine()
  stopApp()
  jest.resetModules()
  // Updates come when they come, as on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
  preparePhone(cause)
  connectToSandbox()
  require('react-native').View.prototype.measureLayout = measureLayout
  jest.doMock('@react-navigation/native', () => {
    const real = jest.requireActual('@react-navigation/native')
    navigation = real.createNavigationContainerRef()
    return { __esModule: true, ...real, createNavigationContainerRef: () => navigation }
  })

  const registered = jest.spyOn(require('react-native').AppRegistry, 'registerComponent')
  require('../index')
  const [, getApp] = registered.mock.calls.find(([name]) => name === 'KorMobileApp') ?? []
  if (typeof getApp !== 'function') throw new Error('The app has not registered under its name')

  const { createElement, Profiler } = require('react')
  const { create } = require('react-test-renderer')
  const renderer = create(null, { unstable_isConcurrent: true })
  renderer.unstable_flushSync(() => renderer.update(createElement('Window')))
  // Openly the renderer gives only copies of its views, at a price too high for every look.
  root.children = [renderer.root._fiber.stateNode]
  const app = createElement(Profiler, { id: 'app', onRender: noteChange }, createElement(getApp()))
  renderer.update(createElement('Window', {}, app))
  unmount = () => renderer.unstable_flushSync(() => renderer.unmount())
}

export function stopApp() {
  unmount?.()
  unmount = undefined
  openRequests.clear()
  endTimers()
}

/**
 * Lets the app run until `find` gives something, which is told for how many looks the app has done
 * nothing. Any fault on the way ends the wait.
 */
export async function until<Found>(
  what: string,
  find: (idleLooks: number) => Found | undefined | false,
) {
  const end = Date.now() + LONGEST_WAIT
  for (let idleLooks = 0; ; idleLooks++) {
    const isIdle = await pause(50)
    findBareTexts(root)
    throwFaults()
    const hasGrown = layOutNewViews(root)
    if (!isIdle || hasGrown || openRequests.size > 0) idleLooks = 0
    const found = !hasGrown && find(idleLooks)
    if (found) return found
    if (idleLooks > MOST_IDLE_LOOKS || Date.now() > end) {
      const shown = [...new Set(shownViews(root).flatMap(wordsOf))].join(' | ')
      throw new Error(`Waited in vain for ${what}. "${routeName()}" shows: ${shown}`)
    }
  }
}

const routeName = () => (navigation?.isReady() ? navigation.getCurrentRoute()?.name : undefined)

const says = (view: View, wanted: Words) =>
  wordsOf(view).some((words) =>
    typeof wanted === 'string' ? words === wanted : wanted.test(words),
  )

/** Waits until nothing has been asked for or drawn for a while: answers bring requests. */
export const settle = () => until('the app to come to rest', (idleLooks) => idleLooks > 3)

/** Waits for the route with these words on it, and for all that it loads. */
export async function see(route: string, words: Words) {
  const isThere = () => routeName() === route && shows(words)
  await until(`"${route}" with ${words}`, isThere)
  await settle()
  await until(`"${route}" to keep ${words}`, isThere)
  if (shows('Try again')) throw new Error(`A part of "${route}" has failed`)
  routes.seen.add(route)
  noteRoutes(navigation?.getRootState())
  const misplaced = findMisplaced(root)
  if (misplaced.length > 0) throw new Error(`On "${route}":\n${misplaced.slice(0, 9).join('\n')}`)
}

type State = { routeNames?: string[]; routes: { name: string; state?: State }[] }

function noteRoutes(state: State | undefined) {
  for (const name of state?.routeNames ?? []) routes.known.add(name)
  for (const route of state?.routes ?? []) {
    // A navigator inside another is seen by its screens.
    if (route.state) routes.seen.add(route.name)
    noteRoutes(route.state)
  }
}

/** The last view with the handler that says the words, or holds a view that does. */
const findWith = (handler: string, words: Words) =>
  until(`something with ${handler} that says ${words}`, () =>
    shownViews(root)
      .filter(({ props }) => typeof props[handler] === 'function')
      .filter((view) => shownViews(view).some((inner) => says(inner, words)))
      .pop(),
  )

export async function press(words: Words) {
  const view = await findWith('onClick', words)
  fire(view, 'onClick', {
    nativeEvent: {},
    persist() {},
    preventDefault() {},
    stopPropagation() {},
  })
}

export async function type(field: Words, text: string) {
  fire(await findWith('onChangeText', field), 'onChangeText', text)
  await settle()
}

export const shows = (words: Words) => shownViews(root).some((view) => says(view, words))

export const hasView = (type: string) => shownViews(root).some((view) => view.type === type)

export function navigate(route: string, params?: object) {
  navigation?.navigate(route, params)
}

/** Back to the home screen, with nothing else open. */
export async function goHome() {
  navigation?.resetRoot({ routes: [{ name: 'appStackTab' }] })
  await until('the home screen', () => routeName() === 'HomeScreen' && openRequests.size === 0)
}
