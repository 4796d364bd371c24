import { useEffect, useEffectEvent, useRef } from 'react'
import { videoHeight } from '#/theme/device-constants'

export type VideoPlayerProps = { videoId: string; onPlay?: () => void }

const player = 'https://www.youtube-nocookie.com'
const playing = 1

/** The player answers with its state once it has been told that somebody listens. */
export function VideoPlayer({ videoId, onPlay }: VideoPlayerProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const listen = () =>
    frame.current?.contentWindow?.postMessage(JSON.stringify({ event: 'listening' }), player)

  const receive = useEffectEvent(({ origin, source, data }: MessageEvent) => {
    if (origin !== player || source !== frame.current?.contentWindow) return
    const { event, info } = JSON.parse(String(data))
    if (event === 'onStateChange' && info === playing) onPlay?.()
  })
  useEffect(() => {
    const watch = new AbortController()
    window.addEventListener('message', (event) => receive(event), { signal: watch.signal })
    return () => watch.abort()
  }, [])

  return (
    <iframe
      ref={frame}
      title="Video"
      src={`${player}/embed/${videoId}?enablejsapi=1&playsinline=1`}
      loading="lazy"
      allow="encrypted-media; fullscreen; picture-in-picture"
      onLoad={listen}
      style={{ width: '100%', height: videoHeight, border: 0 }}
    />
  )
}
