import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { ImageLocationHeight, WIDTH } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import { ImageView } from '#/ui/pictures/ImageView'
import { ContentCard } from '#/ui/sections/ContentCard'

type Props = {
  locationImg?: { uri: string }
  /** Opens the map; without it the picture stands alone. */
  handleLocationModal?: () => void
}

/** A picture of the map around a place. */
export const LocationMapCard = ({ locationImg, handleLocationModal }: Props) => (
  <ContentCard leftIconName={iconConstants.markerpin04} titleText={AppStrings.location}>
    <View style={styles.body}>
      {locationImg && (
        <ImageView
          imageSource={locationImg}
          size="custom"
          style={styles.picture}
          onPress={handleLocationModal}
          aria-label="Map"
        />
      )}
      {handleLocationModal && (
        <Icon
          iconName={iconConstants.openMapLocation}
          size={20}
          color={AppColors.blackShade1}
          containerStyle={styles.button}
          isDisabled={false}
          onPress={handleLocationModal}
          aria-label="Open map"
        />
      )}
    </View>
  </ContentCard>
)

const styles = StyleSheet.create({
  body: { marginTop: 24 },
  picture: { width: WIDTH, height: ImageLocationHeight, borderRadius: 0 },
  button: {
    position: 'absolute',
    top: 8,
    right: 8,
    padding: 10,
    borderRadius: 8,
    backgroundColor: AppColors.white,
  },
})
