import { useImperativeHandle, useRef } from 'react'
import { WebView as NativeWebView } from 'react-native-webview'
import type { WebViewProps } from './WebView'

export function WebView(props: WebViewProps) {
  const { ref, url, headers, userAgent, startScript, onMessage, onLoad, onError } = props
  const { onNavigate, onOpenWindow, loader, failure } = props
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
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      showsVerticalScrollIndicator={false}
      startInLoadingState={loader !== undefined}
      renderLoading={loader && (() => loader)}
      renderError={failure && (() => failure)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoad={onLoad && (() => onLoad())}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      onNavigationStateChange={(page) => onNavigate?.(page.url)}
      onOpenWindow={onOpenWindow && (({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl))}
    />
  )
}
