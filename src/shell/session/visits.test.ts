import type * as Visits from './visits'

const mockStored = new Map<string, string>()
jest.mock('#/platform/async-store', () => ({
  asyncStore: {
    get: async (key: string) => mockStored.get(key) ?? null,
    set: async (key: string, text: string) => mockStored.set(key, text),
  },
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

async function launch(time: number) {
  jest.setSystemTime(time)
  let visits: typeof Visits | undefined
  jest.isolateModules(() => {
    visits = require('./visits')
  })
  await visits?.setVisitCount()
  await visits?.setFirstVisitTimestamp()
  await visits?.setPrevVisitTimestamp()
  return [
    visits?.getVisitCount(),
    visits?.getFirstVisitTimestamp(),
    visits?.getPrevVisitTimestamp(),
  ]
}

test('the first launch counts from the second one on', async () => {
  jest.useFakeTimers()
  expect(await launch(1000)).toEqual([0, '1000', ''])
  expect(await launch(2000)).toEqual([2, '1000', '1000'])
  expect(await launch(3000)).toEqual([3, '1000', '2000'])
})
