import type { AuctionAlertSuburb } from '#/core/records'
import { setAuctionSuburbs } from '#/features/home/home-slice'
import { store } from '#/shell/store'
import { addSuburb, removeAuctionSuburb } from './search-and-alert-slice'

type Suburbs = AuctionAlertSuburb[]
type Change = (suburbs: Suburbs) => Suburbs

const chosen = () => store.getState().Home.SavedSearch.subAucResults
const without = (suburbs: Suburbs, id: number) =>
  suburbs.filter(({ locationId }) => locationId !== id)

/**
 * Sends changes of the auction suburbs one after the other. A removal names all that stay, so it has
 * to know what became of every change before it.
 */
export function createSuburbChanges() {
  const pending: Change[] = []
  let last = Promise.resolve()

  const enqueue = (change: Change, send: (changed: Suburbs) => Promise<unknown>) => {
    pending.push(change)
    last = last.then(async () => {
      // The next change cannot wait for the list to be read again, which may also fail.
      if (await send(change(chosen()))) store.dispatch(setAuctionSuburbs(change(chosen())))
      pending.shift()
    })
    return last
  }

  return {
    /** The chosen suburbs as they will be once everything is sent. */
    expected: () => pending.reduce((suburbs, change) => change(suburbs), chosen()),

    add: (suburb: AuctionAlertSuburb) =>
      enqueue(
        (suburbs) => [...without(suburbs, suburb.locationId), suburb],
        () => store.dispatch(addSuburb(suburb.locationId)).unwrap(),
      ),

    remove: (id: number) =>
      enqueue(
        (suburbs) => without(suburbs, id),
        (kept) =>
          store.dispatch(removeAuctionSuburb(kept.map(({ locationId }) => locationId))).unwrap(),
      ),
  }
}
