import { z } from 'zod'
import type { ProfileBody } from '#/core/profile/post-sign-up-repository'
import type { ProfileRecord } from '#/core/profile/records'
import { PHONE_NUMBER_CONFIG, REGEX } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { removeExtraSpacesInNumber } from '#/ui/display/common-helpers'
import { decodeHtmlEntities } from '#/ui/text/html-entities'

/** As they stand in the fields, but for the blanks of the phone number. */
export type ProfileDetails = { firstName: string; lastName: string; phone: string }

export const getDetails = (profile: ProfileRecord): ProfileDetails => ({
  firstName: decodeHtmlEntities(profile.firstName),
  lastName: decodeHtmlEntities(profile.lastName),
  phone: removeExtraSpacesInNumber(profile.mobile) ?? '',
})

export const longestName = 40
const { MAX_LENGTH } = PHONE_NUMBER_CONFIG

const name = (missing: string, tooLong: string) =>
  z.string().trim().min(1, missing).max(longestName, tooLong)

const rules = z.object({
  firstName: name(AppStrings.requiredFirstNameProfile, AppStrings.requiredFirstNameProfileLength),
  lastName: name(AppStrings.requiredLastNameProfile, AppStrings.requiredLastNameProfileLength),
  phone: z
    .string()
    .refine((phone) => !phone || REGEX.PHONE_NUMBER.test(phone), AppStrings.invalidPhone)
    .max(MAX_LENGTH, AppStrings.phoneNumberMust),
})

type Problems = Partial<Record<keyof ProfileDetails, string>>

/** One message for each field that is not right; undefined when all are. */
export function getProblems(details: ProfileDetails): Problems | undefined {
  const { error } = rules.safeParse(details)
  if (!error) return undefined
  const { firstName, lastName, phone } = z.flattenError(error).fieldErrors
  return { firstName: firstName?.[0], lastName: lastName?.[0], phone: phone?.[0] }
}

export const isChanged = (details: ProfileDetails, saved: ProfileDetails): boolean =>
  details.firstName.trim() !== saved.firstName ||
  details.lastName.trim() !== saved.lastName ||
  details.phone !== saved.phone

/** The number without blanks; what it was when more is typed than a number can have. */
export function changePhone(text: string, phone: string): string {
  const typed = text.replace(/\s/g, '')
  return typed.length > MAX_LENGTH ? phone : typed
}

export function getProfileBody({ firstName, lastName, phone }: ProfileDetails): ProfileBody {
  return {
    firstName: firstName.trim(),
    lastName: lastName.trim(),
    ...(phone && { mobile: phone }),
  }
}
