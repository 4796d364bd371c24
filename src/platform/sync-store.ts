import { createMMKV } from 'react-native-mmkv'

const storage = createMMKV()

/** What a full device has refused: the user goes on with it, and only the next visit does without. */
const unkept = new Map<string, string | number>()

/** Values kept on the device across launches and read without waiting. */
export const syncStore = {
  getText: (key: string): string | undefined =>
    unkept.get(key)?.toString() ?? storage.getString(key),
  getNumber: (key: string): number | undefined =>
    unkept.has(key) ? Number(unkept.get(key)) : storage.getNumber(key),
  set(key: string, value: string | number): void {
    unkept.delete(key)
    try {
      storage.set(key, value)
    } catch {
      unkept.set(key, value)
    }
  },
  remove(key: string): void {
    unkept.delete(key)
    storage.remove(key)
  },
}
