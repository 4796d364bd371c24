import { guarded } from '#/shell/guarded'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { useScrollToSection } from '#/ui/scrolling/scroll-anchors'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'

/** Hovers over a listing's page and leads to its enquiry form. */
export function StickyAgent({ scrollToPosition }: { scrollToPosition: ScrollToPosition }) {
  const scrollToSection = useScrollToSection(scrollToPosition)
  const onPress = () =>
    requestAnimationFrame(() =>
      guarded('/StickyAgent/handleEmailAgent', () => scrollToSection('calculateLayoutForAgent')),
    )
  return (
    <Button
      isFloatingButton
      buttonTitle={AppStrings.enquirebutton}
      activeOpacity={0.8}
      onPress={onPress}
    />
  )
}
