import { StyleSheet, View } from 'react-native'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { propertyDetailCardWidth } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { isProject } from '#/ui/display/listing-kinds'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { homeCardStyles } from '#/ui/homes/card-styles'
import { AgencyStrip } from '#/ui/pictures/AgencyStrip'
import { Icon } from '#/ui/pictures/Icon'
import { ImageView } from '#/ui/pictures/ImageView'
import { CardRow } from '#/ui/scrolling/CardRow'
import { HomeSection, SectionLoading } from '#/ui/sections/HomeSection'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import {
  recentlyOrbelViewPageTrackEvent,
  recentlyProjectViewEvent,
  recentlyViewPageTrackEvent,
} from './home-analytics'
import type { ViewedEntry } from './home-records'
import { getViewedCard, getViewedPage, type ViewedCard } from './viewed-cards'

/** The listings, new developments and estimates that the signed-in user looked at last. */
export function RecentlyViewedProperties() {
  const entries = useAppSelector((state) => state.Home.transformedRecentlyViewedListingsLogin)
  const isLoading = useAppSelector((state) => state.Home.featuredListingLoading)
  // The places of items that no card can show are empty.
  const viewed = (entries ?? []).filter((entry) => entry !== undefined && entry !== null)
  if (!viewed.length) return null
  if (isLoading) {
    return (
      <HomeSection heading={AppStrings.recentlyViewed}>
        <SectionLoading />
      </HomeSection>
    )
  }
  return (
    <RecentViewHouseListing
      heading={AppStrings.recentlyViewed}
      data={viewed}
      onPressHouseData={(entry) => requestAnimationFrame(() => open(entry))}
    />
  )
}

type ListProps = {
  heading: string
  data: readonly ViewedEntry[]
  onPressHouseData: (entry: ViewedEntry) => void
}

const RecentViewHouseListing = ({ heading, data, onPressHouseData }: ListProps) => (
  <HomeSection heading={heading}>
    <CardRow
      data={data}
      getKey={(entry, index) => String(entry.id ?? entry.seoSlug ?? index)}
      cardWidth={propertyDetailCardWidth}
      gap={16}
      renderCard={(entry) => (
        <RecentlyViewCard {...getViewedCard(entry)} onPress={() => onPressHouseData(entry)} />
      )}
    />
  </HomeSection>
)

function open(entry: ViewedEntry) {
  try {
    const page = getViewedPage(entry)
    switch (page?.kind) {
      case 'project': {
        const { projectData } = page
        NavigationService.navigate(RouteNames.projectProfileDetails, {
          isChild: false,
          projectData,
        })
        return recentlyProjectViewEvent(entry)
      }
      case 'listing': {
        const { listingId, pageUrl } = page
        NavigationService.navigate(RouteNames.listingDetails, { listingId, pageUrl })
        return recentlyViewPageTrackEvent(entry)
      }
      case 'estimate': {
        const { seoSlug, fullAddress } = page
        NavigationService.navigate(RouteNames.pageEstimationDetails, { seoSlug, fullAddress })
        return recentlyOrbelViewPageTrackEvent(entry)
      }
    }
  } catch (error) {
    logError({ error, eventName: '/RecentlyViewedProperties/onPressHouseData' })
  }
}

export function RecentlyViewCard({ onPress, ...card }: ViewedCard & { onPress: () => void }) {
  const price = card.priceText === null ? AppStrings.contactAgent : card.priceText
  return (
    <Touchable style={homeCardStyles.rowCard} activeOpacity={0.8} onPress={onPress}>
      <View style={homeCardStyles.pictures}>
        <ImageView
          imageSource={{ uri: card.propertyImage }}
          size="custom"
          style={homeCardStyles.picture}
        />
        {card.agencyLogo ? (
          <AgencyStrip
            logo={card.agencyLogo}
            color={card.agencyBrandColor}
            style={homeCardStyles.agency}
          />
        ) : null}
      </View>
      {card.isEstimateProperty && (
        <Label text={AppStrings.unlisted} containerStyle={styles.unlisted} />
      )}
      {card.isUnderOffer ? (
        <Label
          text={card.isUnderOffer}
          containerStyle={styles.underOffer}
          textStyle={styles.underOfferText}
        />
      ) : null}
      <View style={styles.texts}>
        {isProject(card) ? (
          <TextView title={card.title} style={homeCardStyles.price} numberOfLines={1} />
        ) : (
          <View style={styles.priceLine}>
            <TextView
              title={price}
              style={homeCardStyles.price}
              containerStyle={styles.shrinking}
              numberOfLines={2}
            />
            {card.estimateBadge && (
              <Icon iconName={iconConstants.infoCircle} size={18} color={AppColors.darkColor} />
            )}
          </View>
        )}
        <TextView
          title={card.address}
          style={[homeCardStyles.address, styles.address]}
          numberOfLines={1}
        />
        {isProject(card) ? (
          <TextView title={price} style={[homeCardStyles.price, styles.bottom]} numberOfLines={2} />
        ) : (
          <>
            <AccommodationCard data={card.accommodationData} containerStyle={styles.bottom} />
            {card.propertyType ? (
              <Label text={card.propertyType} containerStyle={styles.type} numberOfLines={1} />
            ) : null}
          </>
        )}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  unlisted: { position: 'absolute', top: -5, left: 10 },
  underOffer: { position: 'absolute', top: 45, left: 10, backgroundColor: AppColors.primary },
  underOfferText: { color: AppColors.white },
  texts: { flexGrow: 1, padding: 16 },
  priceLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinking: { flexShrink: 1 },
  address: { marginTop: 8 },
  bottom: { marginTop: 12 },
  type: { marginTop: 16 },
})
