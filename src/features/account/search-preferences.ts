import type { LocationBody } from '#/core/profile/post-sign-up-repository'
import type { ProfileRecord } from '#/core/profile/records'
import {
  GOAL_SELECTION_ITEMS,
  SITUATION_CODE_TO_API_KEY_MAPPING,
  StateCode,
} from '#/theme/device-constants'

/** The server takes states in small letters; without a state it forgets the one it has. */
export function getLocationBody(code: string | undefined): LocationBody {
  if (!code) return {}
  return code === StateCode.OUTSIDE_AUS ? { isOutsideAus: true } : { state: code.toLowerCase() }
}

export function getStateCode({ isOutsideAus, state }: ProfileRecord): string[] {
  if (isOutsideAus) return [StateCode.OUTSIDE_AUS]
  return state ? [state.toUpperCase()] : []
}

export const getSituations = (goals: readonly string[]): string[] =>
  goals.flatMap((goal) => SITUATION_CODE_TO_API_KEY_MAPPING[goal] ?? [])

export function getGoals({ subscriberSituations }: ProfileRecord): string[] {
  const codes = GOAL_SELECTION_ITEMS.map(({ code }) => code)
  return codes.filter((code) =>
    subscriberSituations?.includes(SITUATION_CODE_TO_API_KEY_MAPPING[code] ?? ''),
  )
}
