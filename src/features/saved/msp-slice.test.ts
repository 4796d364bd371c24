import { configureStore } from '@reduxjs/toolkit'
import { provideStore, store } from '#/shell/store'
import {
  addFriendsEmailAddress,
  getFriendsList,
  mspReducer,
  removeFriend,
  sendFriendsInvitation,
  setFilteredFriendsList,
  updateFriendsListing,
} from './msp-slice'

const mockToasts: unknown[][] = []
jest.mock('#/shell/toasts', () => ({
  handleToast: (...toast: unknown[]) => mockToasts.push(toast),
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/analytics/visitor-record', () => ({
  getAnalyticsRecord: jest.fn(),
  transformAnalyticsRecord: jest.fn(),
}))

let mockAnswer: { status: number; data: object }
const mockRequests: unknown[][] = []
const mockRequest = async (address: string, detail: unknown) => {
  mockRequests.push([address.split('/').at(-1), detail])
  return mockAnswer.status > 201 ? Promise.reject({ status: mockAnswer.status }) : mockAnswer
}
jest.mock('#/shell/requests', () => ({
  get: (...args: [string, unknown]) => mockRequest(...args),
  post: (...args: [string, unknown]) => mockRequest(...args),
}))

const ann = { sfid: 12, firstName: 'Ann' }
const ben = { sfid: '34', firstName: 'Ben' }
const state = () => store.getState().MSP
const answer = (data: unknown, status = 200) => {
  mockAnswer = { status, data: { data } }
}

beforeEach(async () => {
  provideStore(
    configureStore({
      reducer: {
        MSP: mspReducer,
        login: () => ({ profile: { token: 'ours', subscriberId: 7 } }),
      },
    }) as unknown as Parameters<typeof provideStore>[0],
  )
  answer([ann, ben])
  await store.dispatch(getFriendsList())
  mockToasts.length = 0
  mockRequests.length = 0
})

test('the filter asks for the ticked friends, and for none without a tick', async () => {
  const homes = { listings: [{ id: 1 }], orbelProperty: [] }
  answer(homes)
  await store.dispatch(updateFriendsListing())
  expect(mockRequests).toEqual([['friends-properties', 'filterBy%5B%5D=12&filterBy%5B%5D=34']])

  for (const friend of [ann, ben]) store.dispatch(setFilteredFriendsList(friend))
  await store.dispatch(updateFriendsListing())
  expect(mockRequests).toHaveLength(1)
  expect(mockToasts.at(-1)).toEqual(['Please select at least one option', false])
  expect(state().friendsProperties).toEqual(homes)
})

test('a friend counts as removed only when the back end says so', async () => {
  mockAnswer = { status: 200, data: { success: false, data: [ann, ben] } }
  await store.dispatch(removeFriend(12))
  expect(mockRequests[0]).toEqual(['delete-invitations', { friendId: [12] }])
  expect(mockToasts).toEqual([['Something went wrong, please try again!', false]])
})

test.each([
  [{}, ['Invite sent successfully'], []],
  [{ success: false }, ['Something went wrong, please try again!', false], ['ann@example.com']],
])('an invitation answered with %j', async (data, toast, kept) => {
  store.dispatch(addFriendsEmailAddress('ann@example.com'))
  mockAnswer = { status: 200, data }
  await store.dispatch(sendFriendsInvitation())
  expect([mockToasts, state().addFriendEmailAddresses]).toEqual([[toast], kept])
})
