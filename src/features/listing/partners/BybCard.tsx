/*
 * Draws the content of the report sheet in one of three states: loading, failed or the offer
 * itself. It holds no state; the parent passes in the report, the loading flag and the handler for
 * the button. The texts that depend on the report come from helpers in before-you-buy, while the
 * reasons and general notes are fixed strings. The provider's logo is exported too, as the card on
 * the listing page shows it as well.
 */
import { StyleSheet, Text, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Icon } from '#/ui/pictures/Icon'
import { ContentCard } from '#/ui/sections/ContentCard'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { ScreenLoadingSkeleton } from '#/ui/states/ScreenLoadingSkeleton'
import { TextView } from '#/ui/text/TextView'
import {
  type BybReportRecord,
  getFurtherCharge,
  getReportMessage,
  getReportTitle,
} from './before-you-buy'

type Props = {
  /** Missing when the provider could not be asked. */
  bybData?: BybReportRecord
  /**
   * Takes precedence over bybData, so an older report stays hidden while a new one is loading.
   */
  isLoading: boolean
  address: string
  onPressContinue: () => void
}

/** The offer of an inspection report, as the sheet shows it. */
export function BybCard({ bybData: report, isLoading, address, onPressContinue }: Props) {
  // Must come before the check for a report: while loading there may be none yet, and the failure
  // text would show too early.
  if (isLoading) return <ScreenLoadingSkeleton skeletonHeights={[10, 100, 3, 250, 3, 3, 3, 10]} />
  if (!report) {
    return (
      <EmptyScreen
        iconName={iconConstants.infoCircle}
        viewBox="0 0 20 20"
        primaryText={AppStrings.somethingWrong}
        secondaryText="The report is not available right now. Please try again later."
        containerStyle={styles.failure}
      />
    )
  }
  const message = getReportMessage(report)
  // A type check lets a price of 0 through as "$0"; a plain truth check would drop it, and React
  // Native would then meet a bare 0 outside a Text.
  const hasPrice = typeof report.price === 'number'

  // From here on the report is known to exist, so its fields are read without further checks for a
  // missing object.
  return (
    <ContentCard
      leftIconName={iconConstants.downloadReport}
      titleText={getReportTitle(report.report_type)}
      cardContainerStyle={styles.card}
    >
      <View style={styles.body}>
        <View style={styles.offer}>
          <View style={styles.home}>
            <TextView title={message} style={styles.text} />
            <TextView title={address} style={styles.address} />
          </View>
          <View>
            <TextView title={AppStrings.reportsFrom} style={styles.smallText} />
            {hasPrice && (
              <Text style={styles.price}>
                ${report.price}
                <Text style={styles.charge}>{getFurtherCharge(report)}</Text>
              </Text>
            )}
          </View>
        </View>
        <TextView title={report.long_disclaimer} style={styles.greyText} />
        {!report.is_report_live && report.eta ? (
          <View style={styles.delivery}>
            <Icon iconName={iconConstants.infoCircle} size={20} color={AppColors.iconColor} />
            <TextView
              title={report.eta}
              containerStyle={styles.shrinking}
              style={styles.smallText}
            />
          </View>
        ) : null}
        <View style={styles.reasons}>
          <TextView title={AppStrings.bybWhyChooseHeading} style={styles.reasonsTitle} />
          {reasons.map((reason) => (
            <View key={reason} style={styles.reason}>
              <TextView title="•" style={styles.text} />
              <TextView title={reason} containerStyle={styles.shrinking} style={styles.text} />
            </View>
          ))}
          <BybLogo width={190} height={45} />
        </View>
        <TextView title={AppStrings.bybCardInfo} style={styles.greyText} />
        <Button
          buttonTitle={AppStrings.Continue}
          containerStyle={styles.button}
          onPress={onPressContinue}
        />
      </View>
    </ContentCard>
  )
}

/** The provider's. */
export const BybLogo = ({ width, height }: { width: number; height: number }) => (
  <Icon
    iconName={iconConstants.beforeyoubuy}
    width={width}
    height={height}
    viewBox="0 0 1050 192"
    aria-label="Before You Buy"
  />
)

/**
 * The texts also serve as React keys in the list above, so no two of them may be the same.
 */
const reasons = [
  AppStrings.bybWhyChooseP1,
  AppStrings.bybWhyChooseP2,
  AppStrings.bybWhyChooseP3,
  AppStrings.bybWhyChooseP4,
]

/**
 * The row of the offer gives the message and address the free width through flex: 1, and the price
 * keeps its own width beside them, lined up at the bottom. Texts next to an icon or a bullet need
 * flexShrink, because React Native does not shrink items by default and a long line would run out
 * of the row instead of wrapping. The further charge sits inside the price's Text and inherits its
 * font and colour, so it sets just a smaller size.
 */
const styles = StyleSheet.create({
  failure: { paddingVertical: 48 },
  card: { paddingTop: 0, marginVertical: 0 },
  body: { gap: 16, marginTop: 16, marginHorizontal: 16 },
  offer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: AppColors.bubbles,
  },
  home: { flex: 1, gap: 4 },
  address: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, lineHeight: 24 },
  price: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 32,
    lineHeight: 38,
    color: AppColors.blackColor,
  },
  charge: { fontSize: 16 },
  text: { fontSize: 16, lineHeight: 22 },
  smallText: { fontSize: 14, lineHeight: 20 },
  greyText: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  delivery: { flexDirection: 'row', gap: 8 },
  shrinking: { flexShrink: 1 },
  reasons: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: AppColors.bybWCBg },
  reasonsTitle: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  reason: { flexDirection: 'row', gap: 8 },
  button: { alignSelf: 'stretch', justifyContent: 'center', height: 48 },
})
