import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { ServiceProvider } from '../contexts'
import type { ListingRecord, ListingSrResponse, ProjectRecord } from '../records'
import { diContainer } from '../registry'
import { StateManagementProvider, setStateManagementStrategy, useListingSrResponse } from '../state'
import { startValues } from '../state/values'
import { DeleteNoteUseCase, SaveNoteUseCase } from './note-use-cases'
import type { SaveNoteAnswer, ShortlistAnswer, ShortlistChange } from './records'
import { AddShortlistUseCase, RemoveShortlistUseCase } from './shortlist-use-cases'
import { useNote } from './useNote'
import { useShortlist } from './useShortlist'

const listing: ListingRecord = { id: 101, entityType: 'listing', note: 'Nice', noteId: 5 }
const project: ProjectRecord = {
  id: 7,
  entityType: 'project',
  properties: [{ id: 70 }, { id: 71 }],
}
const listingSrResponse: ListingSrResponse = {
  ...startValues.listingSrResponse,
  listings: [listing, project],
  pins: [
    { ...listing, isListing: true },
    { ...project, isListing: true },
  ],
  orbelProperties: { total: 1, data: [{ seoSlug: '1-low-street' }] },
}

const toast = jest.fn()
const track = jest.fn()
const handle401Error = jest.fn()
const shortlistAnswer = jest.fn<Promise<ShortlistAnswer>, [ShortlistChange]>()
const noteAnswer = jest.fn<Promise<SaveNoteAnswer>, unknown[]>()

const subscriberService = {
  addPropertyToShortlist: shortlistAnswer,
  removePropertyFromShortlist: shortlistAnswer,
  addNoteToProperty: noteAnswer,
  removeNoteFromListing: noteAnswer,
}
const toaster = { customToaster: toast }
const authorization = { handle401Error }
const analytics = { saveOrDeleteNoteTrackEvent: track }
const services: Record<string, unknown> = {
  AddShortlistUseCase: new AddShortlistUseCase(subscriberService, toaster, authorization),
  RemoveShortlistUseCase: new RemoveShortlistUseCase(subscriberService, toaster, authorization),
  SaveNoteUseCase: new SaveNoteUseCase(subscriberService, authorization, toaster, analytics),
  DeleteNoteUseCase: new DeleteNoteUseCase(subscriberService, authorization, toaster, analytics),
}

const wrapper = ({ children }: { children: ReactNode }) => (
  <StateManagementProvider type="context" initialData={{ listingSrResponse }}>
    <ServiceProvider>{children}</ServiceProvider>
  </StateManagementProvider>
)
const render = () =>
  renderHook(() => ({ ...useShortlist(), ...useNote(), response: useListingSrResponse() }), {
    wrapper,
  }).result

beforeAll(() => {
  setStateManagementStrategy('context')
  jest.spyOn(diContainer, 'get').mockImplementation((name) => services[name] as never)
})
beforeEach(() => jest.clearAllMocks())
afterAll(() => {
  setStateManagementStrategy('redux')
  jest.restoreAllMocks()
})

/** The items that carry the flag, by id or slug. */
function shortlisted({ listings, pins, orbelProperties }: ListingSrResponse) {
  const homes = [...listings, ...pins].flatMap((item) => [
    item,
    ...('properties' in item ? (item.properties ?? []) : []),
  ])
  const ids = homes.filter((home) => home.isShortListed).map((home) => home.id)
  const slugs = orbelProperties.data.filter((home) => home.isShortListed)
  return [...new Set([...ids, ...slugs.map((home) => home.seoSlug)])]
}

it.each<[ShortlistChange, (number | string)[]]>([
  [{ shortlistProperty: '101' }, [101]],
  [{ shortlistProperty: '1-low-street' }, ['1-low-street']],
  [{ projectId: 7 }, [7]],
  [{ projectId: '7' }, []],
  [{ projectId: 7, projectPropertiesId: 70 }, [70]],
])('marks what was shortlisted: %j', async (change, marked) => {
  shortlistAnswer.mockResolvedValue({ success: true, message: '' })
  const hook = render()
  await act(() => hook.current.executeAddShortlist(change))

  expect(shortlistAnswer).toHaveBeenCalledWith(change)
  expect(shortlisted(hook.current.response)).toEqual(marked)
  expect(toast.mock.calls).toEqual([['The listing has been added to your shortlist.', 'success']])
})

it.each([
  ['a refusal', async () => ({ success: false, message: 'Your shortlist is full' }), 'refusal'],
  ['a failure', () => Promise.reject({ message: 'Your shortlist is full' }), 'error'],
])('marks nothing after %s and gives its reason', async (_, answer, kind) => {
  shortlistAnswer.mockImplementation(answer)
  const hook = render()
  await act(() => hook.current.executeAddShortlist({ shortlistProperty: '101' }))

  expect(hook.current.response).toBe(listingSrResponse)
  expect(hook.current.loading).toBe(false)
  expect(toast.mock.calls).toEqual([['Your shortlist is full', kind]])
})

it('takes the note away with the shortlisted listing', async () => {
  shortlistAnswer.mockResolvedValue({ success: true, message: 'Gone' })
  const hook = render()
  await act(() => hook.current.executeRemoveShortlist({ shortlistProperty: '101' }))

  const [removed] = hook.current.response.listings
  expect(removed).toMatchObject({ isShortListed: false, note: '', noteId: 0 })
  expect(toast).toHaveBeenCalledWith('Gone', 'success')
})

const note = { note: 'Sunny', entityType: 'listing', eventCategory: 'Listings' } as const

it('keeps both of two notes that were saved from one drawing', async () => {
  noteAnswer.mockResolvedValue({ success: true, response: { subscriberShortlistListingId: 9 } })
  const hook = render()
  const { executeSaveNote } = hook.current
  await act(async () => {
    await Promise.all([
      executeSaveNote({ ...note, propertyId: 101 }),
      executeSaveNote({ ...note, propertyId: 7, childId: 70 }),
    ])
  })

  const saved = { isShortListed: true, note: 'Sunny', noteId: 9 }
  const { listings, pins } = hook.current.response
  for (const items of [listings, pins]) {
    expect(items[0]).toMatchObject(saved)
    expect(items[1]).toMatchObject({ id: 7, properties: [{ id: 70, ...saved }, { id: 71 }] })
    expect(items[1]).not.toHaveProperty('note')
  }
  const body = { note: 'Sunny', entityType: 'project', projectPropertiesId: 70 }
  expect(noteAnswer).toHaveBeenLastCalledWith(body, 7)
})

const wentWrong: [string, string] = ['Something went wrong!', 'refusal']

it.each<[SaveNoteAnswer, [string, string][]]>([
  [{ success: false, response: { subscriberShortlistListingId: 9 } }, [wentWrong]],
  [{ success: true, response: { subscriberShortlistListingId: 0 } }, [wentWrong]],
  [{ success: false, message: 'Too long' }, [['Too long', 'refusal']]],
])('saves no note after the answer %j', async (answer, toasts) => {
  noteAnswer.mockResolvedValue(answer)
  const hook = render()
  expect(await hook.current.executeSaveNote({ ...note, propertyId: 101 })).toBeUndefined()
  expect(hook.current.response).toBe(listingSrResponse)
  expect(toast.mock.calls).toEqual(toasts)
  expect(track).not.toHaveBeenCalled()
})

it('deletes a note, and leaves the listing on the shortlist', async () => {
  noteAnswer.mockResolvedValue({ success: true })
  const hook = render()
  const input = { noteId: 5, propertyId: 101, eventCategory: 'Listings', projectSlug: 'low-park' }
  await act(async () => {
    await hook.current.executeDeleteNote({ ...input, note: 'Nice', childNote: 'Near the lift' })
  })

  expect(hook.current.response.listings[0]).toMatchObject({ isShortListed: true, note: '' })
  expect(track.mock.calls.map(([, , text, label]) => [text, label])).toEqual([
    ['Nice', 'low-park'],
    ['Near the lift', '101'],
  ])
})
