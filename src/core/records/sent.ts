import { EToastMsg } from '../enums'

/** A record as the back end sends it: any member may be missing, however deep. */
export type Sent<Whole> = Whole extends readonly (infer Entry)[]
  ? Sent<Entry>[]
  : Whole extends object
    ? { [Name in keyof Whole]?: unknown extends Whole[Name] ? unknown : Sent<Whole[Name]> }
    : Whole

/** The entries that have the members without which they cannot be shown; a missing list is empty. */
export const entriesWith = <Entry extends object, Name extends keyof Entry>(
  list: readonly Entry[] | undefined,
  ...names: Name[]
) =>
  (list ?? []).filter((entry): entry is Entry & { [Given in Name]-?: NonNullable<Entry[Given]> } =>
    names.every((name) => entry[name] !== undefined && entry[name] !== null),
  )

/** For lists that are drawn by these keys: a row of an entry that came twice would never leave. */
export function withoutRepeats<Entry>(
  list: readonly Entry[],
  keyOf: (entry: Entry) => string | number,
): Entry[] {
  const keys = list.map(keyOf)
  return list.filter((entry, index) => keys.indexOf(keyOf(entry)) === index)
}

/** An answer without any data is a failure, not "nothing found". */
export function given<Data>(data: Data | undefined): Data {
  if (data === undefined) throw new Error(EToastMsg.somethingWrong)
  return data
}

/** A record without a single member is none: its page would state zeros and blanks as facts. */
export const unlessEmpty = <Data extends object>(
  data: Data | null | undefined,
): Data | undefined =>
  data && (Array.isArray(data) || Object.values(data).some((value) => value !== null))
    ? data
    : undefined
