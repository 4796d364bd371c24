import type { EAnalyticsEventName, EventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import {
  PostSignUpAnalyticsImpl,
  PostSignUpRepositoryImpl,
  SaveSituationGoalsUseCase,
  SaveStateLocationUseCase,
  type useSharedService,
} from '#/core'
import { getLocationBody, getSituations } from '#/features/account/search-preferences'
import {
  GOAL_SELECTION_ITEMS,
  LOCATION_SELECTION_ITEMS,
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
  'httpService' | 'configService' | 'toasterService' | 'analyticsService'
>

const getRepository = ({ httpService, configService }: Services) =>
  new PostSignUpRepositoryImpl(httpService, configService)

export function saveState(services: Services, [code = '']: readonly string[]) {
  trackState(services, 'OnSave', code === StateCode.OUTSIDE_AUS ? {} : { state: code })
  return new SaveStateLocationUseCase(getRepository(services), services.toasterService).execute(
    getLocationBody(code),
  )
}

export function saveGoals(services: Services, codes: readonly string[]) {
  const situations = getSituations(codes)
  trackGoals(services, 'OnSave', { checkBoxes: situations })
  return new SaveSituationGoalsUseCase(getRepository(services), services.toasterService).execute({
    situations,
  })
}

export const skipState = (services: Services) => trackState(services, 'OnSkip', {})
export const skipGoals = (services: Services) => trackGoals(services, 'OnSkip', {})

type Track = (services: Services, name: EAnalyticsEventName, dimensions: EventDimensions) => void

const trackState: Track = ({ analyticsService }, name, dimensions) =>
  new PostSignUpAnalyticsImpl(analyticsService).trackSelectState(
    dimensions,
    name,
    customUrl.homeBuy,
  )

const trackGoals: Track = ({ analyticsService }, name, dimensions) =>
  new PostSignUpAnalyticsImpl(analyticsService).trackSelectSituation(
    dimensions,
    name,
    customUrl.homeBuy,
  )
