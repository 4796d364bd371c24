import { post } from '#/shell/requests'
import { emailAgent } from './listing-enquiries'

jest.mock('#/shell/requests', () => ({ post: jest.fn() }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/analytics/visitor-record', () => ({
  getAnalyticsRecord: async () => undefined,
  transformAnalyticsRecord: () => null,
}))

const fields = {
  listingId: 7,
  saleMethod: 'Sale',
  firstName: 'Ann',
  lastName: 'Lee',
  email: 'ann@example.com',
}

const state = { login: { profile: { subscriberId: 1 } } }
const send = (more: object) =>
  emailAgent({ ...fields, ...more })(jest.fn(), () => state as never, undefined)

test.each([
  [200, { success: true }, { kind: 'sent' }],
  [200, {}, { kind: 'sent' }],
  [201, { success: true }, { kind: 'failed', text: 'Unable to send enquiry' }],
  [200, { success: false }, { kind: 'refused', text: 'Something went wrong!' }],
  [200, { success: false, message: 'Later', toastMsg: 'Shut' }, { kind: 'refused', text: 'Shut' }],
])('an answer %i %j comes to %j', async (status, data, outcome) => {
  jest.mocked(post).mockResolvedValueOnce({ status, data })
  expect((await send({})).payload).toEqual(outcome)
})

test('sends what was filled in and nothing else', async () => {
  jest.mocked(post).mockResolvedValue({ status: 200, data: { success: true } })
  const sent = () => JSON.parse(JSON.stringify(jest.mocked(post).mock.lastCall?.[1]))
  const always = {
    ...fields,
    emailType: 'listingInquiry',
    EnquiryFromPage: 'Listing Detail Page-Enquire Form',
  }
  await send({ messageText: '', phone: '' })
  expect(sent()).toEqual(always)
  await send({ messageText: 'Hello', phone: '0491 570 156' })
  expect(sent()).toEqual({ ...always, message: 'Hello', phoneNumber: '0491570156' })
})
