import type { Maybe } from '#/core/records/api-record'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { EEnergyRating } from '../listing-detail'

/** How sure the assessor of a home's energy score is. */
export const EAccuracyStatus = {
  HIGH_CONFIDENCE: 'high_confidence',
  MEDIUM_CONFIDENCE: 'medium_confidence',
  LOW_CONFIDENCE: 'low_confidence',
} as const
export type EAccuracyStatus = (typeof EAccuracyStatus)[keyof typeof EAccuracyStatus]

const bandColors = new Map<Maybe<string>, string>([
  [EEnergyRating.POOR, AppColors.poor],
  [EEnergyRating.AVERAGE, AppColors.average],
  [EEnergyRating.GOOD, AppColors.good],
  [EEnergyRating.EXCELLENT, AppColors.excellent],
  [EEnergyRating.OUTSTANDING, AppColors.outstanding],
])

export const getHomeEnergyColor = (band: Maybe<string>): string =>
  bandColors.get(band) ?? AppColors.good

type AccuracyLevel = { text: string; color: string; eventName: string }

const accuracyLevels = new Map<Maybe<string>, AccuracyLevel>([
  [
    EAccuracyStatus.HIGH_CONFIDENCE,
    {
      text: AppStrings.highAccuracy,
      color: AppColors.highAccuracy,
      eventName: 'High Accuracy',
    },
  ],
  [
    EAccuracyStatus.MEDIUM_CONFIDENCE,
    {
      text: AppStrings.mediumAccuracy,
      color: AppColors.mediumAccuracy,
      eventName: 'Medium Accuracy',
    },
  ],
  [
    EAccuracyStatus.LOW_CONFIDENCE,
    { text: AppStrings.lowAccuracy, color: AppColors.lowAccuracy, eventName: 'Low Accuracy' },
  ],
])

export const getAccuracyLevel = (confidence: Maybe<string>) => accuracyLevels.get(confidence)

/** One decimal, cut off: a home must not seem better than it is. */
export function formatToOneDecimal(value: Maybe<number>): string {
  if (typeof value !== 'number') return value ?? ''
  if (value === 0) return '0'
  const [whole, decimals = '0'] = String(value).split('.')
  return `${whole}.${decimals.charAt(0)}`
}

export const getScoreText = (score: Maybe<number>): string =>
  score === 10 ? '10' : formatToOneDecimal(score)
