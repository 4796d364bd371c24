/*
 * Turns the URL of an agency's or agent's profile page into data and back. Both exported objects
 * share one reader and one writer and differ in base URL, key names and the form of the name.
 * Reading asks UrlType first and gives undefined for a URL of another kind; the writers don't
 * check their data.
 */
import { decodeQueryParams, encodeQueryParams, removeEmptyValues, splitUrl } from './query-params'
import { slugify, slugToName } from './slugs'
import { UrlServiceHelper } from './url-service-helper'
import { UrlType } from './url-type'
import { toWholeNumber } from './whole-numbers'

type ListingsTab = { saleMethod?: string; page?: number }

export type AgencyDetailData = ListingsTab & { agencyId: number; agencySlug: string }
export type AgentDetailData = ListingsTab & { agentId: number; agentName: string }

const agencyBaseUrl = '/real-estate-agency/'
const agentBaseUrl = '/agent-profile/'

function readProfileUrl(url: string, baseUrl: string) {
  // Only the path counts: a link that another site passes on in the query names another profile.
  const { path, query } = splitUrl(url)
  // The base goes in without its leading slash, so the split finds it whether or not the path
  // starts with one.
  const [, profile] = path.split(baseUrl.slice(1))
  // The greedy first group leaves the last "-digits/" for the id: "north-12-3064/sale" gives
  // "north-12", 3064 and "sale". The slash after the id is required, the tab is not.
  const match = profile && /^(.*)-(\d+)\/(sale|rent)?/s.exec(profile)
  const id = match ? toWholeNumber(match[2]) : undefined
  if (!match || id === undefined) return undefined
  return {
    slug: match[1] ?? '',
    id,
    saleMethod: UrlServiceHelper.getSaleMethodFromSlugForAgencyOrAgentProfilePage(match[3]),
    page: toWholeNumber(decodeQueryParams(query)?.page),
  }
}

function writeProfileUrl(baseUrl: string, name: string, id: number, tab: ListingsTab) {
  const listings = UrlServiceHelper.getSaleMethodSlugForAgencyOrAgentProfilePage(tab.saleMethod)
  // Page 0 is left out like a missing page.
  return `${baseUrl}${slugify(name)}-${id}/${listings}${encodeQueryParams({ page: tab.page || undefined })}`
}

export const AgencyDetail = {
  baseUrl: agencyBaseUrl,

  getAgencyDataFromUrl(url: string): AgencyDetailData | undefined {
    const profile = UrlType.isAgencyDetail(url) ? readProfileUrl(url, agencyBaseUrl) : undefined
    if (!profile) return undefined
    const { id, slug, ...tab } = profile
    return removeEmptyValues({ agencyId: id, agencySlug: slug, ...tab })
  },

  getAgencyUrlFromData: (data: AgencyDetailData) =>
    writeProfileUrl(agencyBaseUrl, data.agencySlug, data.agencyId, data),
}

export const AgentDetail = {
  baseUrl: agentBaseUrl,

  getAgentDataFromUrl(url: string): AgentDetailData | undefined {
    const profile = UrlType.isAgentDetail(url) ? readProfileUrl(url, agentBaseUrl) : undefined
    if (!profile) return undefined
    const { id, slug, ...tab } = profile
    // An agent is known by name and an agency by slug, so only here is the slug turned back into
    // words.
    return removeEmptyValues({ agentId: id, agentName: slugToName(slug), ...tab })
  },

  getAgentUrlFromData: (data: AgentDetailData) =>
    writeProfileUrl(agentBaseUrl, data.agentName, data.agentId, data),
}
