import { useState } from 'react'
import { WebView } from 'react-native-webview'
import type { HtmlDocumentProps } from './HtmlDocument'
import { followOutsideLink } from './outside-links'

/** A page that ends again and again is left as it is. */
const MOST_OPENINGS = 10

export function HtmlDocument({ html, baseUrl }: HtmlDocumentProps) {
  const [opening, setOpening] = useState(0)
  // The system ends the page of an app that nobody looks at, and leaves it white.
  const openAnew = () => opening < MOST_OPENINGS && setOpening(opening + 1)
  return (
    <WebView
      key={opening}
      source={{ html, baseUrl }}
      style={{ backgroundColor: 'white' }}
      onContentProcessDidTerminate={openAnew}
      onRenderProcessGone={openAnew}
      onOpenWindow={({ nativeEvent }) => {
        followOutsideLink(nativeEvent.targetUrl).catch(() => undefined)
      }}
    />
  )
}
