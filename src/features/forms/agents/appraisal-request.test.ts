import {
  type AppraisalValues,
  getAgentAgencyAppraisal,
  getAppraisalDimensions,
  getOrbelAppraisal,
} from './appraisal-request'

const values: AppraisalValues = {
  firstName: 'Ann',
  lastName: 'Lee',
  email: 'ann@example.com',
  phone: '',
  address: { address: '1 High St', seoSlug: 'high' },
  isPropertyOwner: 'false',
}
const agency = { id: 5, name: 'Marlow', state: 'VIC' }
const agent = {
  id: 51,
  agentName: 'Jo Kim',
  state: 'NSW',
  city: 'Sydney',
  agencyDetail: { agencyId: 6 },
}

test('any agency is told every key', () => {
  expect(getOrbelAppraisal(values, undefined)).toMatchObject({
    Phone: '',
    GnafId: '',
    Slug: 'high',
  })
})

test('an agency is asked without an agent, and without what is not known', () => {
  expect(getAgentAgencyAppraisal(values, undefined, { agency })).toEqual({
    AgencyId: 5,
    FirstName: 'Ann',
    LastName: 'Lee',
    Email: 'ann@example.com',
    IsPropertyOwner: 'false',
    Slug: 'high',
    Portal: 'res',
    Analytics: undefined,
    e_c: 'Agent',
  })
})

test('an agent is asked for the agency of the agent; what the page knows of the agency wins', () => {
  const asked = { agency, agent, category: 'User' }
  const full = { ...values, phone: '0491570156', isPropertyOwner: 'true' as const }
  expect(getAgentAgencyAppraisal(full, undefined, asked)).toMatchObject({
    AgencyId: 6,
    AgentId: 51,
    Phone: '0491570156',
    e_c: 'User',
  })
  expect(getAppraisalDimensions(full, asked)).toMatchObject({
    agencyId: 6,
    agentId: 51,
    state: 'VIC',
    city: 'Sydney',
    isOwner: 1,
  })
})
