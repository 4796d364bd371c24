/*
 * Reads and writes the pages of a project and of a single property in it. Both share one path, and
 * the property's page adds its id as a query. The readers ask UrlType first and then take the path
 * apart with readProjectPath.
 */
import { PropertyDetails, type PropertyLocation } from './property-details'
import { decodeQueryParams, encodeQueryParams, splitUrl } from './query-params'
import { slugToName } from './slugs'
import { UrlType } from './url-type'
import { toWholeNumber } from './whole-numbers'

export type ProjectDetailData = {
  state: string
  suburbName: string
  suburbNameSlug: string
  postcode: string
  projectSlug: string
}

/** One property of a project. */
export type ProjectChildDetailData = ProjectDetailData & { id: number }

/**
 * Writing accepts a place with null or missing values, while reading gives complete text.
 */
type WrittenProject = PropertyLocation & { projectSlug: string }

const baseUrl = '/new-developments/'

function readProjectPath(path: string): ProjectDetailData | undefined {
  // The suburb part takes as much as it can, so st-kilda-3182 splits at its last dash. The closing
  // slash is required.
  const match = /^\/new-developments\/(\w{2,3})\/([^/]+)-(\d+)\/([^/]+)\/$/.exec(path)
  if (!match) return undefined
  const [, state = '', suburbNameSlug = '', postcode = '', projectSlug = ''] = match
  return { state, suburbNameSlug, suburbName: slugToName(suburbNameSlug), postcode, projectSlug }
}

const getUrlFromProjectDetailData = (data: WrittenProject) =>
  `${baseUrl}${PropertyDetails.getCommonLocationUrlForOrbelAndListingDetails(data)}${data.projectSlug}/`

export const ProjectDetail = {
  baseUrl,

  getDataFromProjectDetailUrl: (url: string): ProjectDetailData | undefined =>
    UrlType.isProjectDetail(url) ? readProjectPath(splitUrl(url).path) : undefined,

  getDataFromProjectChildDetailUrl(url: string): ProjectChildDetailData | undefined {
    if (!UrlType.isProjectChildDetail(url)) return undefined
    const { path, query } = splitUrl(url)
    const project = readProjectPath(path)
    const id = toWholeNumber(decodeQueryParams(query)?.id)
    // A link without a readable id is refused as a whole. The comparison with undefined keeps an
    // id of 0 from being mistaken for a missing one.
    return project && id !== undefined ? { ...project, id } : undefined
  },

  getUrlFromProjectDetailData,

  getUrlFromProjectChildDetailData: ({ id, ...project }: WrittenProject & { id: number }) =>
    `${getUrlFromProjectDetailData(project)}${encodeQueryParams({ id })}`,
}
