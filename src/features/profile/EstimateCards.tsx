import {
  BorrowingCalculatorRepositoryImpl,
  DeleteBorrowingMetricsUseCase,
  DeletePurchasingPowerUseCase,
  EToastMsg,
  PurchasingPowerRepositoryImpl,
  useSharedService,
} from '#/core'
import type {
  BorrowingPowerRecord,
  IncomeRecord,
  PurchasePowerRecord,
} from '#/core/profile/records'
import type { Maybe } from '#/core/records/api-record'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { formatCurrency } from '#/ui/display/common-helpers'
import { getBorrowingPowerTexts, getPurchasePowerTexts } from './estimates'
import { SavedCard } from './SavedCard'
import { useChange } from './use-change'

type Props<Estimate> = {
  estimate: Estimate
  incomeDetails: Maybe<IncomeRecord>
  onPressRecalculate: () => void
  refreshFinances: () => Promise<void>
}

const outdated = {
  text: AppStrings.update,
  backgroundColor: AppColors.bgMediumConfidence,
  color: AppColors.orangeShade3,
}

/** What the user could borrow, as the calculator of the site had it. */
export function BorrowingPowerCard({
  estimate,
  incomeDetails,
  onPressRecalculate,
  refreshFinances,
}: Props<BorrowingPowerRecord>) {
  const { httpService, configService, toasterService } = useSharedService()
  const { isBusy, send } = useChange(refreshFinances)
  const { amount, isOutdated, subtitle } = getBorrowingPowerTexts(estimate, incomeDetails)

  const remove = () => {
    const repository = new BorrowingCalculatorRepositoryImpl(httpService, configService)
    const useCase = new DeleteBorrowingMetricsUseCase(repository, toasterService)
    send({
      request: () => useCase.execute({ id: estimate.id ?? 0 }),
      done: EToastMsg.borrowingMetricsDeleted,
      failed: EToastMsg.borrowingMetricsFailedToDelete,
      eventName: '/MyProfileForm/handleClearBorrowingPowerCalculator',
    })
  }

  return (
    <SavedCard
      title={AppStrings.borrowingPowerEstimate2}
      badge={isOutdated ? outdated : undefined}
      amount={formatCurrency(amount)}
      text={subtitle}
      buttonTitle={AppStrings.recalculate}
      onPressButton={onPressRecalculate}
      onPressDelete={remove}
      isBusy={isBusy}
    />
  )
}

/** The most that the user could pay for a home, as the calculator of the site had it. */
export function PurchasePowerCard({
  estimate,
  incomeDetails,
  onPressRecalculate,
  refreshFinances,
}: Props<PurchasePowerRecord>) {
  const { httpService, configService, toasterService } = useSharedService()
  const { isBusy, send } = useChange(refreshFinances)
  const { amount, ratio, isOutdated, subtitle } = getPurchasePowerTexts(estimate, incomeDetails)

  const remove = () => {
    const repository = new PurchasingPowerRepositoryImpl(httpService, configService)
    const useCase = new DeletePurchasingPowerUseCase(repository, toasterService)
    send({
      request: () => useCase.execute({ id: estimate.id ?? 0 }),
      done: EToastMsg.purchasingPowerDeleted,
      failed: EToastMsg.purchasingPowerFailedToDelete,
      eventName: '/MyProfileForm/handleClearPurchasingPowerCalculator',
    })
  }

  return (
    <SavedCard
      title={AppStrings.purchasePowerEstimate}
      badge={isOutdated ? outdated : undefined}
      amount={formatCurrency(amount)}
      amountNote={ratio}
      text={subtitle}
      buttonTitle={AppStrings.recalculate}
      onPressButton={onPressRecalculate}
      onPressDelete={remove}
      isBusy={isBusy}
    />
  )
}
