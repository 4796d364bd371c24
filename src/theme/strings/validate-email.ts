import { REGEX } from '../device-constants'
import { AppStrings } from './app-strings'

/** The message to show for what stands in an e-mail field, or the empty text. */
export function validateEmail(value: string | null | undefined, label = ''): string {
  if (!value) return `${label} ${AppStrings.blankFirstName}`
  return REGEX.EMAIL.test(value) ? AppStrings.empty : AppStrings.invalidEmail
}
