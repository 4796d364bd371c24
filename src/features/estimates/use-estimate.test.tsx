import { act, renderHook } from '@testing-library/react-native'
import { getDisclaimer, getPriceEstimationDetail } from './estimate-detail'
import { useEstimate } from './use-estimate'

jest.mock('#/features/listing/use-loads', () => ({ useLoads: () => 0 }))
jest.mock('./estimate-analytics', () => ({ orbelDetailPageMatomo: jest.fn() }))
jest.mock('./estimate-detail', () => ({
  getPriceEstimationDetail: jest.fn(),
  getDisclaimer: jest.fn(),
  getLocationImage: async () => '',
}))
jest.mock('./estimate-picture', () => ({
  noPicture: {},
  fetchImage: async () => ({ src: 'home.png', type: 'KOR' }),
}))

test('an estimate shows before the texts of its partner have come', async () => {
  let send = () => {}
  const clDisclaimers = { partnerDisclaimersLogo: 'logo.png' }
  jest
    .mocked(getPriceEstimationDetail)
    .mockResolvedValue({ error: null, data: { seoSlug: 'home' } })
  jest.mocked(getDisclaimer).mockReturnValue(
    new Promise((resolve) => {
      send = () => resolve(clDisclaimers)
    }),
  )
  const { result } = renderHook(() => useEstimate('home'))
  await act(async () => {})
  expect(result.current).toMatchObject({
    estimate: { seoSlug: 'home' },
    picture: { src: 'home.png' },
  })
  await act(async () => send())
  expect(result.current.estimate).toEqual({ seoSlug: 'home', clDisclaimers })
})
