import type { NumberedDimensions } from '#/analytics/dimensions'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { AppStrings } from '#/theme/strings'

const sendUserEvent = (action: string, name?: string, dimensions?: NumberedDimensions) =>
  trackMatomoEvent({
    customEventCategory: AppStrings.user,
    customEventAction: action,
    customEventName: name,
    customInformation: dimensions,
  })

// Sign-in

export const loginPageViewPost = () =>
  trackMatomoPageView({
    customUrl: customUrl.loginMobile,
    customTitle: AppStrings.loginPageMatomo,
  })

export const signInClickwithEmail = (action: string, email = '') =>
  sendUserEvent(action, AppStrings.email, email ? { dimension20: email } : undefined)

export const loginSocialSignInEvent = (provider: string) =>
  sendUserEvent(AppStrings.SocialSignInClick, provider)

// Ends of a session

const sendEnd = (action: string, email: string, socialType: string) => {
  if (email) sendUserEvent(action, socialType || AppStrings.email, { dimension20: email })
}

export const logoutTrackEvent = (email: string, socialType: string) =>
  sendEnd(AppStrings.logout, email, socialType)

export const myAccountDeleteAccount = (email: string, socialType: string) =>
  sendEnd(AppStrings.matomoDeleteAccount, email, socialType)

// The account's pages

export const myAccountPageViewPost = () =>
  trackMatomoPageView({
    customUrl: customUrl.userAccount,
    customTitle: AppStrings.myAccountPage,
  })

export const myProfilePageViewPost = (dimensions?: NumberedDimensions) =>
  trackMatomoPageView({
    customUrl: customUrl.userMyProfile,
    customTitle: AppStrings.myProfilePage,
    customInformation: dimensions,
  })

export const myFinancesPageViewPost = () =>
  trackMatomoPageView({
    customUrl: customUrl.userMyFinances,
    customTitle: AppStrings.myFinancePage,
  })

export function myProfileSubmitEvent(record?: { fullName?: string; email?: string }) {
  if (!record) return
  sendUserEvent('SavedPropertyProfile', undefined, {
    ...(record.fullName && { dimension18: record.fullName }),
    ...(record.email && { dimension20: record.email }),
  })
}

// Settings

export function notificationPageView({ title }: { title: string }) {
  if (title) trackMatomoPageView({ customUrl: customUrl.settingsUrl, customTitle: title })
}

export function deletePageView({ title }: { title: string }) {
  if (title) trackMatomoPageView({ customUrl: customUrl.deleteAccountPageUrl, customTitle: title })
}

export const enableDisableSettingMatomo = (action: string, name: string) =>
  trackMatomoEvent({
    customEventCategory: AppStrings.user,
    customEventAction: action,
    customEventName: name,
    customUrl: customUrl.settingsUrl,
  })
