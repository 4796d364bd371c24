import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { EPreApprovalStatusType } from '#/core'
import type { FinanceRecord } from '#/core/profile/records'
import { myFinancesPageViewPost } from '#/features/account/account-analytics'
import { TrackPropertiesList } from '#/features/estimates/tracked/TrackPropertiesList'
import { useTrackedProperties } from '#/features/estimates/tracked/use-tracked-properties'
import { HelpfulTools } from '#/features/home-loans/HelpfulTools'
import { openBrokerPage, openPage, type Target, useOpenTarget } from '#/features/home-loans/targets'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { budgetChanged, setBorrowingPowerSaved } from '#/shell/store/global-slice'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { Button } from '#/ui/controls/Button'
import { Icon } from '#/ui/pictures/Icon'
import { DividerView } from '#/ui/sections/DividerView'
import { KorText } from '#/ui/text/KorText'
import { TextView } from '#/ui/text/TextView'
import { BorrowingPowerCard, PurchasePowerCard } from './EstimateCards'
import { MY_FINANCES_HELPFUL_TOOL_CARDS } from './finance-tools'
import { IncomeSection } from './IncomeSection'
import { getIncome } from './income-changes'
import { PreApproval } from './PreApproval'

type Props = {
  financeData: FinanceRecord
  /** Reads the finances again; never fails. */
  refreshFinances: () => Promise<void>
  /** How often the user's means had changed when the finances were first read. */
  knownBudgetChanges: number
}

type Tracked = Pick<ReturnType<typeof useTrackedProperties>, 'changes' | 'load'>

const borrowingPower: Target = { url: WebLinks.borrowingPowerCalculatorLink }
const purchasePower: Target = { url: WebLinks.purchasingPowerCalculatorLink }

/** What the user can spend on a home, and what helps to find that out. */
export function MyFinances(props: Props) {
  const { financeData } = props
  const openTarget = useOpenTarget()
  const { trackedProperties, ...tracked } = useTrackedProperties('MyFinances')
  const { leaveFor, refreshFinances } = useReturns(props, tracked)

  useEffect(() => {
    // Each record that comes counts as another look at the page.
    if (financeData) myFinancesPageViewPost()
  }, [financeData])

  const open = (target: Target) => {
    if ('url' in target && target.url === WebLinks.purchasingPowerCalculatorLink) {
      leaveFor('purchasePower')
    }
    openTarget(target)
  }

  const { incomeDetails, preApprovalDetails, borrowingPowerCalculator } = financeData
  const savedPurchasePower =
    financeData.purchasingPowerCalculator ?? financeData.purchasePowerCalculator
  const income = getIncome(incomeDetails)

  return (
    <KeyboardAwareScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      bottomOffset={24}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
    >
      <View style={styles.column}>
        <PrivacyNotice />
        {/* Other values from the server start a form anew; the same ones leave it as it is. */}
        <IncomeSection
          key={JSON.stringify(income)}
          stored={income}
          refreshFinances={refreshFinances}
        />
        <DividerView containerStyle={styles.divider} />
        {borrowingPowerCalculator?.borrowingAmount &&
        !isPreApprovalValid(preApprovalDetails?.preApprovalStatus) ? (
          <BorrowingPowerCard
            estimate={borrowingPowerCalculator}
            incomeDetails={incomeDetails}
            onPressRecalculate={() => open(borrowingPower)}
            refreshFinances={refreshFinances}
          />
        ) : null}
        {savedPurchasePower && (
          <PurchasePowerCard
            estimate={savedPurchasePower}
            incomeDetails={incomeDetails}
            onPressRecalculate={() => open(purchasePower)}
            refreshFinances={refreshFinances}
          />
        )}
        <PreApproval details={preApprovalDetails} refreshFinances={refreshFinances} />
      </View>
      <TrackPropertiesList
        title={AppStrings.yourEstimatedEquity}
        trackedProperties={trackedProperties}
        onNavigateToDetails={() => leaveFor('trackedProperty')}
      />
      <HelpfulTools
        heading={AppStrings.toolsAndCalculators}
        cards={MY_FINANCES_HELPFUL_TOOL_CARDS}
        onPress={({ target }) => open(target)}
      />
      <View style={styles.broker}>
        <KorText
          text="Get free expert advice with your home loan"
          containerStyle={styles.brokerBox}
          style={styles.brokerText}
        />
        <Button buttonTitle="Contact a broker" onPress={openBrokerPage} />
      </View>
    </KeyboardAwareScrollView>
  )
}

/** A lender's word counts for more than an estimate. */
const isPreApprovalValid = (status: unknown) =>
  status === EPreApprovalStatusType.OFFER_READY || status === EPreApprovalStatusType.EXPIRING_SOON

/**
 * Reads again what has changed on other pages once the user comes back from them, and after the
 * changes made here.
 */
function useReturns({ refreshFinances: readAgain, knownBudgetChanges }: Props, tracked: Tracked) {
  const isFocused = useIsFocused()
  const dispatch = useAppDispatch()
  const budgetChanges = useAppSelector(({ global }) => global.budgetChanges)
  const left = useRef<'purchasePower' | 'trackedProperty'>(undefined)
  const known = useRef({ budget: knownBudgetChanges, homes: -1 })

  const comeBack = useEffectEvent(async (budget: number, homes: number) => {
    const from = left.current
    const { budget: knownBudget, homes: knownHomes } = known.current
    left.current = undefined
    known.current = { budget, homes }
    dispatch(setBorrowingPowerSaved(false))
    if (from === 'trackedProperty' || homes !== knownHomes) await tracked.load()
    if (from || budget !== knownBudget) await readAgain()
  })
  useEffect(() => {
    if (isFocused) comeBack(budgetChanges, tracked.changes)
  }, [isFocused, budgetChanges, tracked.changes])

  return {
    /** Tells which page the user is going to come back from. */
    leaveFor: (page: 'purchasePower' | 'trackedProperty') => {
      left.current = page
    },
    /** After each change made here: homes found before are tagged by the old figures. */
    refreshFinances: () => {
      known.current.budget += 1
      dispatch(budgetChanged())
      return readAgain()
    },
  }
}

const privacyText =
  'We use your financial details exclusively to personalise your experience and provide actionable insights. We never share this data with agents, brokers, or lenders unless you explicitly ask us to. Read more about our commitment to protecting your privacy '

const PrivacyNotice = () => (
  <View style={styles.notice}>
    <Icon iconName={iconConstants.lock2} size={22} color={AppColors.primary} />
    <TextView
      title={
        <>
          {privacyText}
          <Text
            style={styles.link}
            role="link"
            onPress={() => openPage(WebLinks.privacyPolicyLink)}
          >
            here.
          </Text>
        </>
      }
      containerStyle={styles.noticeBox}
      style={styles.noticeText}
    />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: { paddingBottom: 40 },
  column: { gap: 24, margin: 16 },
  divider: { marginVertical: 0 },
  notice: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: AppColors.primaryBackgroundColor,
  },
  noticeBox: { flex: 1 },
  noticeText: { fontSize: 14, lineHeight: 20 },
  link: { color: AppColors.primary, textDecorationLine: 'underline' },
  broker: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginHorizontal: 16,
    padding: 20,
    borderRadius: 16,
    backgroundColor: AppColors.cello,
  },
  brokerBox: { flexGrow: 1, flexBasis: 120 },
  brokerText: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.white,
  },
})
