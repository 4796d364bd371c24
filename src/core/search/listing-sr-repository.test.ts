import type { ApiPaths, ConfigPort, HttpBody, HttpPort } from '../ports'
import { ListingSrRepositoryImpl } from './listing-sr-repository'

it('rejects a failed search, and tells of a failed enquiry', async () => {
  const post = jest.fn((_request: HttpBody) => Promise.reject({ status: 500 }))
  const paths: Partial<ApiPaths> = { listingsByBBox: 'by-bbox', sentInquiryToAgent: 'enquiry' }
  const repository = new ListingSrRepositoryImpl(
    { post } as Partial<HttpPort> as HttpPort,
    { getApiPaths: () => paths } as ConfigPort,
  )

  const body = { saleMethod: ['Sale'] }
  await expect(repository.getListingsByGridIds(body)).rejects.toEqual({ status: 500 })
  expect(post).toHaveBeenLastCalledWith({ path: 'by-bbox', body })
  await expect(repository.postEnquiryToAgent(body)).resolves.toEqual({
    success: false,
    err: { status: 500 },
  })
})
