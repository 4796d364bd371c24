import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { apiConstants } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { WIDTH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { removeHashFromString } from '#/ui/display/common-helpers'
import { Image } from '#/ui/pictures/Image'
import { CardRow } from '#/ui/scrolling/CardRow'
import { DividerView } from '#/ui/sections/DividerView'
import { TextView } from '#/ui/text/TextView'
import type { LocalAgencyRecord } from './place-records'
import { sectionStyles } from './section-styles'

type Props = { suburb: string; agencies: readonly LocalAgencyRecord[] }

/** The agencies that sell in a suburb. */
export const LocalAgent = ({ suburb, agencies }: Props) => (
  <>
    <TextView
      title={`${AppStrings.localAgent} ${suburb}`}
      style={sectionStyles.heading}
      role="heading"
    />
    <CardRow
      data={agencies}
      getKey={({ id }) => String(id)}
      cardWidth={cardWidth}
      gap={16}
      rest="start"
      renderCard={(agency) => <AgencyCard agency={agency} />}
    />
  </>
)

function AgencyCard({ agency }: { agency: LocalAgencyRecord }) {
  const { id, name, streetName, image, brandColour } = agency
  const { imageBasePath } = apiConstants
  const logo = `${imageBasePath}${AppStrings.listingURLWithoutSlash}${AppStrings.imageResolution8}${image}`
  const counts = [
    { label: AppStrings.sold, count: agency.numberOfSoldListings },
    { label: AppStrings.ForSale, count: agency.numberOfBuyListings },
    { label: AppStrings.ForRent, count: agency.numberOfRentListings },
  ]
  return (
    <Touchable
      style={styles.card}
      activeOpacity={0.8}
      onPress={() => NavigationService.push(RouteNames.agencyProfile, { id, resetScroll: true })}
    >
      <View style={[styles.brand, { backgroundColor: removeHashFromString(brandColour) }]}>
        {image && <Image source={{ uri: logo }} contentFit="contain" style={styles.logo} />}
      </View>
      <View style={styles.texts}>
        <TextView title={name} style={styles.name} numberOfLines={1} />
        <TextView title={streetName} style={styles.street} numberOfLines={1} />
        <View style={styles.counts}>
          {counts.map(({ label, count }, index) => (
            <Fragment key={label}>
              {index > 0 && <DividerView orientation="vertical" containerStyle={styles.divider} />}
              <View style={styles.count}>
                <TextView title={label} style={styles.label} />
                <TextView title={String(count ?? 0)} style={styles.number} />
              </View>
            </Fragment>
          ))}
        </View>
      </View>
    </Touchable>
  )
}

const cardWidth = WIDTH * 0.75

const styles = StyleSheet.create({
  card: {
    width: cardWidth,
    borderRadius: 12,
    backgroundColor: AppColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
    overflow: 'hidden',
  },
  brand: { height: 100, alignItems: 'center', justifyContent: 'center' },
  logo: { width: WIDTH / 2, height: 64 },
  texts: { padding: 16 },
  name: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 16, lineHeight: 22 },
  street: { marginTop: 4, fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  counts: { flexDirection: 'row', marginTop: 12 },
  count: { flexShrink: 1, gap: 2 },
  divider: { marginVertical: 0, marginHorizontal: 12 },
  label: { fontSize: 12, lineHeight: 16, color: AppColors.iconColor },
  number: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 14, lineHeight: 20 },
})
