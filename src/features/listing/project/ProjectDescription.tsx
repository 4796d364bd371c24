import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { SectionHeader } from '#/ui/SectionHeader'
import { useOwnTop } from '#/ui/use-own-top'
import type { ScrollToPosition } from '../use-scroll'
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
