import type { StoragePort } from './ports'

type Reader = Pick<StoragePort, 'getItem'>

/** A stored text that does not parse must not fail every later search or form. */
function read(storage: Reader, key: string): unknown {
  const text = storage.getItem(key)
  try {
    return text ? JSON.parse(text) : undefined
  } catch {
    return undefined
  }
}

/** The stored record, or nothing when there is none that can be read. */
export function readStoredRecord<Item extends object>(
  storage: Reader,
  key: string,
): Partial<Item> | undefined {
  const value = read(storage, key)
  const isRecord = typeof value === 'object' && value !== null && !Array.isArray(value)
  return isRecord ? value : undefined
}

/** The stored list, or an empty one when there is none that can be read. */
export function readStoredList<Item>(storage: Reader, key: string): Item[] {
  const value = read(storage, key)
  return Array.isArray(value) ? value : []
}
