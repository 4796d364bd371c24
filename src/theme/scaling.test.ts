import type * as Scaling from './scaling'

/** The scaling of a window that was `width` by `height` when the app started. */
function scalingIn(width: number, height: number, density: number): typeof Scaling {
  jest.resetModules()
  const { PixelRatio } = require('react-native')
  jest.spyOn(PixelRatio, 'get').mockReturnValue(density)
  const { device } = require('#/platform/device')
  device.window = { width, height }
  return require('./scaling')
}

test.each([
  { window: [375, 812, 3], width: 280, height: 60, font: [14, 16] },
  { window: [1080 / 2.625, 2277 / 2.625, 2.625], width: 307, height: 64, font: [15, 17] },
  { window: [360, 780, 3], width: 269, height: 58, font: [14, 16] },
  // Texts of a tablet grow as those of a window 450 wide.
  { window: [820, 1180, 2], width: 613, height: 87, font: [16, 18] },
  // 47.29 snaps to 47.5 first.
  { window: [320, 640, 2], width: 239, height: 48, font: [13, 15] },
])('sizes in a window of $window', ({ window, width, height, font }) => {
  const [across = 0, down = 0, density = 1] = window
  const { widthScale, heightScale, fontScale, scale } = scalingIn(across, down, density)
  expect(widthScale(280)).toBe(width)
  expect(heightScale(60)).toBe(height)
  expect([fontScale(14), fontScale(16)]).toEqual(font)
  expect(fontScale(16, 0)).toBe(16)
  expect(scale(24)).toBeCloseTo((24 * across) / 375)
})
