// Texts and addresses of the theme name the site that the build talks to.
// biome-ignore lint/style/noRestrictedImports: the configuration reads only the build's settings.
import * as configuration from '#/shell/configuration'

export const {
  apiConstants,
  inspectionReportsUrl,
  planningDataUrl,
  realEstateInstituteUrl,
  schoolGuideUrl,
} = configuration
