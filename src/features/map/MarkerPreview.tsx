import { FlatList, StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { getPropertyFullAddress, getSelectedMarkersData, useServices } from '#/core'
import type { ListingPinRecord, MarkerSelection, OrbelPropertyRecord } from '#/core/records'
import { useListingSrResponse, usePreviewSelection, useSetPreviewSelection } from '#/core/state'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { DividerView } from '#/ui/sections/DividerView'
import { OffMarketCard } from './EstimatePreviewCard'
import { ListingDetails } from './ListingPreviewCard'
import { PlacesHeader } from './PlacesHeader'

/** What floats over the lower part of the map for the marker that was pressed last. */
export function SelectedProperty() {
  const selection = usePreviewSelection()
  return selection?.length ? <ListingTile activeMarker={selection} /> : null
}

/** One home, or the list of those that share a spot. */
export function ListingTile({ activeMarker }: { activeMarker: MarkerSelection[] }) {
  const { listingSrService } = useServices()
  const response = useListingSrResponse()
  const setPreviewSelection = useSetPreviewSelection()
  const close = () => {
    requestAnimationFrame(() => setPreviewSelection([]))
  }

  const [first, ...others] = activeMarker
  if (!first) return null
  if (others.length === 0) {
    const home = getSelectedMarkersData(response, first)
    if (!home) return null
    return (
      <View style={styles.overlay}>
        <Card home={home} onClose={close} />
      </View>
    )
  }

  const { listings, properties } = listingSrService.getPropertiesBySelectedMarkers(
    response,
    activeMarker,
  )
  return (
    <View style={styles.panel}>
      <PlacesHeader count={activeMarker.length} onClose={close} />
      <FlatList
        data={[...listings, ...properties]}
        keyExtractor={(home) => ('id' in home ? String(home.id) : home.seoSlug)}
        renderItem={({ item }) => <Card home={item} />}
        ItemSeparatorComponent={Divider}
        showsVerticalScrollIndicator={false}
        initialNumToRender={3}
      />
    </View>
  )
}

type CardProps = {
  home: ListingPinRecord | OrbelPropertyRecord
  /** Without it the card is one of several. */
  onClose?: () => void
}

function Card({ home, onClose }: CardProps) {
  const { priceEstimatorService, srAnalyticsService } = useServices()
  const closing = { idHideClose: !onClose, removeCard: () => onClose?.() }

  if ('isListing' in home) {
    return (
      <ListingDetails
        {...closing}
        listingDetail={home}
        openListingDetailScreen={(listing) =>
          requestAnimationFrame(() => {
            srAnalyticsService.trackListingDetailInteraction(
              { ...listing, entityType: 'listing' },
              AppStrings.viewListingDetail,
              customUrl.listings,
            )
            NavigationService.push(RouteNames.listingDetails, { listingId: listing.id })
          })
        }
      />
    )
  }
  return (
    <OffMarketCard
      {...closing}
      propertyDetail={home}
      priceEstimatorService={priceEstimatorService}
      openOrbelDetailScreen={(property) =>
        requestAnimationFrame(() => {
          srAnalyticsService.trackOrbelDetailInteraction(property, AppStrings.viewOrbelDetail)
          NavigationService.push(RouteNames.pageEstimationDetails, {
            seoSlug: property.seoSlug,
            fullAddress: getPropertyFullAddress(property),
          })
        })
      }
    />
  )
}

const Divider = () => <DividerView containerStyle={styles.divider} />

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    // Below the buttons of the map.
    top: 64,
    bottom: '15%',
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  panel: {
    position: 'absolute',
    bottom: '15%',
    width: '90%',
    height: 250,
    marginLeft: '5%',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: AppColors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  divider: { marginVertical: 3 },
})
