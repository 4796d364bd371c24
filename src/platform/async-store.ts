import AsyncStorage from '@react-native-async-storage/async-storage'

/** Texts kept on the device across launches. Every operation rejects when the device refuses it. */
export const asyncStore = {
  /** The text, or null where none is kept. */
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),

  async getMany<Key extends string>(keys: readonly Key[]): Promise<Record<Key, string | null>> {
    return Object.fromEntries(await AsyncStorage.multiGet(keys)) as Record<Key, string | null>
  },
  setMany: (texts: Record<string, string>): Promise<void> =>
    AsyncStorage.multiSet(Object.entries(texts)),
  removeMany: (keys: readonly string[]): Promise<void> => AsyncStorage.multiRemove(keys),
}
