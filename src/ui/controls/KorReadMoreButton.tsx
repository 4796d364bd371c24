import { useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { AppStrings } from '#/theme/strings'
import { TextView } from '../text/TextView'
import { useClippedText } from '../text/use-clipped-text'
import { ViewMoreButton } from './ViewMoreButton'

type Props = {
  text?: string | null
  /** How many lines show until the user asks for more. */
  lines: number
  /** Says "Read more" instead of "Show more". */
  isDiscription?: boolean
  style?: StyleProp<TextStyle>
  /** Called before the text collapses, which moves all that follows it. */
  autoScroll?: () => void
}

/** A text that is clipped when it is long. */
export function KorReadMoreButton({
  text,
  lines,
  isDiscription = false,
  style,
  autoScroll,
}: Props) {
  const { isMeasured, isLong, shownLines, measure } = useClippedText(lines)
  const [isExpanded, setIsExpanded] = useState(false)

  const toggle = () => {
    if (isExpanded) autoScroll?.()
    setIsExpanded(!isExpanded)
  }

  const [more, less] = isDiscription
    ? [AppStrings.readMore, AppStrings.readLess]
    : [AppStrings.showMore, AppStrings.showLess]

  return (
    <View>
      <TextView title={text} style={style} numberOfLines={isExpanded ? undefined : shownLines} />
      {!isMeasured && (
        <View style={styles.measured} aria-hidden>
          <TextView title={text} style={style} getNoOfLines={measure} />
        </View>
      )}
      {isLong && (
        <ViewMoreButton
          isExpanded={isExpanded}
          onPress={toggle}
          showMoreText={more}
          showLessText={less}
          containerStyle={styles.toggle}
          iconSize={18}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  /** Laid out in full, out of sight, to count its lines without a jump of the page. */
  measured: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  toggle: { marginTop: 16 },
})
