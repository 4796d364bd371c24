import {
  inspectionReportsUrl,
  planningDataUrl,
  realEstateInstituteUrl,
  schoolGuideUrl,
} from '../site'

export const outsideLinks = {
  archistarLink: planningDataUrl,
  bybTermsLink: inspectionReportsUrl,
  reivUrl: realEstateInstituteUrl,
  /** What the tracker is told. */
  schoolLink: schoolGuideUrl.replace(/\/$/, ''),
  seeMoreURL: schoolGuideUrl,
} as const
