export { ApiPaths } from './api-paths'
export { type AppConfig, ConfigService } from './config-service'
export { RestHttpService } from './rest-http-service'
