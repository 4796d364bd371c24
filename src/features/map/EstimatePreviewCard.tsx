import { StyleSheet } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { getPropertyFullAddress, getPropertyPriceText, type PriceEstimatorService } from '#/core'
import { capitalizeFirstLetter } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { describeConfidence } from '#/ui/estimates/confidence-band'
import { useConfidenceSheet } from '#/ui/estimates/use-confidence-sheet'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { Icon } from '#/ui/pictures/Icon'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import { Title } from '#/ui/text/Title'
import { getEstimatePicture, getImageSource } from './estimate-picture'
import { renderToolTipConfidenceDetails } from './map-library'
import { PreviewCard } from './PreviewCard'
import { type EstimatePreview, useEstimateView } from './use-estimate-view'

type Props = {
  propertyDetail: EstimatePreview
  /** Whether the card is one of several, which are closed together. */
  idHideClose?: boolean
  removeCard: () => void
  openOrbelDetailScreen: (property: EstimatePreview & { matomoUrl: string }) => void
  priceEstimatorService: PriceEstimatorService
}

/** A home that is not on the market, with its estimated price. */
export function OffMarketCard({
  propertyDetail: property,
  idHideClose = false,
  removeCard,
  openOrbelDetailScreen,
  priceEstimatorService,
}: Props) {
  const { sheet, explain } = useConfidenceSheet(property.state ?? '')
  useEstimateView(property, priceEstimatorService)

  const { bedrooms, bathrooms, carSpaces, sourcePropertyType, avmConfidenceBand } = property

  return (
    <>
      <PreviewCard
        isCompact={idHideClose}
        pictureHeight={120}
        picture={getEstimatePicture(property)}
        badge={
          renderToolTipConfidenceDetails(property, priceEstimatorService) && (
            <Title
              title={AppStrings.unlisted}
              style={styles.badgeText}
              containerStyle={[styles.badge, idHideClose && styles.compactBadge]}
            />
          )
        }
        title={getPropertyPriceText(property)}
        address={getPropertyFullAddress(property)}
        note={avmConfidenceBand && <ConfidenceChip band={avmConfidenceBand} onPress={explain} />}
        onPress={() =>
          openOrbelDetailScreen({
            ...property,
            imageSource: property.imageSource ?? getImageSource(property.image),
            matomoUrl: customUrl.listings,
          })
        }
        onClose={removeCard}
      >
        {bedrooms || bathrooms || carSpaces ? (
          <AccommodationCard
            data={{ bedCount: bedrooms, bathCount: bathrooms, carCount: carSpaces }}
            iconSize={20}
            bedIcon={iconConstants.bedLarge}
            bathIcon={iconConstants.bathLarge}
            carIcon={iconConstants.carLarge}
          />
        ) : null}
        {sourcePropertyType ? (
          <Label
            text={capitalizeFirstLetter(sourcePropertyType)}
            containerStyle={styles.type}
            numberOfLines={1}
          />
        ) : null}
      </PreviewCard>
      {sheet}
    </>
  )
}

function ConfidenceChip({ band, onPress }: { band: string; onPress: () => void }) {
  const { label, color } = describeConfidence(band)
  return (
    <Touchable style={styles.chip} onPress={onPress}>
      <TextView title={label} containerStyle={styles.chipText} style={[styles.level, { color }]} />
      <Icon iconName={iconConstants.infoCircle} size={16} color={color} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 8,
    left: 8,
    padding: 8,
    borderRadius: 4,
    backgroundColor: AppColors.whiteShade1,
  },
  compactBadge: { top: 24, left: 16, padding: 4 },
  badgeText: { fontSize: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: AppColors.whiteShade1,
  },
  chipText: { flexShrink: 1 },
  level: { fontSize: 12, lineHeight: 16 },
  type: { minHeight: 24 },
})
