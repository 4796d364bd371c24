import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { guarded } from '#/features/search/guarded'
import { AppColors } from '#/theme/colors'
import { SectionHeader } from '#/ui/SectionHeader'
import type { ScrollToPosition } from '../use-scroll'
import { ReadMoreButtonHtml } from './ReadMoreButtonHtml'

type Props = { heading: string; description?: string; scrollToPosition: ScrollToPosition }

export function ProjectDescription({ heading, description, scrollToPosition }: Props) {
  const top = useRef(0)

  const scrollToTop = () =>
    requestAnimationFrame(() =>
      guarded('/ProjectDescription/handlePress', () => scrollToPosition(top.current)),
    )

  return (
    <View
      style={styles.card}
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y
      }}
    >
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
