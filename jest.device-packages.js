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

/** A busy machine takes longer than the library's second to draw a screen. */
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native')
  library.configure({ asyncUtilTimeout: 20_000 })
  return library
})
