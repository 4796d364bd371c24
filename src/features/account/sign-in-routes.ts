export type SignInRoutes = {
  'Sign In': undefined
  'OTP Verify': { email: string; isKnown: boolean }
}
