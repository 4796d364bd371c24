import { settings } from '#/platform/settings'

const { inspectionReportsUrl, planningDataUrl, realEstateInstituteUrl, schoolGuideUrl } = settings

export const outsideLinks = {
  archistarLink: planningDataUrl,
  bybTermsLink: inspectionReportsUrl,
  reivUrl: realEstateInstituteUrl,
  /** What the tracker is told. */
  schoolLink: schoolGuideUrl.replace(/\/$/, ''),
  seeMoreURL: schoolGuideUrl,
} as const
