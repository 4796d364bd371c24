// Packages that reach for the phone as soon as they load.
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  get: async () => ({}),
  clearAll: async () => true,
}))
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('react-native-mmkv', () => ({
  createMMKV() {
    const values = new Map()
    const get = (key) => values.get(key)
    return {
      getString: get,
      getNumber: get,
      set: (key, value) => values.set(key, value),
      remove: (key) => values.delete(key),
    }
  },
}))
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
)
