import { Pressable, StyleSheet, Text, View } from 'react-native'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import {
  trackedPropertyDetailCardHeight,
  trackedPropertyDetailCardWidth,
} from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { widthScale } from '#/theme/scaling'
import { AppStrings } from '#/theme/strings'
import { CardLink } from '#/ui/controls/CardLink'
import { Touchable } from '#/ui/controls/Touchable'
import { describeConfidence } from '#/ui/estimates/confidence-band'
import { useConfidenceSheet } from '#/ui/estimates/use-confidence-sheet'
import { Icon } from '#/ui/pictures/Icon'
import { ImageView } from '#/ui/pictures/ImageView'
import { decodeHtmlEntities } from '#/ui/text/html-entities'
import { TextView } from '#/ui/text/TextView'
import { mayBeOwner } from '../relationship'
import {
  getCardPicture,
  getEquityText,
  getValueText,
  hasEstimate,
} from './tracked-property-display'
import type { TrackedPropertyRecord } from './tracked-property-record'

type Props = {
  propertyDetails: TrackedPropertyRecord
  /** Told before the page of the home opens. */
  onNavigateToDetails?: () => void
}

export const myPropertyCardWidth = widthScale(trackedPropertyDetailCardWidth)

/** A home that the user tracks, with what it may be worth. */
export function MyPropertyCard({ propertyDetails: home, onNavigateToDetails }: Props) {
  const { trackId, fullAddress, propertyRelationship, updatedAt } = home
  const equity = getEquityText(home.usableEquity)

  const open = () => {
    if (!trackId) return
    onNavigateToDetails?.()
    NavigationService.navigate(RouteNames.trackedPropertyDetail, { trackId })
  }

  return (
    // Screen readers could not reach the button inside one large button: the address is theirs.
    <Pressable style={styles.card} onPress={open} accessible={false} tabIndex={-1}>
      <ImageView imageSource={{ uri: getCardPicture(home) }} size="custom" style={styles.picture} />
      <View style={styles.texts}>
        <CardLink onPress={open}>
          <Text numberOfLines={2} style={styles.address}>
            {decodeHtmlEntities(fullAddress)}
          </Text>
        </CardLink>
        <TextView title={propertyRelationship} style={styles.detail} />
        <View style={styles.valueLine}>
          <TextView
            title={getValueText(home)}
            containerStyle={styles.shrinking}
            style={styles.value}
          />
          {hasEstimate(home) && <Confidence home={home} />}
        </View>
        <TextView title={updatedAt} style={styles.detail} />
        {(equity || mayBeOwner(propertyRelationship)) && (
          <View style={styles.equity}>
            <TextView title={AppStrings.estimatedEquity} style={styles.detail} />
            <TextView
              title={equity ?? AppStrings.calculateEquity}
              style={[styles.equityValue, !equity && styles.link]}
            />
          </View>
        )}
      </View>
    </Pressable>
  )
}

/** How sure the estimate is, which explains itself when pressed. */
function Confidence({ home }: { home: TrackedPropertyRecord }) {
  const { sheet, explain } = useConfidenceSheet(home.state ?? '')
  const band = home.avmEstimate?.avmConfidenceBand
  if (!band) return null
  const { text, label, color, bgColor } = describeConfidence(band)

  return (
    <>
      <Touchable
        style={[styles.confidence, { backgroundColor: bgColor }]}
        aria-label={label}
        onPress={() => guarded('/TrackedProperties/MyPropertyCard/onPressInfo', explain)}
      >
        <TextView title={text} style={[styles.confidenceText, { color }]} />
        <Icon iconName={iconConstants.infoCircle} size={16} color={color} />
      </Touchable>
      {sheet}
    </>
  )
}

const styles = StyleSheet.create({
  card: {
    width: myPropertyCardWidth,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.grayShade1,
    backgroundColor: AppColors.white,
    overflow: 'hidden',
  },
  picture: {
    width: myPropertyCardWidth - 2,
    height: trackedPropertyDetailCardHeight,
    borderRadius: 0,
  },
  texts: { flexGrow: 1, gap: 6, padding: 16 },
  address: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackColor,
  },
  detail: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  valueLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    rowGap: 4,
    marginTop: 4,
  },
  shrinking: { flexShrink: 1 },
  value: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 18, lineHeight: 24 },
  confidence: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
  },
  confidenceText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 12, lineHeight: 18 },
  equity: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    marginTop: 'auto',
    paddingTop: 10,
    borderTopWidth: 1,
    borderColor: AppColors.grayShade1,
  },
  equityValue: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  link: { color: AppColors.primary },
})
