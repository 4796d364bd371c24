/*
 * Takes the `useFeedback` hook through a rating and a comment, once with comments enabled and once
 * without. The mocked container supplies the feedback service, so it has to be set up before the
 * hook renders.
 */
import { act, renderHook } from '@testing-library/react-native'
import { SharedServiceProvider } from '../contexts'
import { diContainer } from '../registry'
import { useFeedback } from './useFeedback'

const submitFeedbackToAPI = jest.fn(async (_body: object) => ({ success: true, data: { id: 3 } }))
const submitCommentToAPI = jest.fn(async (_body: object) => ({ success: true }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

it.each([true, false])('stays after a rating as long as a comment may follow: %s', async (may) => {
  const entry = { id: 7, feedbackType: 'stars', isCommentEnabled: may }
  const feedbackService = {
    getConfigForPage: async () => entry,
    saveFeedbackSubmission: jest.fn(),
    submitFeedbackToAPI,
    submitCommentToAPI,
  }
  jest.spyOn(diContainer, 'get').mockReturnValue(feedbackService as never)
  const page = { pagePath: '/buy', analytics: { VisitorId: 'v1', UserId: '' } }
  const { result } = renderHook(() => useFeedback(page), { wrapper: SharedServiceProvider })
  // Lets the promise for the entry settle, since the hook shows the widget only in its `then`.
  await act(async () => undefined)
  expect(result.current.showFeedback).toBe(true)

  await act(() => result.current.onSubmitFeedback(4))
  // The empty `UserId` of the page must leave the key out, not send it empty.
  expect(submitFeedbackToAPI.mock.lastCall?.[0]).not.toHaveProperty('subscriberId')
  expect(feedbackService.saveFeedbackSubmission).toHaveBeenCalledWith(7, '/buy')
  act(() => jest.advanceTimersByTime(2000))
  // With comments enabled no reset was started, so the two seconds change nothing.
  expect(result.current.showFeedback).toBe(may)

  await act(() => result.current.onSubmitComment('Good'))
  act(() => jest.advanceTimersByTime(2000))
  expect(result.current.showFeedback).toBe(false)
  // Without comments the reset has already cleared the answer and its id, so the hook sends
  // nothing.
  expect(submitCommentToAPI.mock.calls).toEqual(may ? [[{ id: 3, comment: 'Good' }]] : [])
  // Both cases share this mock, so its calls are emptied before the next case counts them.
  submitCommentToAPI.mockClear()
})
