import { type SvgProps, SvgXml } from 'react-native-svg'
import { activeClusterBadge, activePin, standardPin } from './marker-pictures'

type PricePinProps = SvgProps & {
  /** Without a price the pin is a dot. */
  listingPrice?: string
  svgWidth: number
  isRecentlyViewed?: boolean
}

export const StandardMarkerSvg = ({
  listingPrice,
  svgWidth,
  isRecentlyViewed = false,
  isListingVisited: _,
  ...rest
}: PricePinProps & { isListingVisited?: boolean }) => (
  <SvgXml {...rest} xml={standardPin(listingPrice, svgWidth, isRecentlyViewed)} />
)

/** The price pin while its home is chosen. */
export const ActiveStandardMarkerSvg = ({
  listingPrice,
  svgWidth,
  isRecentlyViewed: _,
  ...rest
}: PricePinProps) => <SvgXml {...rest} xml={activePin(listingPrice, svgWidth)} />

type ClusterProps = SvgProps & {
  width?: number
  height?: number
  isRecentlyViewed?: boolean
  /** How many homes stand there. */
  text: string
}

export const ActiveClusteredMarkerSvg = ({
  width = 22,
  height = 22,
  isRecentlyViewed: _,
  text,
  ...rest
}: ClusterProps) => <SvgXml {...rest} xml={activeClusterBadge(width, height, text)} />
