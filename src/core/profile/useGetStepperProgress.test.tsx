import { act, renderHook } from '@testing-library/react-native'
import { getStepperProgress } from './stepper-progress'
import { useGetStepperProgress } from './useGetStepperProgress'

const ada = { firstName: 'Ada', lastName: 'L', email: 'a@b.c' }
const settled = { ...ada, state: 'VIC', subscriberSituations: [] }

test.each([
  [{ ...settled, lastName: '' }, { incomeDetails: { incomeAmount: 1 } }, 'Step 1/3', undefined],
  [ada, {}, 'Step 2/3', undefined],
  [settled, { incomeDetails: { incomeAmount: 0 } }, 'Step 2 completed', 1],
  [ada, { incomeDetails: { totalSavingsAmount: 5 } }, 'Finance saved', 0],
  [
    { ...settled, state: '', isOutsideAus: true },
    { preApprovalDetails: { id: 3 } },
    'Step 3/3',
    undefined,
  ],
])('%j with %j is at "%s"', (profile, finances, title, tab) => {
  const progress = getStepperProgress(profile, finances)
  expect(progress.title.startsWith(title)).toBe(true)
  expect(progress.navigateTo?.stepId).toBe(tab)
  expect(Boolean(progress.link)).toBe(tab !== undefined)
})

/** Ends the requests, oldest first. */
const mockAnswers: ((body: object) => void)[] = []
const mockShared = {
  configService: { getApiPaths: () => ({}) },
  toasterService: { customToaster: () => {} },
  httpService: { get: () => new Promise((resolve) => mockAnswers.push(resolve)) },
}
jest.mock('../contexts', () => ({ useSharedService: () => mockShared }))

const answer = (index: number, body: object) => act(async () => mockAnswers[index]?.(body))

test('an older answer does not replace a newer one, nor does a refusal', async () => {
  const { result } = renderHook(useGetStepperProgress)
  await act(async () => {
    result.current.refetch()
  })
  await answer(1, { success: true, data: ada })
  await answer(2, { success: true })
  await answer(0, { success: true, data: settled })
  await answer(3, { success: true })
  expect(result.current).toMatchObject({ profileData: ada, financeData: {}, isLoading: false })

  await act(async () => {
    result.current.refetch()
  })
  await answer(4, { success: true, data: settled })
  await answer(5, { success: false })
  expect(result.current).toMatchObject({ profileData: ada, isLoading: false })
})
