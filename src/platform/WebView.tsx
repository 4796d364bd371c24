import {
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'

export type WebViewProps = {
  url: string
  headers?: Record<string, string>
  userAgent?: string
  /** Runs in every page before the page's own scripts. */
  startScript?: string
  /**
   * A text that the page has posted: in the app through `ReactNativeWebView.postMessage`, which a
   * page in a browser's frame replaces by `parent.postMessage`. `sender` is the address or origin
   * of the page or frame that has posted it.
   */
  onMessage?: (text: string, sender: string) => void
  onLoad?: () => void
  onError?: (description: string) => void
  /** The system has ended the page, as it does with those of an app that nobody looks at. */
  onEnd?: () => void
  /** The page has led to another address. */
  onNavigate?: (url: string) => void
  /** The page asks for a new window. */
  onOpenWindow?: (url: string) => void
  /** Lies over the page until it has loaded. */
  loader?: ReactElement
  /** Lies over a page that could not be reached. A browser's frame shows the browser's own. */
  failure?: ReactElement
  ref?: Ref<WebViewRef>
}

export type WebViewRef = {
  /** Sends the page a text, which it receives as a message event. */
  postMessage: (text: string) => void
  runScript: (script: string) => void
  goBack: () => void
}

const longestLoad = 5000

/**
 * A web page that fills its parent. In a browser it stands in a frame, where other hosts' pages stay
 * closed to the app: messages and loading are all there is, and new windows open as such.
 */
export function WebView({ url, onMessage, onLoad, loader, ref }: WebViewProps) {
  const [isLoading, setIsLoading] = useState(true)
  const frame = useRef<HTMLIFrameElement>(null)
  const steps = useRef({ taken: 0, isBack: false })

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    const isFromPage = source !== null && source === frame.current?.contentWindow
    if (isFromPage && typeof data === 'string') onMessage?.(data, origin)
  })

  useEffect(() => {
    const watch = new AbortController()
    window.addEventListener('message', (event) => receive(event), { signal: watch.signal })
    return () => watch.abort()
  }, [])

  // A frame that is given a download never tells that it has loaded.
  useEffect(() => {
    const timer = setTimeout(() => setIsLoading(false), longestLoad)
    return () => clearTimeout(timer)
  }, [])

  useImperativeHandle(
    ref,
    () => ({
      postMessage: (text) =>
        frame.current?.contentWindow?.postMessage(text, new URL(url, location.href).origin),
      runScript: () => {},
      goBack: () => {
        // The frame's steps are steps of the window: one too many would leave the app.
        if (steps.current.taken < 2) return
        steps.current.isBack = true
        window.history.back()
      },
    }),
    [url],
  )

  return (
    <>
      <iframe
        ref={frame}
        title="Web page"
        src={url}
        onLoad={() => {
          const { taken, isBack } = steps.current
          steps.current = { taken: isBack ? taken - 1 : taken + 1, isBack: false }
          setIsLoading(false)
          onLoad?.()
        }}
        style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
      />
      {isLoading && loader}
    </>
  )
}
