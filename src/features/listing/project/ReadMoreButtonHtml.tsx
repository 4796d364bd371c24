import { useState } from 'react'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { RenderHtmlText } from '#/ui/text/RenderHtmlText'
import { TextView } from '#/ui/text/TextView'
import { firstWords } from './project-texts'

type Props = {
  htmlContent?: string
  /** How many words show until the user asks for more. */
  wordCount: number
  textStyle?: Pick<TextStyle, 'fontSize' | 'lineHeight' | 'color'>
  /** Called after the text has opened or closed. */
  autoScroll?: () => void
}

/** The first words of an HTML text, and all of it on demand. */
export function ReadMoreButtonHtml({ htmlContent = '', wordCount, textStyle, autoScroll }: Props) {
  const [isExpanded, setIsExpanded] = useState(false)

  const toggle = () => {
    setIsExpanded(!isExpanded)
    autoScroll?.()
  }

  return (
    <View>
      <RenderHtmlText
        htmlSource={{ html: isExpanded ? htmlContent : firstWords(htmlContent, wordCount) }}
        textStyle={textStyle}
        tagsStyles={tagsStyles}
      />
      <Touchable style={styles.toggle} onPress={toggle} aria-expanded={isExpanded}>
        <TextView
          title={isExpanded ? AppStrings.readLess : AppStrings.readMore}
          style={styles.toggleText}
        />
        <Icon
          iconName={isExpanded ? iconConstants.chevronup : iconConstants.chevrondown}
          size={15}
          color={AppColors.primary}
        />
      </Touchable>
    </View>
  )
}

const tagsStyles = {
  ul: { marginTop: 10, marginBottom: 10, paddingLeft: 20 },
  li: { marginBottom: 5 },
  p: { marginTop: 10, marginBottom: 10 },
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  toggleText: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 15,
    lineHeight: 20,
    color: AppColors.primary,
  },
})
