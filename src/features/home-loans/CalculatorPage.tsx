import { useFocusEffect } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { AppColors } from '#/theme/colors'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import type { FaqItem } from '#/ui/sections/FaqAccordion'
import { type HelpfulToolCard, HelpfulTools } from './HelpfulTools'
import { HomeLoanFAQ } from './HomeLoanFAQ'
import { useOpenTarget } from './targets'

type Props<Card> = {
  /** Lies outside of all components, or each drawing would report another view. */
  reportView: () => void
  toolsHeading: string
  tools: readonly Card[]
  onPressTool?: (card: Card) => void
  questions: readonly FaqItem[]
  /** The calculator. */
  children: ReactNode
}

/** A calculator on a page of its own, with what may help next. */
export function CalculatorPage<Card extends HelpfulToolCard>({
  reportView,
  toolsHeading,
  tools,
  onPressTool,
  questions,
  children,
}: Props<Card>) {
  const openTarget = useOpenTarget()
  useStatusBarEffect(false)
  useFocusEffect(reportView)

  return (
    <KeyboardAwareScrollView
      style={styles.page}
      bottomOffset={24}
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
    >
      <View style={styles.calculator}>{children}</View>
      <HelpfulTools
        heading={toolsHeading}
        cards={tools}
        onPress={(card) => {
          onPressTool?.(card)
          openTarget(card.target)
        }}
      />
      <HomeLoanFAQ questions={questions} />
    </KeyboardAwareScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  calculator: { paddingHorizontal: 10 },
})
