import { useImperativeHandle, useRef } from 'react'
import { WebView as NativeWebView } from 'react-native-webview'
import { followOutsideLink, kindOfAddress } from './outside-links'
import type { WebViewProps } from './WebView'

export function WebView(props: WebViewProps) {
  const { ref, url, headers, userAgent, startScript, onMessage, onLoad, onError } = props
  const { onEnd, onNavigate, onOpenWindow, loader, failure } = props
  const view = useRef<NativeWebView>(null)

  useImperativeHandle(
    ref,
    () => ({
      postMessage: (text) => view.current?.postMessage(text),
      runScript: (script) => view.current?.injectJavaScript(script),
      goBack: () => view.current?.goBack(),
    }),
    [],
  )

  return (
    <NativeWebView
      ref={view}
      source={{ uri: url, headers }}
      userAgent={userAgent}
      injectedJavaScriptBeforeContentLoaded={startScript}
      // The library would hand whatever is not on its list to the system.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        if (isLoadable(request.url)) return true
        followOutsideLink(request.url).catch((problem) => onError?.(String(problem)))
        return false
      }}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      showsVerticalScrollIndicator={false}
      startInLoadingState={loader !== undefined}
      renderLoading={loader && (() => loader)}
      renderError={failure && (() => failure)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      onLoad={onLoad && (() => onLoad())}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      onContentProcessDidTerminate={onEnd}
      onRenderProcessGone={onEnd}
      onNavigationStateChange={(page) => onNavigate?.(page.url)}
      onOpenWindow={onOpenWindow && (({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl))}
    />
  )
}

/** Frames that a page fills itself start at an "about:" address. */
const isLoadable = (url: string) => kindOfAddress(url) === 'web' || url.startsWith('about:')
