import { createMMKV } from 'react-native-mmkv'

const storage = createMMKV()

/** Values kept on the device across launches and read without waiting. */
export const syncStore = {
  getText: (key: string): string | undefined => storage.getString(key),
  getNumber: (key: string): number | undefined => storage.getNumber(key),
  set: (key: string, value: string | number): void => storage.set(key, value),
  remove: (key: string): void => {
    storage.remove(key)
  },
}
