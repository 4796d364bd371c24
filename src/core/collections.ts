/** A shallow copy without the named keys. */
export function removeObjectKeys<Item extends object, Key extends keyof Item>(
  record: Item,
  keys: readonly Key[],
): Omit<Item, Key> {
  const copy = { ...record }
  for (const key of keys) delete copy[key]
  return copy
}

/** A new record with the named keys only. */
export function filterObj<Item extends object, Key extends keyof Item>(
  keys: readonly Key[],
  record: Item,
): Pick<Item, Key> {
  const copy = {} as Pick<Item, Key>
  for (const key of keys) if (key in record) copy[key] = record[key]
  return copy
}

/** Removes what has no value from the record itself. */
export function cleanObject<Item extends object>(record: Item): Item {
  for (const key of Object.keys(record) as (keyof Item)[]) {
    if (record[key] === undefined || record[key] === null) delete record[key]
  }
  return record
}

/** Keeps the first record of each value that stands under the key. */
export function removeDuplicateObjectsFromArray<Item>(list: readonly Item[], key: keyof Item) {
  const seen = new Set<unknown>()
  return list.filter((item) => !seen.has(item[key]) && seen.add(item[key]))
}

export const isEqualArray = (a: readonly unknown[], b: readonly unknown[]) =>
  a.length === b.length && a.every((item, index) => item === b[index])
