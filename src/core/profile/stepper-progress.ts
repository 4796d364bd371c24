import type { FinanceRecord, ProfileRecord } from './records'

/** Where a step is done: the tab of the profile, and the same on the web site. */
export type StepTarget = { stepId: number; url?: string; scrollToId?: string }

/** How far the profile is filled in. */
export type StepperDetails = {
  /** Empty until it is known. */
  title: string
  /** Continues the title, and leads to what is missing. */
  link: string
  navigateTo?: StepTarget
}

const progress = (title: string, link = '', navigateTo?: StepTarget): StepperDetails => ({
  title,
  link,
  navigateTo,
})

export const unknownProgress = progress('')

export function getStepperProgress(profile: ProfileRecord, finances: FinanceRecord) {
  if (!profile.firstName || !profile.lastName || !profile.email) {
    return progress('Step 1/3: Account Setup')
  }
  const hasPreferences = Boolean(
    (profile.state || profile.isOutsideAus) && profile.subscriberSituations,
  )
  const hasFinances = isAnythingKnown(finances)
  if (hasPreferences && hasFinances) return progress('Step 3/3: Financial details')
  if (hasPreferences) {
    const url = '/account/my-profile/my-finances/'
    return progress('Step 2 completed, ', 'continue to My Finance', { stepId: 1, url })
  }
  if (hasFinances) {
    const target = { stepId: 0, scrollToId: 'location-section' }
    return progress('Finance saved, last step ', 'search preferences', target)
  }
  return progress('Step 2/3: Search preferences')
}

const isAnythingKnown = (finances: FinanceRecord): boolean =>
  Boolean(
    finances.incomeDetails?.incomeAmount ||
      finances.incomeDetails?.totalSavingsAmount ||
      finances.preApprovalDetails?.id ||
      finances.borrowingPowerCalculator?.borrowingAmount ||
      finances.purchasingPowerCalculator?.maxPurchasePower,
  )
