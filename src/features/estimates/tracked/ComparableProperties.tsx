import { StyleSheet, View } from 'react-native'
import type { OrbelDetailRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { propertyDetailCardImageHeight, propertyDetailCardWidth } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { ImageView } from '#/ui/pictures/ImageView'
import { CardRow } from '#/ui/scrolling/CardRow'
import { SectionHeader } from '#/ui/sections/SectionHeader'
import { TextView } from '#/ui/text/TextView'
import {
  getDaysText,
  getListedPriceText,
  getListingId,
  getSoldListingPicture,
  getSoldPriceText,
} from './sold-listing'
import type { SoldListing } from './tracked-property-record'

type Props = {
  property: Pick<OrbelDetailRecord, 'suburbName'>
  comparableSoldListings: Maybe<readonly SoldListing[]>
}

/** What homes like the tracked one were sold for. */
export const ComparableProperties = ({ property, comparableSoldListings: listings }: Props) =>
  listings?.length ? (
    <View style={styles.section}>
      <SectionHeader
        leftIconName={iconConstants.sale}
        titleText={`${AppStrings.comparableProperties}${property.suburbName ?? ''}`}
        containerStyle={styles.heading}
      />
      <CardRow
        data={listings}
        getKey={({ url }, index) => url || String(index)}
        cardWidth={propertyDetailCardWidth}
        gap={12}
        renderCard={(listing) => <SoldCard listing={listing} />}
      />
    </View>
  ) : null

function SoldCard({ listing }: { listing: SoldListing }) {
  const listingId = getListingId(listing)
  return (
    <Touchable
      style={styles.card}
      activeOpacity={0.8}
      disabled={!listingId}
      onPress={() => listingId && NavigationService.push(RouteNames.listingDetails, { listingId })}
    >
      <ImageView
        imageSource={{ uri: getSoldListingPicture(listing) }}
        size="custom"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <TextView title={listing.fullAddress} style={styles.address} numberOfLines={2} />
        <AccommodationCard
          data={{
            bedCount: listing.bedrooms,
            bathCount: listing.bathrooms,
            carCount: listing.carParks,
          }}
        />
        <View style={styles.figures}>
          <Figure label="Listed" value={getListedPriceText(listing)} isRange />
          <View style={styles.rule} />
          <Figure label={AppStrings.sold} value={getSoldPriceText(listing)} />
          <View style={styles.rule} />
          <Figure label={'Days on\nmarket'} value={getDaysText(listing)} />
        </View>
      </View>
    </Touchable>
  )
}

/** Larger letters, be it in a label, would break the prices. */
const largestScale = 1.15

type FigureProps = { label: string; value: string; isRange?: boolean }

/** Only a range has a place to break at: single numbers keep their width. */
const Figure = ({ label, value, isRange }: FigureProps) => (
  <View style={[styles.figure, isRange && styles.range]}>
    <TextView title={label} style={styles.label} maxFontSizeMultiplier={largestScale} />
    <TextView title={value} style={styles.value} maxFontSizeMultiplier={largestScale} />
  </View>
)

const styles = StyleSheet.create({
  section: {
    marginVertical: 8,
    paddingTop: 24,
    paddingBottom: 12,
    backgroundColor: AppColors.white,
  },
  heading: { marginHorizontal: 16, marginBottom: 8 },
  card: {
    width: propertyDetailCardWidth,
    borderRadius: 12,
    backgroundColor: AppColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
  },
  picture: {
    width: propertyDetailCardWidth,
    height: propertyDetailCardImageHeight,
    borderRadius: 0,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  texts: { flexGrow: 1, gap: 12, padding: 12 },
  address: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  figures: { flexDirection: 'row', gap: 8, marginTop: 'auto' },
  figure: { flexGrow: 1, justifyContent: 'space-between', gap: 4 },
  range: { flexShrink: 1 },
  rule: { width: 1, backgroundColor: AppColors.divider },
  label: { fontSize: 12, lineHeight: 16, color: AppColors.iconColor },
  value: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
})
