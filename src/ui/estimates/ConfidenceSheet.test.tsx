import { configureStore } from '@reduxjs/toolkit'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import type { PartnerDisclaimer } from '#/core/records'
import { get } from '#/shell/requests'
import { clDisclaimersReducer } from '#/shell/store/disclaimers-slice'
import { ConfidenceRatingsAssignedModel } from './ConfidenceSheet'

jest.mock('#/shell/requests', () => ({ get: jest.fn() }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('../text/RenderHtmlText', () => ({ RenderHtmlText: () => null }))

const level = (heading: string) => ({ heading, bodyText: 'Some words' })
const texts = {
  confidence: {
    highConfidence: level('High'),
    mediumConfidence: level('Medium'),
    lowConfidence: level('Low'),
  },
}

const open = (data: PartnerDisclaimer) =>
  render(
    <Provider store={configureStore({ reducer: { ClDisclaimers: clDisclaimersReducer } })}>
      <ConfidenceRatingsAssignedModel data={data} state="VIC" />
    </Provider>,
  )

beforeEach(() => jest.mocked(get).mockReset())

test('the texts that came with the page need no request', () => {
  open(texts)
  expect(screen.getByText('High confidence')).toBeTruthy()
  expect(get).not.toHaveBeenCalled()
})

test('an empty record counts as none, and a failed request can be tried again', async () => {
  jest
    .mocked(get)
    .mockRejectedValueOnce({ status: 503 })
    .mockResolvedValueOnce({ status: 200, data: { success: true, data: texts } })
  open({})
  await screen.findByText('This text could not be loaded.')
  fireEvent.press(screen.getByText('Try again'))
  await screen.findByText('High confidence')
  expect(jest.mocked(get).mock.lastCall?.[1]).toEqual({ pageType: 'orbelDetail', state: 'vic' })
})
