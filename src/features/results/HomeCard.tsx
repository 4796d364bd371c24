import { Image } from 'expo-image'
import { StyleSheet, Text, View } from 'react-native'
import type { ListingPinRecord, SearchItem } from '#/core/records/search'
import { apiConstants } from '#/shell/configuration'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'

type Home = SearchItem | ListingPinRecord

export function HomeCard({ home }: { home: Home }) {
  return (
    <View style={styles.card} role="article">
      <Image source={pictureOf(home)} style={styles.picture} recyclingKey={String(home.id)} />
      <View style={styles.facts}>
        <Text style={styles.price}>{home.priceText}</Text>
        <Text style={styles.address}>{addressOf(home)}</Text>
        <Text style={styles.rooms}>{roomsOf(home)}</Text>
      </View>
    </View>
  )
}

function pictureOf(home: Home) {
  const family = home.entityType === 'project' ? 'project-profile' : 'listing'
  const file = home.heroImageUrl?.split('/').at(-1)
  return file && `${apiConstants.imageBasePath}${family}/${home.imageUrlSlug}/750-min/${file}`
}

function addressOf(home: Home) {
  const number = [home.unitNumber, home.streetNumber].filter(Boolean).join('/')
  const street = home.isStreetHidden ? '' : [number, home.streetAddress].filter(Boolean).join(' ')
  const place = `${home.suburbName} ${home.state} ${home.postcode}`
  return street ? `${street}, ${place}` : place
}

function roomsOf(home: Home) {
  const [beds, baths, cars] =
    home.entityType === 'project'
      ? [home.bedroomText, home.bathroomText, home.carparkText]
      : [home.bedrooms, home.bathrooms, home.carparks]
  const counts = [beds && `${beds} bed`, baths && `${baths} bath`, cars && `${cars} car`]
  return [...counts, home.primaryPropertyType].filter(Boolean).join('  ·  ')
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 12, backgroundColor: AppColors.white },
  picture: { width: '100%', aspectRatio: 3 / 2, backgroundColor: AppColors.secondry },
  facts: { gap: 4, padding: 16 },
  price: { fontFamily: FONT_FAMILY.GOLOS_BOLD, fontSize: 18, color: AppColors.blackShade1 },
  address: { fontFamily: FONT_FAMILY.SANS_REGULAR, fontSize: 15, color: AppColors.blackColor },
  rooms: { fontFamily: FONT_FAMILY.SANS_REGULAR, fontSize: 14, color: AppColors.subTitleGray },
})
