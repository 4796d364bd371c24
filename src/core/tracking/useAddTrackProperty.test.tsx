import { act, renderHook } from '@testing-library/react-native'
import { SharedContext } from '../contexts'
import type { TrackPropertyRequest, TrackPropertyStatus } from './records'
import { useAddTrackProperty } from './useAddTrackProperty'

const request: TrackPropertyRequest = {
  sendNotification: true,
  gnafId: 'GAVIC1',
  trackingType: 'property',
  propertyRelationship: 'I rent at this property',
  e_c: 'Orbel',
}

const tracked = { trackId: 7, gnafId: 'GAVIC1', propertyRelationship: request.propertyRelationship }
const tooMany =
  'FOLLOW allows you to track your top 15 properties. Would you like to update your preferences?'
const already =
  "Good news! You're already tracking this home. Check it under the 'My Properties' list."

test.each([
  [
    'a new home is tracked',
    { success: true, data: { trackId: 7 } },
    { status: tracked, toasts: ["You're now tracking this property"] },
  ],
  ['the limit opens a dialog', { success: true, data: tooMany }, { isLimitReached: true }],
  [
    'a tracked home is told of and left as it is',
    { success: true, data: already },
    { toasts: [already] },
  ],
  ['a refusal gives its reason', { success: false, data: {}, message: 'No' }, { refusal: 'No' }],
  ['an empty answer is a failure', {}, { refusal: 'Something went wrong, Try again later!' }],
])('%s', async (_what, answer, expected) => {
  const toasts: string[] = []
  const services = {
    httpService: { post: async () => answer },
    configService: { getApiPaths: () => ({ trackProperty: 'track' }) },
    toasterService: { customToaster: (text: string) => toasts.push(text) },
  }
  let status: TrackPropertyStatus | undefined
  const setTrackPropertyStatus = (changed: TrackPropertyStatus) => {
    status = changed
  }
  const { result } = renderHook(() => useAddTrackProperty({ setTrackPropertyStatus }), {
    wrapper: ({ children }) => <SharedContext value={services as never}>{children}</SharedContext>,
  })
  let refusal: string | undefined
  await act(async () => {
    refusal = await result.current.addTrackProperty(request)
  })
  expect({
    refusal,
    toasts,
    status,
    isLimitReached: result.current.isUpdateYourPreferencesModalOpen,
  }).toEqual({
    refusal: undefined,
    toasts: [],
    status: undefined,
    isLimitReached: false,
    ...expected,
  })
})
