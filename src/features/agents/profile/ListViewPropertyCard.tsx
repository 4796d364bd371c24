import { StyleSheet, View } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Touchable } from '#/ui/controls/Touchable'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { ImageView } from '#/ui/pictures/ImageView'
import { TextView } from '#/ui/text/TextView'
import type { ProfileListingCard } from '../profile-listings'

/** One home of an agent or an agency. */
export const ListViewPropertyCard = ({ property }: { property: ProfileListingCard }) => (
  <Touchable
    style={styles.card}
    activeOpacity={0.8}
    onPress={() => NavigationService.push(RouteNames.listingDetails, { listingId: property.id })}
  >
    <ImageView
      imageSource={{ uri: property.imageUrl }}
      size="fill"
      imageContainer={styles.picture}
    />
    <View style={styles.texts}>
      <TextView title={property.sourcePropertyType} style={styles.type} numberOfLines={1} />
      <TextView title={property.price} style={styles.price} numberOfLines={2} />
      <TextView title={property.address} style={styles.address} numberOfLines={2} />
      <AccommodationCard
        data={{
          bedCount: property.bedrooms,
          bathCount: property.bathrooms,
          carCount: property.parking,
        }}
        dividerShow
      />
    </View>
  </Touchable>
)

const height = 148

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: height,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.grayShade1,
    overflow: 'hidden',
  },
  picture: { width: 130 },
  texts: { flex: 1, justifyContent: 'center', gap: 6, padding: 12 },
  type: { fontSize: 12, lineHeight: 16, color: AppColors.iconColor },
  price: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 16, lineHeight: 20 },
  address: { fontSize: 14, lineHeight: 18 },
})
