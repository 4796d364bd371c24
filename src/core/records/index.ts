export type {
  DisclaimerLevel,
  PartnerDisclaimer,
  PartnerDisclaimerRecord,
} from '#/shell/partner-disclaimer'
export * from './address'
export * from './compare'
export * from './estimate'
export * from './estimate-detail'
export * from './listing'
export * from './listing-detail'
export * from './location'
export * from './news'
export * from './project'
export * from './project-detail'
export * from './saved'
export * from './search'
export * from './sent'
export * from './surroundings'
