/*
 * Lists questions under a title and opens an HTML answer below the one that is pressed. Each
 * question keeps its own open state, so opening one leaves the others alone, while the icon
 * settings are shared by the whole list. Links in an answer go through `followOutsideLink`, which
 * is given `showPage` for opening pages inside the app. The heading doubles as the React key, so
 * headings must differ within one list.
 */
import { useState } from 'react'
import { LayoutAnimation, StyleSheet, View } from 'react-native'
import { followOutsideLink } from '#/platform/outside-links'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { type IconName, iconConstants } from '#/theme/icons'
import { WebLinks } from '#/theme/web-links'
import { Touchable } from '../controls/Touchable'
import { Icon } from '../pictures/Icon'
import { RenderHtmlText } from '../text/RenderHtmlText'
import { TextView } from '../text/TextView'
import { DividerView } from './DividerView'

/** The answer is HTML. */
export type FaqItem = { heading: string; bodyText: string }

type RowIcons = {
  expandedIconName?: IconName
  collapsedIconName?: IconName
  iconSize?: number
  expandedIconViewBox?: string
  collapsedIconViewBox?: string
}

type Props = RowIcons & { questions?: readonly FaqItem[]; faqTitle?: string }

/** Questions whose answers open below them, several at a time. */
export const FaqAccordion = ({ questions = [], faqTitle, ...icons }: Props) => (
  <View>
    <TextView title={faqTitle} style={styles.title} role="heading" />
    {questions.map((question, index) => (
      <View key={question.heading}>
        {index > 0 && <DividerView containerStyle={styles.divider} />}
        <Question {...question} {...icons} />
      </View>
    ))}
  </View>
)

function Question({
  heading,
  bodyText,
  expandedIconName = iconConstants.minus,
  collapsedIconName = iconConstants.plus,
  iconSize = 24,
  expandedIconViewBox,
  collapsedIconViewBox,
}: FaqItem & RowIcons) {
  const [isOpen, setIsOpen] = useState(false)

  // The animation is set up for the next layout change, which is the one the state update after it
  // brings about.
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setIsOpen(!isOpen)
  }

  return (
    <>
      <Touchable style={styles.question} onPress={toggle} aria-expanded={isOpen}>
        <TextView title={heading} containerStyle={styles.headingBox} style={styles.heading} />
        <Icon
          iconName={isOpen ? expandedIconName : collapsedIconName}
          viewBox={isOpen ? expandedIconViewBox : collapsedIconViewBox}
          size={iconSize}
        />
      </Touchable>
      {isOpen && (
        <View style={styles.answer}>
          <RenderHtmlText
            htmlSource={{ html: bodyText }}
            textStyle={answerText}
            tagsStyles={tagStyles}
            renderersProps={{ a: { onPress: (_press, address) => followLink(address) } }}
          />
        </View>
      )}
    </>
  )
}

/**
 * A rejection ends in the error log here, since the press handler has no error handling of its
 * own. `showPage` is only handed over; `followOutsideLink` decides when it runs.
 */
const followLink = (address: string) =>
  followOutsideLink(address, showPage).catch((error) =>
    logError({ error, eventName: '/FaqAccordion/followLink' }),
  )

function showPage(url: string) {
  // Matches a part of the address, so the link with a query such as `?from=faq` behind it also
  // goes to `findAnAgentHome`. The early return keeps the web view from being opened as well.
  if (url.includes(WebLinks.findAgentFAQLink)) {
    return NavigationService.navigate(RouteNames.findAnAgentHome)
  }
  NavigationService.navigate(RouteNames.commonWebView, { url })
}

/**
 * Kept outside the component, like `tagStyles`, so that each render passes the same style objects.
 */
const answerText = { color: AppColors.iconColor }
const tagStyles = {
  p: { marginTop: 0, marginBottom: 8 },
  ul: { marginTop: 0, marginBottom: 8 },
  a: { color: AppColors.primary, textDecorationLine: 'underline' },
} as const

const styles = StyleSheet.create({
  title: {
    marginBottom: 14,
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 18,
    lineHeight: 24,
  },
  divider: { marginVertical: 5 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 10 },
  headingBox: { flex: 1 },
  heading: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 16, lineHeight: 24 },
  answer: { paddingRight: 10, paddingBottom: 7 },
})
