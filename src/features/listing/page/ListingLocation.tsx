import { StyleSheet, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { LocationSection } from '#/features/property-sections/LocationSection'
import { detailPageAdditionalListTrackEvent } from '#/features/search/listing-events'
import { ConstImages, ImageLocationHeight, WIDTH } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { ImageView } from '#/ui/pictures/ImageView'
import { ContentCard } from '#/ui/sections/ContentCard'
import { trackMapLayerSwitch } from '../listing-analytics'

type Props = { propertyDetail: ListingDetailRecord; address: string }

export const ListingDetailLocation = ({ propertyDetail: listing, address }: Props) =>
  listing.staticMapUrl ? (
    <LocationSection
      picture={listing.staticMapUrl}
      location={listing.location}
      address={address}
      mapMoveMatomo={() => detailPageAdditionalListTrackEvent(listing, AppStrings.viewMap)}
      trackViewNearMapSatellite={() =>
        detailPageAdditionalListTrackEvent(listing, AppStrings.viewNearMapSatellite)
      }
      trackMapLayerChange={trackMapLayerSwitch}
    />
  ) : null

/** Stands where the map would, when the agent withholds the address. */
export const StaticMap = ({ onPressContactAgent }: { onPressContactAgent: () => void }) => (
  <ContentCard leftIconName={iconConstants.markerpin04} titleText={AppStrings.location}>
    <View style={styles.map}>
      <ImageView
        imageSource={{ uri: ConstImages.staticMap }}
        size="custom"
        style={styles.picture}
      />
      <View style={styles.buttonArea} pointerEvents="box-none">
        <Button
          buttonTitle="Contact agent for address"
          containerStyle={styles.button}
          onPress={onPressContactAgent}
        />
      </View>
    </View>
  </ContentCard>
)

const styles = StyleSheet.create({
  map: { marginTop: 24 },
  picture: { width: WIDTH, height: ImageLocationHeight, borderRadius: 0 },
  buttonArea: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: { alignSelf: 'center', paddingHorizontal: 24, borderRadius: 24 },
})
