import type { Edge } from 'react-native-safe-area-context'
import { isPad, WIDTH } from './device'

// Sizes in points of the design frame, 375 wide and 812 high.
export const bottomTabHeaderHeight = 48
export const opacityForHome = 0.8
export const homeImageHeight = 350
export const imageCarouselHeight = isPad ? 462 : 281
export const videoHeight = 250
export const ImageLocationHeight = 281
export const ImageLocationHeightSmall = 180
export const propertyDetailCardWidth = 280
export const agentAgencyCardWidth = 280
export const propertyDetailCardImageHeight = 200
export const homePropertyToolsWidth = 280
export const homeLatestNewsWidth = 276
export const agencyBannerHeight = 44
export const agencyImageHeight = 24
export const agencyImageWidth = 103.96
export const srAgencyImageHeight = 30
export const srAgencyImageWidth = 105
export const srAgentImageHeight = 64
export const srAgentImageWidth = 64
export const srImageCarouselHeight = 281
export const srImageCarouselHeightBasic = 210
export const srImageCarouselChild = 110
export const srAgencySingleImage = 96
export const barChartWidthCouncilSuburb = 0.86 * WIDTH
export const trackedPropertyDetailCardWidth = 300
export const trackedPropertyDetailCardHeight = 190
export const homeShortlistImageHeight = 200
export const splashImageHeightWidth = 225

export const safeAdgesRBL: readonly Edge[] = ['right', 'bottom', 'left']
export const safeAdgesTRBL: readonly Edge[] = ['top', 'right', 'bottom', 'left']

export const bottomTabViewBox = '0 0 24 24'
export const bottomTabIconSize = 24
