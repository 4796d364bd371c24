import { StyleSheet, View } from 'react-native'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { isYoutubeUrl } from '#/ui/display/formats'
import { ContentCard } from '#/ui/sections/ContentCard'
import { VideoPlayer } from './VideoPlayer'
import { extractVideoId } from './video-id'

type Props = {
  videoURL?: string | null
  /** Called each time that playing starts. */
  handleVideo?: () => void
}

export function YoutubeVideoCard({ videoURL, handleVideo }: Props) {
  const videoId = videoURL && isYoutubeUrl(videoURL) ? extractVideoId(videoURL) : undefined
  if (!videoId) return null
  return (
    <ContentCard leftIconName={iconConstants.video} titleText={AppStrings.video}>
      <View style={styles.player}>
        <VideoPlayer videoId={videoId} onPlay={handleVideo} />
      </View>
    </ContentCard>
  )
}

const styles = StyleSheet.create({ player: { marginTop: 24, overflow: 'hidden' } })
