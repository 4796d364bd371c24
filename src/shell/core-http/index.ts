export { ApiPaths } from './api-paths'
export { ConfigService } from './config-service'
export { RestHttpService } from './rest-http-service'
