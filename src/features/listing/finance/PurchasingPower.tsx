/*
 * Offers three entries to the money questions about a home: a block with two buttons, and two rows
 * that are pressed as a whole. Repayment presses go to a callback from the parent, while
 * purchasing-power presses open the web calculator and then report an event for the listing. The
 * entries hold no state and share one style sheet.
 */
import { StyleSheet, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { Button } from '#/ui/controls/Button'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { lisitngPurchasingPowerTrackEvent, listingPurchasingPowerView } from '../listing-analytics'

/**
 * Shared by CanYouAfford and PurchasingPower, so both open the same page in the common web view.
 */
const openCalculator = () =>
  NavigationService.navigate(RouteNames.commonWebView, {
    url: WebLinks.purchasingPowerCalculatorLink,
  })

type Props = { listing: ListingDetailRecord }
/**
 * The parent owns the jump, since nothing here knows where the repayments stand on the page.
 */
type JumpProps = { onPressRepayments: () => void }

/** Leads to what the home costs each month, and to the page that reckons what the user can pay. */
export const CanYouAfford = ({ listing, onPressRepayments }: Props & JumpProps) => (
  <View style={styles.question}>
    <TextView title={AppStrings.canYouAffordThisProperty} style={styles.title} role="heading" />
    <Button
      buttonTitle={AppStrings.calculateRepayment}
      containerStyle={styles.filledButton}
      onPress={onPressRepayments}
    />
    <Button
      buttonTitle={AppStrings.calculatePurchasePower}
      buttonTitleStyle={styles.buttonTitle}
      containerStyle={styles.button}
      onPress={() => {
        // Navigation is asked for first and the event follows, so an error thrown while reporting
        // cannot keep the page from opening.
        openCalculator()
        // A different event from the one the PurchasingPower row sends, which keeps the two ways
        // into the calculator apart in the reports.
        listingPurchasingPowerView(listing)
      }}
    />
  </View>
)

/** What remains to be asked about a home that is sold. */
export const CostOfOwnership = ({ onPressRepayments }: JumpProps) => (
  <Touchable style={styles.row} onPress={onPressRepayments}>
    <View style={styles.disc}>
      <Icon iconName={iconConstants.calculatorIconWhite} size={22} />
    </View>
    <TextView
      title={AppStrings.whatWouldItCostToOwn}
      containerStyle={styles.text}
      style={styles.title}
    />
    <Icon iconName={iconConstants.chevronright} size={24} />
  </Touchable>
)

/**
 * The whole row is the press target; the chevron has no handler of its own. Unlike
 * CostOfOwnership, it needs the listing, because its press is reported here.
 */
export const PurchasingPower = ({ listing }: Props) => (
  <Touchable
    style={styles.row}
    onPress={() => {
      openCalculator()
      lisitngPurchasingPowerTrackEvent(listing)
    }}
  >
    <TextView
      title={AppStrings.findOutWhatYouCanAfford}
      containerStyle={styles.text}
      style={styles.title}
    />
    <Icon iconName={iconConstants.chevronright} size={24} />
  </Touchable>
)

/**
 * In the rows, flex: 1 gives the text the width left over, which pushes the chevron to the far
 * edge. The disc is round because its radius of 24 is half of its 48 side.
 */
const styles = StyleSheet.create({
  question: {
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 24,
    marginTop: 8,
    backgroundColor: AppColors.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 24,
    marginVertical: 8,
    backgroundColor: AppColors.white,
  },
  text: { flex: 1 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  disc: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: AppColors.primary,
  },
  filledButton: { alignSelf: 'stretch', justifyContent: 'center', height: 44 },
  button: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    height: 44,
    borderColor: AppColors.quaternary,
    backgroundColor: AppColors.white,
  },
  buttonTitle: { color: AppColors.quaternary },
})
