import { SendAgentAgencyAppraisalUseCase, SendAgentEnquiryUseCase } from './enquiry-use-cases'
import { EEnquiryFromPage } from './enums'

const toaster = { customToaster: jest.fn() }
const email = 'ann@example.com'

test.each([
  [{ success: true }, 2],
  [{}, 2],
  [{ success: false }, 0],
])('an enquiry and an appraisal answered %j count as %i leads', async (answer, leads) => {
  const send = async () => answer
  const track = jest.fn()
  await new SendAgentEnquiryUseCase({ sendAgentEnquiry: send }, toaster, {
    trackClickContactAgent: track,
  }).execute({
    firstName: 'Ann',
    lastName: 'Lee',
    email,
    enquiryType: 'Buying',
    enquiryFromPage: EEnquiryFromPage.agentProfile,
  })
  await new SendAgentAgencyAppraisalUseCase({ sendAgentAgencyAppraisal: send }, toaster, {
    trackSubmitFreeAppraisal: track,
  }).execute({
    FirstName: 'Ann',
    LastName: 'Lee',
    Email: email,
    IsPropertyOwner: 'false',
    Slug: '',
    Portal: 'res',
    e_c: 'Agent',
  })
  expect(track).toHaveBeenCalledTimes(leads)
})
