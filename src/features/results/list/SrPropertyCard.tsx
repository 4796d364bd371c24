import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native'
import { NewDevParentDetailAnalyticsService, useSharedService } from '#/core'
import type { ListingRecord, ProjectRecord } from '#/core/records'
import { useShortlist } from '#/features/search/use-shortlist'
import { AppColors } from '#/theme/colors'
import {
  agencyBannerHeight,
  srAgencyImageHeight,
  srAgencyImageWidth,
  srAgentImageHeight,
  srAgentImageWidth,
  srImageCarouselHeight,
  srImageCarouselHeightBasic,
} from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { CardLink } from '#/ui/controls/CardLink'
import { getBuildStatusText } from '#/ui/display/build-status'
import { removeHashFromString } from '#/ui/display/common-helpers'
import { decodeHtmlEntities } from '#/ui/display/formats'
import { getSaleMethod, ListingTier } from '#/ui/display/listing-kinds'
import { AccommodationCard, type AccommodationData } from '#/ui/homes/AccommodationCard'
import { AffordabilityTagLabel } from '#/ui/homes/AffordabilityTagLabel'
import { Shortlist } from '#/ui/homes/Shortlist'
import { Icon } from '#/ui/pictures/Icon'
import { Image } from '#/ui/pictures/Image'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import { EListingEntityType, EListingStatus, ESaleMethod } from '#/urls'
import { type ProjectHome, ProjectHomes } from './ProjectHomes'
import { SrImageCarousel } from './SrImageCarousel'

type Props<Home extends ProjectHome> = {
  /** With or without a "#" in front, as the colour for texts on it. */
  agencyBrandColor?: string
  brandContrastColor?: string
  agencyLogo?: string
  agentLogo?: string
  agentName?: string
  /** Null stands for a price that only the agent tells. */
  title?: string | null
  saleMethod?: string
  status?: string
  address?: string
  addressLabelStyle?: StyleProp<TextStyle>
  rank?: string
  accommodationData?: AccommodationData
  propertyType?: string
  entityType?: string
  recentlyAddedDate?: string
  isUnderOffer?: string
  isComingSoon?: boolean
  images?: readonly string[]
  soldAt?: string
  auctionAt?: string
  inspectionAt?: string
  affordabilityTag?: string
  projectPriceText?: string | null
  /** When the display suite of a project is open. */
  isDisplaySuit?: string
  childProperties?: readonly Home[]
  isNewConstruction?: boolean
  isHomeAndLand?: boolean
  shortlistedId?: number | string
  propertyItem?: ListingRecord | ProjectRecord
  onPress?: () => void
  onPressShare?: () => void
  onHandleCarouselMatomo?: () => void
  onPressChild?: (home: Home) => void
  onPressViewAllChild?: () => void
}

/** A search result: a listing, or a new development with some of its homes. */
export function SrPropertyCard<Home extends ProjectHome>(props: Props<Home>) {
  const { entityType, childProperties, onPress, onPressChild, onPressViewAllChild } = props
  const { images = [], rank, projectPriceText, accommodationData } = props
  return (
    <View style={styles.card}>
      {/* Screen readers could not reach the buttons inside one large button: the headline is theirs. */}
      <Pressable onPress={onPress} accessible={false} tabIndex={-1} style={fadeWhilePressed}>
        <AgencyBar {...props} />
        <SrImageCarousel
          images={images}
          onHandleMatomo={props.onHandleCarouselMatomo}
          recentlyAddedDate={props.recentlyAddedDate}
          isUnderOffer={props.isUnderOffer}
          isComingSoon={props.isComingSoon}
          conditionalHeight={
            rank === ListingTier.Basic ? srImageCarouselHeightBasic : srImageCarouselHeight
          }
        />
        <View style={styles.content}>
          <Headline {...props} />
          {projectPriceText ? (
            <TextView
              title={projectPriceText}
              style={styles.headline}
              containerStyle={styles.projectPrice}
            />
          ) : null}
          {accommodationData && (
            <AccommodationCard
              data={accommodationData}
              iconSize={20}
              bedIcon={iconConstants.bedLarge}
              bathIcon={iconConstants.bathLarge}
              carIcon={iconConstants.carLarge}
              landIcon={iconConstants.sqmtLarge}
              containerStyle={styles.rooms}
            />
          )}
          <Labels {...props} />
          <View style={styles.lastRow}>
            <View style={styles.status}>
              <StatusLine {...props} />
              <TextView title={props.isDisplaySuit} style={styles.displaySuite} />
            </View>
            <Icon
              iconName={iconConstants.shareIconNew}
              size={32}
              isDisabled={false}
              onPress={props.onPressShare}
            />
            {/* Lists use a card again for another home, which a press on the heart is not meant for. */}
            <Heart key={props.shortlistedId} {...props} />
          </View>
        </View>
      </Pressable>
      {entityType === EListingEntityType.project && childProperties?.length ? (
        <ProjectHomes
          homes={childProperties}
          onPressHome={onPressChild}
          onPressAll={onPressViewAllChild}
        />
      ) : null}
    </View>
  )
}

const fadeWhilePressed = ({ pressed }: { pressed: boolean }) => pressed && styles.pressed

type AgencyProps = {
  agencyBrandColor?: string
  brandContrastColor?: string
  agencyLogo?: string
  agentLogo?: string
  agentName?: string
  rank?: string
}

function AgencyBar(props: AgencyProps) {
  const { agencyBrandColor, brandContrastColor, agencyLogo, agentLogo, agentName, rank } = props
  if (!(agencyLogo || agentName || agentLogo || agencyBrandColor)) return null
  // The contrast is one to the brand colour: without that the card shows through.
  const contrast = brandContrastColor ? removeHashFromString(brandContrastColor) : AppColors.white
  const color = agencyBrandColor ? contrast : AppColors.darkColor
  return (
    <View style={[styles.agency, { backgroundColor: removeHashFromString(agencyBrandColor) }]}>
      {agencyLogo ? (
        <Image
          source={{ uri: agencyLogo }}
          recyclingKey={agencyLogo}
          loading="lazy"
          contentFit="contain"
          contentPosition="left"
          style={styles.agencyLogo}
        />
      ) : null}
      {rank === ListingTier.Basic ? null : (
        <View style={styles.agent}>
          <TextView
            title={agentName}
            style={[styles.agentName, { color }]}
            containerStyle={styles.agentNameBox}
            numberOfLines={1}
          />
          {agentLogo ? (
            <Image
              source={{ uri: agentLogo }}
              recyclingKey={agentLogo}
              loading="lazy"
              style={styles.portrait}
            />
          ) : null}
        </View>
      )}
    </View>
  )
}

type HeadlineProps = {
  title?: string | null
  address?: string
  addressLabelStyle?: StyleProp<TextStyle>
  affordabilityTag?: string
  onPress?: () => void
}

function Headline({ title, address, addressLabelStyle, affordabilityTag, onPress }: HeadlineProps) {
  const headline = decodeHtmlEntities(title === null ? AppStrings.contactAgent : (title ?? ''))
  const place = (
    <TextView
      title={address}
      style={[styles.address, addressLabelStyle]}
      containerStyle={styles.addressBox}
    />
  )
  return (
    <>
      {headline ? (
        <CardLink onPress={onPress} aria-label={`${headline}, ${decodeHtmlEntities(address)}`}>
          <Text style={[styles.headline, affordabilityTag ? styles.taggedHeadline : undefined]}>
            {headline}
          </Text>
        </CardLink>
      ) : null}
      {affordabilityTag ? <AffordabilityTagLabel affordabilityTag={affordabilityTag} /> : null}
      {headline ? (
        place
      ) : (
        <CardLink onPress={onPress} aria-label={decodeHtmlEntities(address)}>
          {place}
        </CardLink>
      )}
    </>
  )
}

type LabelProps = { propertyType?: string; isNewConstruction?: boolean; isHomeAndLand?: boolean }

function Labels({ propertyType, isNewConstruction, isHomeAndLand }: LabelProps) {
  const statuses = getBuildStatusText([isNewConstruction, isHomeAndLand])
  const texts = propertyType ? [propertyType, ...statuses] : statuses
  if (!texts.length) return null
  return (
    <View style={styles.labels}>
      {texts.map((text) => (
        <Label key={text} text={text} />
      ))}
    </View>
  )
}

type StatusProps = {
  entityType?: string
  status?: string
  saleMethod?: string
  soldAt?: string
  auctionAt?: string
  inspectionAt?: string
}

function StatusLine(props: StatusProps) {
  const line = getStatusLine(props)
  if (!line) return null
  return (
    <View style={styles.statusLine}>
      <Icon iconName={line.iconName} size={24} color={AppColors.iconColor} />
      <TextView title={line.text} style={styles.statusText} containerStyle={styles.statusTextBox} />
    </View>
  )
}

/** The one date that matters most: an auction comes before an inspection. */
function getStatusLine(props: StatusProps) {
  const { entityType, status, saleMethod, soldAt, auctionAt, inspectionAt } = props
  if (entityType === EListingEntityType.project || !saleMethod) return undefined
  const kind = getSaleMethod({ status, saleMethod })
  if (kind === ESaleMethod.sold) {
    const text = (status === EListingStatus.sold && soldAt) || 'Sold At'
    return { iconName: iconConstants.soldAtIcon, text }
  }
  if (kind === ESaleMethod.lease) return undefined
  if (auctionAt) return { iconName: iconConstants.auctionNew, text: auctionAt }
  return inspectionAt ? { iconName: iconConstants.inspection, text: inspectionAt } : undefined
}

type HeartProps = {
  shortlistedId?: number | string
  propertyItem?: ListingRecord | ProjectRecord
  entityType?: string
}

/** Draws itself again with every change of the saved homes, and the card around it does not. */
function Heart({ shortlistedId, propertyItem, entityType }: HeartProps) {
  const { analyticsService } = useSharedService()
  const { isShortlisted, onPressHeartIcon } = useShortlist({
    id: shortlistedId,
    property: propertyItem,
    entityType,
    newDevDetailAnalyticsService:
      propertyItem?.entityType === EListingEntityType.project
        ? new NewDevParentDetailAnalyticsService(analyticsService, propertyItem)
        : undefined,
  })
  return <Shortlist isShortlisted={isShortlisted} onPress={onPressHeartIcon} iconSize={30} />
}

const styles = StyleSheet.create({
  card: { marginBottom: 20, backgroundColor: AppColors.white },
  pressed: { opacity: 0.9 },
  agency: {
    zIndex: 1,
    height: agencyBannerHeight,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
  },
  agencyLogo: { width: srAgencyImageWidth, height: srAgencyImageHeight },
  agent: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    marginLeft: 12,
  },
  agentNameBox: { flexShrink: 1 },
  agentName: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, lineHeight: 20 },
  portrait: {
    width: srAgentImageWidth,
    height: srAgentImageHeight,
    borderRadius: srAgentImageWidth / 2,
    borderWidth: 1,
    borderColor: AppColors.white,
    transform: [{ translateY: 20 }],
  },
  content: { paddingHorizontal: 16, paddingVertical: 16 },
  headline: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 20,
    lineHeight: 28,
    color: AppColors.blackColor,
  },
  taggedHeadline: { marginBottom: 4 },
  addressBox: { marginTop: 8 },
  address: { fontSize: 16, lineHeight: 22, color: AppColors.subTitleGray },
  projectPrice: { marginTop: 12 },
  rooms: { marginTop: 12 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  lastRow: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  status: { flex: 1, gap: 4 },
  statusLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  statusTextBox: { flexShrink: 1 },
  statusText: { fontSize: 12, lineHeight: 16, color: AppColors.blackShade1 },
  displaySuite: { fontSize: 12, lineHeight: 16, color: AppColors.subTitleGray },
})
