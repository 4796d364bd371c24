import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '../controls/Touchable'
import { AgencyStrip } from '../pictures/AgencyStrip'
import { ImageView } from '../pictures/ImageView'
import { Label } from '../text/Label'
import { TextView } from '../text/TextView'
import { AccommodationCard, type AccommodationData } from './AccommodationCard'
import { homeCardStyles } from './card-styles'

type Props = {
  onPress?: () => void
  propertyImage?: string
  agencyLogo?: string
  /** With or without a "#" in front. */
  agencyBrandColor?: string | null
  /** Null stands for a price that only the agent tells. */
  priceText?: string | null
  address?: string
  numberOfLinesForAddress?: number
  addressLabelStyle?: StyleProp<TextStyle>
  accommodationData?: AccommodationData
  propertyType?: string
  /** Leaves out all that follows the address. */
  doHideBottomSection?: boolean
}

/** A home in a row of cards that are scrolled sideways. */
export function PropertyDetailCard({
  onPress,
  propertyImage = '',
  agencyLogo = '',
  agencyBrandColor,
  priceText,
  address = '',
  numberOfLinesForAddress = 2,
  addressLabelStyle,
  accommodationData,
  propertyType = '',
  doHideBottomSection = false,
}: Props) {
  return (
    <Touchable style={homeCardStyles.rowCard} onPress={onPress} activeOpacity={0.8}>
      <View style={homeCardStyles.pictures}>
        <ImageView
          imageSource={{ uri: propertyImage }}
          size="custom"
          style={homeCardStyles.picture}
        />
        {agencyLogo !== '' && (
          <AgencyStrip
            logo={agencyLogo}
            color={agencyBrandColor}
            style={[homeCardStyles.agency, styles.agency]}
          />
        )}
      </View>
      <View style={styles.texts}>
        <View>
          <TextView
            title={priceText === null ? AppStrings.contactAgent : priceText}
            style={homeCardStyles.price}
            numberOfLines={2}
          />
          <TextView
            title={address}
            style={[homeCardStyles.address, addressLabelStyle]}
            numberOfLines={numberOfLinesForAddress}
          />
        </View>
        {!doHideBottomSection && (
          <View style={styles.bottom}>
            <AccommodationCard data={accommodationData} />
            {propertyType !== '' && <Label text={propertyType} numberOfLines={1} />}
          </View>
        )}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  agency: { paddingHorizontal: 12 },
  texts: { flexGrow: 1, justifyContent: 'space-between', gap: 12, padding: 12 },
  bottom: { gap: 8 },
})
