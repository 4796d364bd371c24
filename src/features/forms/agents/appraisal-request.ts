import type { EventDimensions } from '#/analytics/events'
import type { AnalyticsRecord } from '#/analytics/visitor-record'
import { EAnalyticsEventCategory } from '#/core'
import type { AgentAgencyAppraisalBody, OrbelAppraisalBody } from '#/core/agents/records'
import type { LocationRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import type { OwnerAnswer } from '../fields/OwnerQuestion'
import type { Person } from '../fields/person-rules'
import type { BannerAgency } from './RecipientAgency'

export type AppraisalAddress = Pick<
  LocationRecord,
  'address' | 'gnafId' | 'seoSlug' | 'streetAddress'
>

export type AppraisalValues = Person & {
  address: AppraisalAddress | null
  isPropertyOwner: OwnerAnswer
}

type Place = Loose<{
  state: string
  city: string
  lgaName: string
  suburbName: string
  agencySource: string
}>

/** The agency that is asked, as any of the pages that open the form know it. */
export type AskedAgency = Place & BannerAgency & Loose<{ agencyId: number; postcode: string }>

/** The agent through whom an agency is asked. */
export type AskedAgent = Place &
  Loose<{
    id: number
    AgentId: number
    agentName: string
    agentPhotoFileName: string
    phone: string
    status: string
    saleMethod: string
    agency: BannerAgency
    agencyDetail: Loose<{ agencyId: number; agencyProfileLink: string }>
  }>

export type Asked = {
  agency: Maybe<AskedAgency>
  agent?: Maybe<AskedAgent>
  /** The analytics category of the page that led here. */
  category?: string
}

type Visitor = AnalyticsRecord | undefined

/** To any agency around. */
export const getOrbelAppraisal = (
  { address, ...values }: AppraisalValues,
  visitor: Visitor,
): OrbelAppraisalBody => ({
  FirstName: values.firstName,
  LastName: values.lastName,
  Email: values.email,
  Phone: values.phone,
  IsPropertyOwner: values.isPropertyOwner,
  GnafId: address?.gnafId ?? '',
  Slug: address?.seoSlug ?? '',
  Portal: 'res',
  Analytics: visitor,
})

const idsOf = ({ agency, agent }: Asked) => ({
  agencyId: Number(agent?.agencyDetail?.agencyId || agency?.id || agency?.agencyId) || undefined,
  agentId: agent?.id || agent?.AgentId || undefined,
})

/** To one agent or agency. */
export function getAgentAgencyAppraisal(
  { address, ...values }: AppraisalValues,
  visitor: Visitor,
  asked: Asked,
): AgentAgencyAppraisalBody {
  const { agencyId, agentId } = idsOf(asked)
  return {
    AgencyId: agencyId,
    ...(agentId && { AgentId: agentId }),
    ...(values.phone && { Phone: values.phone }),
    LastName: values.lastName,
    FirstName: values.firstName,
    IsPropertyOwner: values.isPropertyOwner,
    Slug: address?.seoSlug ?? '',
    ...(address?.gnafId && { GnafId: address.gnafId }),
    Email: values.email,
    Portal: 'res',
    Analytics: visitor,
    e_c: asked.category || EAnalyticsEventCategory.Agent,
  }
}

export function getAppraisalDimensions(
  { address, ...values }: AppraisalValues,
  asked: Asked,
): EventDimensions {
  const { agency, agent } = asked
  const told = (key: keyof Place) => agency?.[key] || agent?.[key]
  return {
    listingId_GnafId: address?.gnafId,
    ...idsOf(asked),
    state: told('state'),
    city: told('city'),
    lgaName: told('lgaName'),
    suburb: told('suburbName'),
    postCode: agency?.postcode,
    name: `${values.firstName} ${values.lastName}`,
    phone: values.phone,
    email: values.email,
    isOwner: values.isPropertyOwner === 'true' ? 1 : 0,
    agencySource: told('agencySource'),
    street: address?.streetAddress,
  }
}
