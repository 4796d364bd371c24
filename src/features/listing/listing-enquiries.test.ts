import { post } from '#/shell/requests'
import { emailAgent } from './listing-enquiries'

jest.mock('#/shell/requests', () => ({ post: jest.fn() }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/ui/visitor-record', () => ({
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
  [200, { success: true }, 'fulfilled', 'Data Sent Successfully'],
  [201, { success: true }, 'rejected', 'Unable to send enquiry'],
  [200, { success: false }, 'rejected', 'Unable to send enquiry'],
  [200, { message: 'Try later', toastMsg: 'Closed' }, 'rejected', 'Closed'],
])('an answer %i %j is %s with "%s"', async (status, data, outcome, payload) => {
  jest.mocked(post).mockResolvedValueOnce({ status, data })
  expect(await send({})).toMatchObject({ meta: { requestStatus: outcome }, payload })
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
