/*
 * Shows a web address inside the app and, for pages of the site's own domain, gives the page the
 * user's session and acts on the messages it sends back. The screen takes the address from the
 * route and hands it to an inner browser, which keeps two addresses apart: the one the web view
 * was told to load and the one the user has reached since. Links, messages and retries work by
 * changing one or both. Whether the reached address is the site's own decides which scripts run,
 * which origins are noted and which messages count.
 */
import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native'
import { type RefObject, useEffect, useRef, useState } from 'react'
import { AppState, StyleSheet, View } from 'react-native'
import { followOutsideLink, kindOfAddress } from '#/platform/outside-links'
import { WebView, type WebViewRef } from '#/platform/WebView'
import { apiConstants, isDevelopment } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames, type Routes } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { isAndroid } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { shareOrCopy } from '#/ui/homes/sharing'
import { NavigationHeader } from '#/ui/screen/NavigationHeader'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { FailedPage } from '#/ui/states/FailedPage'
import { Loader } from '#/ui/states/Loader'
import type { CalculatorOpener } from './borrowing-power-utils'
import { getUrlWithQueryParams, isAllowedUrl } from './own-pages'
import { handlePageMessage } from './page-messages'
import { sessionRefreshScript, sessionStartScript } from './session-script'
import { noteSiteWithSession } from './sites-with-session'
import { useBorrowingPowerUtils } from './use-borrowing-power-utils'
import { usePurchasingPower } from './use-purchasing-power'

export type CommonWebViewParams = CalculatorOpener & {
  /** The site's front page without one. */
  url?: string
}

/**
 * Merges this screen's parameters into the shared route table, so that typed navigation knows
 * them. The `undefined` lets the route be opened with no parameters at all.
 */
declare module '#/shell/routes' {
  interface RouteParams {
    [RouteNames.commonWebView]: CommonWebViewParams | undefined
  }
}

/** Shows web pages: those of the portal's own site, which know the user, and anybody else's. */
export function CommonWebView() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.commonWebView>>()
  useStatusBarEffect(false)
  // The default steps in for a missing url alone; an empty one goes on to the check below as it
  // is.
  const { url = apiConstants.brixApiUrl, ...opener } = params ?? {}
  if (kindOfAddress(url) !== 'web') return <NoPage />
  // An open screen can be sent on to another page.
  return <Browser key={url} url={url} {...opener} />
}

/** Many addresses come from partners and agents, and not each is that of a page. */
const NoPage = () => (
  <View style={styles.screen}>
    <NavigationHeader title={AppStrings.NavigateToBackText} />
    <FailedPage />
  </View>
)

function Browser({ url, ...opener }: CalculatorOpener & { url: string }) {
  // What the web view was told to load. `visit` serves as its key, so raising it mounts a new web
  // view even when the url stays the same, as on a retry.
  const [opened, setOpened] = useState({ url: getUrlWithQueryParams(url), visit: 0 })
  /** Follows the links that the user takes from the page opened. */
  const [address, setAddress] = useState(opened.url)
  const view = useRef<WebViewRef>(null)
  const profile = useAppSelector((state) => state.login.profile)
  const dispatch = useAppDispatch()
  const { handleEventTrackFn, handlePageTrackFn } = useBorrowingPowerUtils({ ...opener, dispatch })
  const { savePurchasingPowerMetrics } = usePurchasingPower()
  // Judged by the address reached, not by the one opened, so the session scripts are no longer
  // handed over once a link has led off the site.
  const isOwnPage = isAllowedUrl(address)
  const refreshScript = isOwnPage ? sessionRefreshScript(profile) : undefined
  useSessionRefresh(view, refreshScript)

  // SiteSessionEraser later works through the origins noted here. Noting one again adds no second
  // entry.
  useEffect(() => {
    if (isOwnPage && profile.token) noteSiteWithSession(address)
  }, [isOwnPage, profile.token, address])

  const open = (target: string) => {
    const page = getUrlWithQueryParams(target)
    setAddress(page)
    setOpened(({ visit }) => ({ url: page, visit: visit + 1 }))
  }

  const follow = (target: string) => {
    const page = getUrlWithQueryParams(target)
    // For a link within the site that lacks the header parameter, `page` differs from `target` and
    // is loaded anew. When that page is reported in turn, it equals `address` and stops here, so
    // the reload does not repeat itself.
    if (kindOfAddress(target) !== 'web' || page === address) return
    // A link can lead to the site's page with its own header, or back to the site from outside.
    const isOpenedAnew = page !== target || (isAllowedUrl(target) && !isOwnPage)
    if (isOpenedAnew) open(page)
    else setAddress(page)
  }

  const receive = (text: string, sender: string) => {
    // A page of the site can hold a foreign frame, and a foreign page one of the site.
    if (!isOwnPage || !isAllowedUrl(sender)) return
    try {
      // The catch below covers what fails at once, such as text that is not JSON.
      // `handleEventTrackFn` runs on after this call has returned and logs its own failures.
      handlePageMessage(text, {
        handleEventTrack: handleEventTrackFn,
        handlePageTrack: handlePageTrackFn,
        savePurchasingPowerMetrics,
        // Given `open`, a page asked for by message replaces the one in this web view, while
        // `onOpenWindow` is given `openScreen` and puts a new screen on top.
        openPage: (target) => followLink(target, open),
      })
    } catch (error) {
      logError({ error, eventName: '/WebView/handleMessage' })
    }
  }

  return (
    <View style={styles.screen}>
      <NavigationHeader
        title={AppStrings.NavigateToBackText}
        rightIcon={{ ...shareIcon, isDisabled: false, onPress: () => shareAddress(address) }}
      />
      <View style={styles.page}>
        <WebView
          key={opened.visit}
          ref={view}
          url={opened.url}
          userAgent={isDevelopment ? 'ostrel-ua' : undefined}
          startScript={isOwnPage ? sessionStartScript(profile) : undefined}
          onMessage={receive}
          onNavigate={follow}
          onOpenWindow={(target) => followLink(target, openScreen)}
          onLoad={() => refreshScript && view.current?.runScript(refreshScript)}
          onEnd={() => open(address)}
          onError={(error) => logError({ error, eventName: 'WebView/urlOnError' })}
          loader={<Loader />}
          failure={<FailedPage onTryAgain={() => open(address)} containerStyle={styles.failure} />}
        />
      </View>
    </View>
  )
}

const followLink = (address: string, showPage: (url: string) => void) =>
  followOutsideLink(address, showPage).catch((error) =>
    logError({ error, eventName: 'WebView/urlOnError' }),
  )

const openScreen = (url: string) => NavigationService.push(RouteNames.commonWebView, { url })

const REFRESH_DELAY_MS = 1000

/** The page may have lost the session, or keep an older one, while the user was elsewhere. */
function useSessionRefresh(view: RefObject<WebViewRef | null>, script?: string) {
  const isFocused = useIsFocused()

  useEffect(() => {
    if (!isFocused || !script) return
    // The ref is read when the timer fires, so a web view mounted in the meantime gets the script
    // and a missing one is skipped.
    const refreshSoon = () => setTimeout(() => view.current?.runScript(script), REFRESH_DELAY_MS)
    let timer = refreshSoon()
    const appStates = AppState.addEventListener('change', (state) => {
      // Any change of state drops the waiting run. Leaving the app after 400 ms cancels it, and
      // coming back starts a full 1000 ms again.
      clearTimeout(timer)
      if (state === 'active') timer = refreshSoon()
    })
    // Runs on losing focus and on a new script too, so a timer cannot write the session of an
    // earlier profile.
    return () => {
      clearTimeout(timer)
      appStates.remove()
    }
  }, [view, isFocused, script])
}

const shareAddress = (url: string) => guarded('/WebView/shareOptions', () => shareOrCopy({ url }))

const shareIcon = isAndroid
  ? { iconName: iconConstants.androidShareIcon, size: 24, 'aria-label': 'Share' }
  : { iconName: iconConstants.shareIcon, size: 30, 'aria-label': 'Share' }

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  page: { flex: 1 },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: AppColors.white },
})
