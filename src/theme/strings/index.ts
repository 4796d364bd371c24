export { AppStrings } from './app-strings'
export { validateEmail } from './validate-email'
