import { z } from 'zod'
import { PHONE_NUMBER_CONFIG, REGEX } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'

/** Who sends a form. */
export type Person = { firstName: string; lastName: string; email: string; phone: string }

const isPhoneNumber = (phone: string) => !phone || REGEX.PHONE_NUMBER.test(phone)

/** The first rule that a value breaks gives its message. */
export const personRules = {
  firstName: z.string().min(1, AppStrings.requiredFirstName),
  lastName: z.string().min(1, AppStrings.requiredLastName),
  phone: z
    .string()
    .overwrite((phone) => phone.replace(/\s/g, ''))
    .refine(isPhoneNumber, AppStrings.invalidPhone)
    .max(PHONE_NUMBER_CONFIG.MAX_LENGTH, AppStrings.phoneNumberMust),
  email: z
    .string()
    .min(1, AppStrings.requiredEmail)
    .regex(z.regexes.email, AppStrings.invalidEmailInput)
    .regex(REGEX.EMAIL, AppStrings.invalidEmail),
}

export type PersonRules = typeof personRules
