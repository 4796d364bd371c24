import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { useOwnTop } from '#/ui/scrolling/use-own-top'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import { SectionHeader } from '#/ui/sections/SectionHeader'
import { ReadMoreButtonHtml } from './ReadMoreButtonHtml'

type Props = { heading: string; description?: string; scrollToPosition: ScrollToPosition }

export function ProjectDescription({ heading, description, scrollToPosition }: Props) {
  const { onLayout, scrollToTop } = useOwnTop(scrollToPosition)

  return (
    <View style={styles.card} onLayout={onLayout}>
      <SectionHeader titleText={heading} />
      <ReadMoreButtonHtml
        htmlContent={description}
        wordCount={10}
        textStyle={bodyText}
        autoScroll={scrollToTop}
      />
    </View>
  )
}

const bodyText = { fontSize: 16, lineHeight: 20, color: AppColors.iconColor }

const styles = StyleSheet.create({
  card: { padding: 16, marginVertical: 16, backgroundColor: AppColors.white },
})
