import { guarded } from '#/features/search/guarded'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/Button'
import { scrollAnchors } from './scroll-anchors'
import type { ScrollToPosition } from './use-scroll'

/** Hovers over a listing's page and leads to its enquiry form. */
export function StickyAgent({ scrollToPosition }: { scrollToPosition: ScrollToPosition }) {
  const onPress = () =>
    requestAnimationFrame(() =>
      guarded('/StickyAgent/handleEmailAgent', () => {
        const top = scrollAnchors.calculateLayoutForAgent
        if (top > 0) scrollToPosition(top)
      }),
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
