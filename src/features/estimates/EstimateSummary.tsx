import { StyleSheet, View } from 'react-native'
import type { OrbelDetailRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Touchable } from '#/ui/controls/Touchable'
import {
  isEstimateAvailable,
  showFormattedPriceOrbel,
  showImproveEstimate,
} from '#/ui/display/estimate-display'
import { ConfidenceRatingsAssignedModel } from '#/ui/estimates/ConfidenceSheet'
import { describeConfidence } from '#/ui/estimates/confidence-band'
import {
  type ActionSheetType,
  actionSheetType,
  CustomBottomSheet,
  useCustomBottomSheet,
} from '#/ui/overlays/CustomBottomSheet'
import { Icon } from '#/ui/pictures/Icon'
import { ThirdPartyLogo } from '#/ui/pictures/ThirdPartyLogo'
import { TextView } from '#/ui/text/TextView'
import { PropertyEstimationModal, usePartnerLogo } from './PropertyEstimationModal'

type Props = { estDetails: OrbelDetailRecord; onPressImprove: () => void }

/** What a home may be worth, how sure that is and whose figures it is made of. */
export function EstimateSummary({ estDetails, onPressImprove }: Props) {
  const [sheet, { snapToIndex, closeSheet, onChange, setCurrentSheet, currentSheet }] =
    useCustomBottomSheet()
  const { avmEstimate, clDisclaimers, updatedAt, isAlternatePage } = estDetails
  const logo = usePartnerLogo(estDetails)
  const price = showFormattedPriceOrbel(estDetails)

  const open = (kind: ActionSheetType) => {
    setCurrentSheet(kind)
    snapToIndex()
  }

  return (
    <>
      {price && isEstimateAvailable(estDetails) ? (
        <View style={styles.estimate}>
          <TextView title={`Estimate: ${price}`} style={styles.price} />
          <View style={styles.trust}>
            <Confidence
              band={avmEstimate?.avmConfidenceBand}
              onPress={() => open(actionSheetType.confidenceRatings)}
            />
            <ThirdPartyLogo
              imageSource={{ uri: logo }}
              isAtEnd
              containerStyle={styles.partner}
              onPress={() => open(actionSheetType.propertyEstimation)}
              aria-label={AppStrings.estimateInformation}
            />
          </View>
        </View>
      ) : (
        <NoEstimate />
      )}
      {updatedAt ? <TextView title={`Estimate ${updatedAt}`} style={styles.date} /> : null}
      {!isAlternatePage && showImproveEstimate(estDetails) && (
        <Button
          buttonTitle={AppStrings.estimateButtonText}
          buttonTitleStyle={styles.improveTitle}
          containerStyle={styles.improve}
          onPress={onPressImprove}
        />
      )}
      <CustomBottomSheet
        ref={sheet}
        label={
          currentSheet === actionSheetType.confidenceRatings
            ? AppStrings.confidenceRatings
            : AppStrings.estimateInformation
        }
        handleSheetChanges={onChange}
      >
        {currentSheet === actionSheetType.confidenceRatings ? (
          <ConfidenceRatingsAssignedModel
            data={clDisclaimers ?? undefined}
            state={estDetails.state ?? ''}
            toggleModal={closeSheet}
          />
        ) : (
          <PropertyEstimationModal estDetails={estDetails} />
        )}
      </CustomBottomSheet>
    </>
  )
}

function Confidence({ band, onPress }: { band: Maybe<string>; onPress: () => void }) {
  const { label, color } = describeConfidence(band ?? '')
  return (
    <Touchable style={styles.confidence} onPress={onPress} aria-label={label || 'Confidence'}>
      <TextView
        title={label}
        containerStyle={styles.shrinking}
        style={[styles.confidenceText, { color }]}
      />
      <Icon iconName={iconConstants.infoCircle} size={16} color={color} />
    </Touchable>
  )
}

const NoEstimate = () => (
  <View style={styles.noEstimate}>
    <Icon iconName={iconConstants.infoCircle} size={20} color={AppColors.primary} />
    <View style={styles.noEstimateTexts}>
      <TextView title="No estimate available" style={styles.noEstimateTitle} />
      <TextView
        title="We can't calculate an estimate for this property. This may be due to the property's unique features or limited recent sales in the area."
        style={styles.noEstimateText}
      />
    </View>
  </View>
)

const styles = StyleSheet.create({
  estimate: {
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: AppColors.whiteShade1,
  },
  price: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, lineHeight: 28 },
  trust: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    // As tall as the partner's logo, which comes later.
    minHeight: 24,
  },
  confidence: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
  shrinking: { flexShrink: 1 },
  confidenceText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, lineHeight: 20 },
  partner: { marginVertical: 0, marginLeft: 'auto' },
  noEstimate: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.divider,
  },
  noEstimateTexts: { flex: 1, gap: 4 },
  noEstimateTitle: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 20 },
  noEstimateText: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  date: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  improve: { padding: 0, borderWidth: 0, backgroundColor: AppColors.transparent },
  improveTitle: { fontSize: 16, lineHeight: 22, color: AppColors.primary },
})
