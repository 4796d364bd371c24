import { useState } from 'react'
import { useSharedService } from '#/core'
import { BorrowingPowerUtils, type BorrowingPowerUtilsOptions } from './borrowing-power-utils'

/** The app's side of the borrowing-power calculator, for the screen that opens or shows it. */
export function useBorrowingPowerUtils(options: BorrowingPowerUtilsOptions = {}) {
  const [isCompletionSent] = useState({ current: false })
  const { navigateToBorrowingPowerCalculator, handlePageTrackFn, handleEventTrackFn } =
    new BorrowingPowerUtils(options, isCompletionSent, useSharedService())
  const { formatDate } = BorrowingPowerUtils
  return { navigateToBorrowingPowerCalculator, handlePageTrackFn, handleEventTrackFn, formatDate }
}
