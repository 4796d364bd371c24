export type Maybe<Value> = Value | null | undefined

/** A record as the API sends it: any field may be missing or null. */
export type Loose<Fields> = { [Name in keyof Fields]?: Maybe<Fields[Name]> }
