import { useState } from 'react'
import YoutubePlayer, { PLAYER_STATES } from 'react-native-youtube-iframe'
import { applicationId } from '#/shell/configuration'
import { videoHeight } from '#/theme/device-constants'
import type { VideoPlayerProps } from './VideoPlayer'

/**
 * What YouTube wants an app to call itself. The page runs scripts from outside, so it must not count
 * as one of the site's, which know the session.
 */
const pageOrigin = `https://${applicationId.toLowerCase()}`

export function VideoPlayer({ videoId, onPlay }: VideoPlayerProps) {
  const [isPlaying, setIsPlaying] = useState(false)
  return (
    <YoutubePlayer
      height={videoHeight}
      videoId={videoId}
      // Otherwise the page comes from a site of the package's author.
      useLocalHTML
      baseUrlOverride={pageOrigin}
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
