/*
 * Checks the suggestions slice through a real store, with the request function replaced so that a
 * test decides when and in which order answers arrive. Requests wait in one array shared by the
 * tests, so a test that sends any has to call `setUp` first, which empties the array and builds a
 * fresh store.
 */
import { configureStore } from '@reduxjs/toolkit'
import {
  findAgentReducer,
  getFindAgentSearchResult,
  transformAuctionSearch,
  updateAgentSearch,
} from './find-agent-slice'

type Answer = { status: number; data: unknown }

/** Requests wait here until a test answers them. */
const mockSent: ((answer: Answer) => void)[] = []
// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names begin with `mock`. The array is not touched until `get` runs, by which time it exists.
jest.mock('#/shell/requests', () => ({
  get: () => new Promise((answer) => mockSent.push(answer)),
}))

const agent = { id: 7, _id: 7, displayText: 'Mia Quorn' }
const answerOf = (displayText: string): Answer => ({
  status: 200,
  data: { data: { agents: [{ ...agent, displayText }] } },
})

function setUp() {
  mockSent.length = 0
  const store = configureStore({ reducer: { findAgent: findAgentReducer } })
  const shown = () =>
    store
      .getState()
      .findAgent.uiSearch.flatMap(({ data }) => data.map(({ displayText }) => displayText))
  return { store, shown }
}

test('an answer for an older text does not replace that for a newer one', async () => {
  const { store, shown } = setUp()
  const older = store.dispatch(getFindAgentSearchResult('mi'))
  const newer = store.dispatch(getFindAgentSearchResult('mia'))
  // Index 1 is the newer request. It is answered first, so the answer at index 0 arrives with an
  // outdated request id.
  mockSent[1]?.(answerOf('Mia Quorn'))
  await newer
  mockSent[0]?.(answerOf('Milo Ormsley'))
  await older
  expect(shown()).toEqual(['Mia Quorn'])
})

test('suggestions that were emptied stay away, and a single letter asks for none', async () => {
  const { store, shown } = setUp()
  const request = store.dispatch(getFindAgentSearchResult('mia'))
  // Emptying the list also clears the id of the awaited request, so the answer below no longer
  // matches.
  store.dispatch(updateAgentSearch([]))
  mockSent[0]?.(answerOf('Mia Quorn'))
  await request
  await store.dispatch(getFindAgentSearchResult('m'))
  expect(shown()).toEqual([])
  // The one request is that for 'mia'; 'm' returned before reaching `get`.
  expect(mockSent).toHaveLength(1)
})

test('each kind that has suggestions is a section', () => {
  const place = { locationId: 3, displayText: 'Milton, QLD 4064' }
  expect(transformAuctionSearch({ agents: [agent], agencies: [], locations: [place] })).toEqual([
    { title: 'Location', data: [{ ...place, type: 'SUBURB' }] },
    { title: 'Agent', data: [{ ...agent, type: 'AGENT' }] },
  ])
})
