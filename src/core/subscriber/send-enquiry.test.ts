import { SendEnquiryUseCase } from './send-enquiry-use-case'

const laterText = 'Something went wrong, Try again later!'

it.each([
  [{ success: true }, 'success', 'Enquiry sent successfully!'],
  [{}, 'success', 'Enquiry sent successfully!'],
  [{ success: false, message: 'This listing is sold' }, 'refusal', 'This listing is sold'],
  [{ success: false, err: { status: 500 } }, 'error', laterText],
])('tells whether the enquiry was sent by the answer %j', async (answer, kind, text) => {
  const postEnquiryToAgent = jest.fn(async (_body: object) => answer)
  const customToaster = jest.fn()
  const useCase = new SendEnquiryUseCase({ postEnquiryToAgent }, { customToaster })
  const result = await useCase.execute({
    data: { firstName: ' Ann ', lastName: 'Low', email: 'ann@example.com ', checkbox: ['price'] },
    emailType: 'enquiry',
    listingId: '101',
    enquiryFrom: 'listing',
    analyticsData: { visitorId: 'v1' },
  })

  expect(result).toBe(kind === 'success')
  expect(customToaster).toHaveBeenCalledWith(text, kind)
  const [body] = postEnquiryToAgent.mock.calls[0] ?? []
  expect(body).toMatchObject({ listingId: 101, firstName: 'Ann', email: 'ann@example.com' })
  expect(body).toMatchObject({ price: true, analytics: { VisitorId: 'v1' } })
  expect(body).not.toHaveProperty('phoneNumber')
})
