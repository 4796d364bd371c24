import { renderHook } from '@testing-library/react-native'
import { ScrollAnchors, useScrollAnchor, useScrollToSection } from './scroll-anchors'

const form = 'calculateLayoutForAgent'

/** A page with an enquiry form; gives what lays the form out and what jumps to it. */
function openPage() {
  const scrollTo = jest.fn()
  const { result } = renderHook(
    () => ({ onLayout: useScrollAnchor(form), scrollToSection: useScrollToSection(scrollTo) }),
    { wrapper: ScrollAnchors },
  )
  return {
    scrollTo,
    layOut: (y: number) => result.current.onLayout({ nativeEvent: { layout: { y } } } as never),
    jump: (distance?: number) => result.current.scrollToSection(form, distance),
  }
}

test('a jump to a section waits until the page has built it', () => {
  const { scrollTo, layOut, jump } = openPage()
  jump(-10)
  openPage().layOut(7000)
  expect(scrollTo).not.toHaveBeenCalled()
  layOut(4000)
  layOut(4100)
  expect(scrollTo.mock.calls).toEqual([[3990]])
})

test('a page that the user comes back to has its sections where they were', () => {
  const { scrollTo, layOut, jump } = openPage()
  layOut(4000)
  openPage().layOut(7000)
  jump()
  expect(scrollTo).toHaveBeenCalledWith(4000)
})
