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
  (list ?? []).filter((entry): entry is Entry & Required<Pick<Entry, Name>> =>
    names.every((name) => entry[name] !== undefined),
  )
