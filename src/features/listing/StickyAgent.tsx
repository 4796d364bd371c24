/*
 * Shows a floating button that scrolls the page to its agent section through the scroll function
 * it is given.
 */
import { guarded } from '#/features/search/guarded'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/Button'
import { scrollToSection } from './scroll-anchors'
import type { ScrollToPosition } from './use-scroll'

/** Hovers over a listing's page and leads to its enquiry form. */
export function StickyAgent({ scrollToPosition }: { scrollToPosition: ScrollToPosition }) {
  // The scroll waits for the next frame. guarded sits inside the callback because an error thrown
  // there would escape a guard around requestAnimationFrame.
  const onPress = () =>
    requestAnimationFrame(() =>
      guarded('/StickyAgent/handleEmailAgent', () =>
        scrollToSection('calculateLayoutForAgent', scrollToPosition),
      ),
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
