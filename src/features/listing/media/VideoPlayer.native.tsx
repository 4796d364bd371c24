import { useState } from 'react'
import YoutubePlayer, { PLAYER_STATES } from 'react-native-youtube-iframe'
import { videoHeight } from '#/theme/device-constants'
import type { VideoPlayerProps } from './VideoPlayer'

export function VideoPlayer({ videoId, onPlay }: VideoPlayerProps) {
  const [isPlaying, setIsPlaying] = useState(false)
  return (
    <YoutubePlayer
      height={videoHeight}
      videoId={videoId}
      // Android may crash where a screen with an opaque web page fades.
      webViewStyle={{ opacity: 0.99 }}
      play={isPlaying}
      onChangeState={(state: PLAYER_STATES) => {
        if (state !== PLAYER_STATES.PLAYING) return
        setIsPlaying(true)
        onPlay?.()
      }}
    />
  )
}
