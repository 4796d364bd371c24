import { customUrl } from '#/analytics/page-urls'
import type { AnalyticsRecord } from '#/analytics/visitor-record'
import type { ProjectDetailRecord } from '#/core/records'
import { apiConstants } from '#/shell/configuration'
import { capitalizeEachWord } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'
import { getProjectAddress } from '#/ui/display/address-display'
import { getHeroImageProfile } from '#/ui/pictures/listing-pictures'
import { UrlService } from '#/urls'
import { EInquiryType } from '../enquiry-type'
import type { Person } from '../fields/person-rules'

/** What an enquiry can be about, and the type it has when it is about nothing else. */
export const purposes = [
  {
    key: 'isScheduleInspectionEnquiry',
    label: 'Scheduling an inspection',
    type: EInquiryType.Inspection,
  },
  { key: 'isPriceInformationEnquiry', label: 'Price information', type: EInquiryType.General },
  { key: 'isRequestFloorplansEnquiry', label: 'Request floorplans', type: EInquiryType.FloorPlan },
  { key: 'isProjectBrochureEnquiry', label: 'Project brochure', type: EInquiryType.Brochure },
] as const

export type Purpose = (typeof purposes)[number]['key']

function getEnquiryType(chosen: readonly Purpose[]): EInquiryType {
  const [only, ...others] = purposes.filter(({ key }) => chosen.includes(key))
  return only && !others.length ? only.type : EInquiryType.General
}

/** What a button of the page has chosen for the user. */
export const getPurposesOf = (type: EInquiryType = EInquiryType.General): Purpose[] =>
  type === EInquiryType.General
    ? []
    : purposes.filter((purpose) => purpose.type === type).map(({ key }) => key)

/** Questions that may stay open. */
export type BuyerAnswers = {
  contactMethod?: string
  audience?: string
  priceRange?: string
  buyingDuration?: string
  isFinancePreApproved?: 'Yes' | 'No'
}

type Lead = {
  project: ProjectDetailRecord
  /** Whether it is about one home of the development. */
  isChild: boolean
  person: Person & { postcode: string; message: string }
  answers: BuyerAnswers
  chosen: readonly Purpose[]
  visitor: AnalyticsRecord | undefined
}

/** The enquiry as the back end takes it: what is not known is left out. */
export function getLead({ project, isChild, person, answers, chosen, visitor }: Lead) {
  const type = getEnquiryType(chosen)
  const lead = {
    ...person,
    ...answers,
    ...(isChild ? describeHome(project) : describeProject(project)),
    adProjectId: project.adProjectId,
    developmentName: project.title,
    developmentFullAddress: getProjectAddress(project),
    developmentAddress: {
      suburb: capitalizeEachWord(project.suburbName),
      postalCode: Number(project.postcode),
      state: project.state,
      city: '',
    },
    developmentContactNo: project.developmentContactNo,
    developmentImageURL: getHeroImageProfile(
      project.heroImageUrl,
      project.imageUrlSlug,
      AppStrings.imageResolution500,
    ),
    developmentURL: apiConstants.brixApiUrl + getPagePath(project),
    developmentEnquiryType: type,
    matomoUrl: customUrl.projectProfileParent,
    portal: 'res',
    analytics: visitor,
  }
  return {
    ...Object.fromEntries(Object.entries(lead).filter(([, value]) => value)),
    ...Object.fromEntries(purposes.map(({ key }) => [key, chosen.includes(key)])),
    ...getFiles(project, type),
  }
}

const describeProject = (project: ProjectDetailRecord) => ({
  projectId: project.id,
  developmentType: project.propertyTypes?.[0],
  bedRooms: project.bedroomText,
  bathRooms: project.bathroomText,
  carSpaces: project.carparkText,
})

const describeHome = (home: ProjectDetailRecord) => ({
  projectId: home.projectId,
  childId: home.id,
  adPropertyId: home.adPropertyId,
  developmentType: home.primaryPropertyType,
  bedRooms: toCount(home.bedrooms),
  bathRooms: toCount(home.bathrooms),
  carSpaces: toCount(home.carparks),
})

const toCount = (count: number | undefined) => (count ? String(count) : undefined)

const getPagePath = ({ state, suburbName, postcode, projectSlug = '' }: ProjectDetailRecord) =>
  UrlService.ProjectDetail.getUrlFromProjectDetailData({ state, suburbName, postcode, projectSlug })

/** The file that is asked for. The back end expects both addresses once a single thing is. */
function getFiles({ brochureUrl = '', floorPlans }: ProjectDetailRecord, type: EInquiryType) {
  if (type === EInquiryType.General) return {}
  return {
    brochureURL: type === EInquiryType.Brochure ? brochureUrl : '',
    floorPlanURL: type === EInquiryType.FloorPlan ? (floorPlans?.[0]?.url ?? '') : '',
  }
}
