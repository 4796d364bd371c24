import { Extrapolation, interpolate } from 'react-native-reanimated'

/** Of the circle around a step's number. */
export const circleSize = 44

/** A step fills what the window leaves beside the steps' numbers, up to a point. */
export const getSectionHeight = (windowHeight: number): number => Math.min(windowHeight - 110, 540)

/** Values before, at and after a step's place, which pass into each other as the user scrolls. */
export function aroundStep(
  scrolled: number,
  index: number,
  height: number,
  [before, at, after]: readonly [number, number, number],
): number {
  'worklet'
  const place = index * height
  const places = [place - height / 2, place, place + height / 2]
  return interpolate(scrolled, places, [before, at, after], Extrapolation.CLAMP)
}

/** From 0 while the step is in place to 1 once it has been passed. */
export function getCompleted(scrolled: number, index: number, height: number): number {
  'worklet'
  const place = index * height
  return interpolate(scrolled, [place, place + 0.4 * height], [0, 1], Extrapolation.CLAMP)
}

export function getCurrentStep(scrolled: number, height: number, steps: number): number {
  'worklet'
  return Math.min(steps - 1, Math.max(0, Math.round(scrolled / height)))
}

/** How far the row of numbers moves to keep a step in view; two steps are as wide as the window. */
export function getRowOffset(step: number, steps: number, windowWidth: number): number {
  'worklet'
  if (step <= 1) return 0
  const column = windowWidth / 2
  const most = Math.max(0, column * steps - windowWidth)
  return Math.min(most, Math.max(0, step * column + column / 2 - windowWidth / 1.5))
}
