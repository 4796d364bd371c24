import { useNavigation } from '@react-navigation/native'
import { renderHook } from '@testing-library/react-native'
import { forgetAnchors, scrollToSection, useScrollAnchor } from './scroll-anchors'

jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn() }))

/** The enquiry form of a page; gives what lays it out and what brings its page back. */
function openPage() {
  const addListener = jest.fn()
  jest.mocked(useNavigation).mockReturnValue({ addListener })
  forgetAnchors()
  const { result } = renderHook(() => useScrollAnchor('calculateLayoutForAgent'))
  const layOut = (y: number) => result.current({ nativeEvent: { layout: { y } } } as never)
  return { layOut, comeBack: () => addListener.mock.calls[0][1]() }
}

test('a jump to a section waits until the page has built it', () => {
  const scrollTo = jest.fn()
  const { layOut } = openPage()
  scrollToSection('calculateLayoutForAgent', scrollTo, -10)
  expect(scrollTo).not.toHaveBeenCalled()
  layOut(4000)
  layOut(4100)
  expect(scrollTo.mock.calls).toEqual([[3990]])
})

test('a page that the user comes back to has its sections where they were', () => {
  const scrollTo = jest.fn()
  const first = openPage()
  first.layOut(4000)
  openPage().layOut(7000)
  first.comeBack()
  scrollToSection('calculateLayoutForAgent', scrollTo)
  expect(scrollTo).toHaveBeenCalledWith(4000)
})
