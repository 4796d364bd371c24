// Texts and addresses of the theme name the site that the build talks to.
import * as configuration from '#/shell/configuration'

export const {
  apiConstants,
  inspectionReportsUrl,
  planningDataUrl,
  realEstateInstituteUrl,
  schoolGuideUrl,
} = configuration
