import type { CompareEntry } from '../records'

const MAX_COMPARED = 10

/** What keeps a home out of the compare list. */
export const ComparePropertyService = {
  isPropertyExist: <Item extends Pick<CompareEntry, 'id'>>(
    compared: readonly Item[],
    home: Pick<CompareEntry, 'id'>,
  ): Item | undefined => compared.find(({ id }) => String(id) === String(home.id)),

  compareLimitExhausted: (compared?: readonly unknown[]): boolean =>
    (compared?.length ?? 0) >= MAX_COMPARED,
}
