import {
  EAnalyticsEventAction,
  EAnalyticsEventCategory,
  type EAnalyticsEventName,
  EAnalyticsEventType,
  type EventDimensions,
} from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import type { useSharedService } from '#/core'
import {
  GOAL_SELECTION_ITEMS,
  LOCATION_SELECTION_ITEMS,
  SITUATION_CODE_TO_API_KEY_MAPPING,
  STATE_CODE_MAPPING,
  StateCode,
} from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'

export type PostSignUpStep = {
  items: readonly { code: string; label: string }[]
  config: {
    stepIndicator: string
    title: string
    subtitle: string
    skipButton: string
    saveButton: string
    /** Whether several choices can be made. */
    allowMultiple: boolean
  }
}

/** What a new user is asked: first for a state, then for what they want to do. */
export const postSignUpSteps: readonly PostSignUpStep[] = [
  {
    items: LOCATION_SELECTION_ITEMS,
    config: {
      stepIndicator: AppStrings.locationSelectionModalStepIndicator,
      title: AppStrings.locationSelectionModalTitle,
      subtitle: AppStrings.locationSelectionModalSubtitle,
      skipButton: AppStrings.locationSelectionModalSkipButton,
      saveButton: AppStrings.locationSelectionModalSaveButton,
      allowMultiple: false,
    },
  },
  {
    items: GOAL_SELECTION_ITEMS,
    config: {
      stepIndicator: AppStrings.goalsSelectionModalStepIndicator,
      title: AppStrings.goalsSelectionModalTitle,
      subtitle: AppStrings.goalsSelectionModalSubtitle,
      skipButton: AppStrings.locationSelectionModalSkipButton,
      saveButton: AppStrings.goalsSelectionModalSaveButton,
      allowMultiple: true,
    },
  },
]

/** The state to begin with, as far as the sign-in could tell where the user is. */
export function getDetectedState(country: string, state: string): string[] {
  if (country && country !== 'AU') return [StateCode.OUTSIDE_AUS]
  return state ? [STATE_CODE_MAPPING[state] ?? StateCode.OUTSIDE_AUS] : []
}

type Services = Pick<
  ReturnType<typeof useSharedService>,
  'httpService' | 'configService' | 'analyticsService'
>

type SaveAnswer = { success?: boolean; message?: string }

export function saveState(services: Services, [code = '']: readonly string[]): Promise<SaveAnswer> {
  const isOutside = code === StateCode.OUTSIDE_AUS
  trackState(services, 'OnSave', isOutside ? {} : { state: code })
  return services.httpService.put<SaveAnswer>({
    path: services.configService.getApiPaths().saveStateLocation,
    body: isOutside ? { isOutsideAus: true } : { state: code.toLowerCase() },
  })
}

export function saveGoals(services: Services, codes: readonly string[]): Promise<SaveAnswer> {
  const situations = codes.flatMap((code) => SITUATION_CODE_TO_API_KEY_MAPPING[code] ?? [])
  trackGoals(services, 'OnSave', { checkBoxes: situations })
  return services.httpService.put<SaveAnswer>({
    path: services.configService.getApiPaths().saveSituationGoals,
    body: { situations },
  })
}

export const skipState = (services: Services) => trackState(services, 'OnSkip', {})
export const skipGoals = (services: Services) => trackGoals(services, 'OnSkip', {})

type Tracker = (
  services: Services,
  eventName: EAnalyticsEventName,
  dimensions: EventDimensions,
) => void

const tracker =
  (name: 'OnSelectState' | 'OnSelectSituation'): Tracker =>
  ({ analyticsService }, eventName, dimensions) => {
    analyticsService.trackEvent(
      EAnalyticsEventCategory.User,
      EAnalyticsEventAction[name],
      eventName,
      '',
      EAnalyticsEventType[name],
      dimensions,
      customUrl.homeBuy,
    )
  }

const trackState = tracker('OnSelectState')
const trackGoals = tracker('OnSelectSituation')
