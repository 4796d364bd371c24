/*
 * Shows a heading and a description that is cut short until the reader expands it. A second,
 * hidden copy of the text is laid out without a limit and reports its lines to `measure`; the
 * hook's answer decides whether the button appears and how many lines show. The card also notes
 * its own position on layout, so that toggling can scroll back to its top.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppStrings } from '#/theme/strings'
import { ViewMoreButton } from '#/ui/controls/ViewMoreButton'
import { useOwnTop } from '#/ui/scrolling/use-own-top'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import { TextView } from '#/ui/text/TextView'
import { useClippedText } from '#/ui/text/use-clipped-text'
import { profileStyles } from './profile-styles'

type Props = { heading: string; description: string; scrollToPosition: ScrollToPosition }

/** So many lines of a long text show at first. */
const fewLines = 11

export function AboutAgentAgency({ heading, description, scrollToPosition }: Props) {
  const [isExpanded, setIsExpanded] = useState(false)
  const { isLong, shownLines, measure } = useClippedText(fewLines)
  const { onLayout, scrollToTop } = useOwnTop(scrollToPosition)

  // Scrolling matters most on collapsing: when a text of 60 lines shrinks to a few, a reader at
  // its end would be left far below the card.
  const toggle = () => {
    setIsExpanded(!isExpanded)
    scrollToTop()
  }

  return (
    <View style={profileStyles.card} onLayout={onLayout}>
      <TextView title={heading} style={profileStyles.heading} role="heading" />
      {description !== '' && (
        <View>
          <TextView
            title={description}
            style={profileStyles.text}
            numberOfLines={isExpanded ? undefined : shownLines}
          />
          <View style={styles.measured} aria-hidden>
            <TextView title={description} style={profileStyles.text} getNoOfLines={measure} />
          </View>
        </View>
      )}
      {isLong && (
        <ViewMoreButton
          isExpanded={isExpanded}
          showMoreText="See all"
          showLessText={AppStrings.seeLessCapitalize}
          onPress={toggle}
        />
      )}
    </View>
  )
}

/**
 * `left` and `right` of 0 give the copy the width of the visible text. Width and text style have
 * to match, or the lines would break elsewhere and the count would be wrong.
 */
const styles = StyleSheet.create({
  /** Laid out in full, out of sight, to count its lines without a jump of the page. */
  measured: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
})
