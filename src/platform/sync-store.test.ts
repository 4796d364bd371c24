import { syncStore } from './sync-store'

const mockKept = new Map([['consent', 'given']])
jest.mock('react-native-mmkv', () => ({
  createMMKV: () => ({
    getString: (key: string) => mockKept.get(key),
    remove: (key: string) => mockKept.delete(key),
    set() {
      throw new Error('Failed to set value')
    },
  }),
}))

test('what a full device refuses holds until it is removed', () => {
  syncStore.set('consent', 'withdrawn')
  expect(syncStore.getText('consent')).toBe('withdrawn')
  syncStore.remove('consent')
  expect(syncStore.getText('consent')).toBeUndefined()
})
