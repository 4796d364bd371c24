import { apiConstants } from '#/shell/configuration'
import { defaultColors } from '#/theme/palettes'
import { ApiPaths } from './api-paths'

/** The settings and paths that the core layer works with. */
export class ConfigService {
  getAppConfig() {
    return { ...apiConstants, theme: { color: defaultColors } }
  }

  getApiPaths() {
    return ApiPaths
  }
}
