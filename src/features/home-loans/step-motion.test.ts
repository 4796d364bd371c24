import { getCurrentStep, getRowOffset, getSectionHeight } from './step-motion'

test.each([
  [800, 540],
  [600, 490],
])('in a window %d high a step is %d high', (windowHeight, height) => {
  expect(getSectionHeight(windowHeight)).toBe(height)
})

test.each([
  [0, 0],
  [269, 0],
  [270, 1],
  [4000, 4],
])('scrolled by %d the user is at step %d', (scrolled, step) => {
  expect(getCurrentStep(scrolled, 540, 5)).toBe(step)
})

test.each([
  [1, 5, 0],
  [2, 5, 210],
  [3, 5, 390],
  [4, 5, 540],
  [2, 3, 180],
])('at step %d of %d the row has moved by %d', (step, steps, offset) => {
  expect(getRowOffset(step, steps, 360)).toBeCloseTo(offset)
})
