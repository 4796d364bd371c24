import { PortalProvider } from '@gorhom/portal'
import { NavigationContext } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type * as React from 'react'
import { BackHandler, Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { useIsBehindDialog } from '#/platform/dialog-focus'
import { CustomBottomSheet, useCustomBottomSheet } from './CustomBottomSheet'

// The sheet itself measures and animates, which only a screen can do.
jest.mock('@gorhom/bottom-sheet', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual<typeof React>('react')
  function Sheet({ ref, index = 0, onChange, children }: SheetProps) {
    useImperativeHandle(ref, () => ({ close: () => onChange(-1) }))
    useEffect(() => onChange(index), [index, onChange])
    return children
  }
  return { __esModule: true, default: Sheet, BottomSheetScrollView: 'View' }
})

type SheetProps = {
  ref?: React.Ref<{ close: () => void }>
  index?: number
  onChange: (index: number) => void
  children?: React.ReactNode
}
type Controls = ReturnType<typeof useCustomBottomSheet>[1]
let controls: Controls
let isBehind: boolean

function Page() {
  const [sheet, own] = useCustomBottomSheet()
  controls = own
  isBehind = useIsBehindDialog()
  return (
    <CustomBottomSheet ref={sheet} label="Details" handleSheetChanges={own.onChange}>
      <Text>{own.currentSheet}</Text>
    </CustomBottomSheet>
  )
}

const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
}
const show = (navigation?: React.ContextType<typeof NavigationContext>) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <PortalProvider>
        <NavigationContext value={navigation}>
          <Page />
        </NavigationContext>
      </PortalProvider>
    </SafeAreaProvider>,
  )

const open = () => {
  act(() => {
    controls.setCurrentSheet('calcInfo')
    controls.snapToIndex(1)
  })
}
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

let pressBack: () => boolean | null | undefined
const removeListener = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    pressBack = () => listener({ type: 'hardwareBackPress', timeStamp: 0 })
    return { remove: removeListener }
  })
})

test('rises once, 200 ms after the last request, and forgets its kind when it closes', () => {
  show()
  open()
  wait(100)
  open()
  wait(199)
  expect(screen.queryByText('calcInfo')).toBeNull()
  wait(1)
  expect(screen.getByText('calcInfo')).toBeOnTheScreen()

  act(() => controls.closeSheet())
  expect(screen.queryByText('calcInfo')).toBeNull()
  expect(controls.currentSheet).toBeUndefined()
})

test('a press beside it closes a sheet, but not the second half of a double tap that opens it', () => {
  show()
  open()
  const seen = [200, 300].map((time) => {
    wait(time)
    fireEvent.press(screen.getByLabelText('Close'))
    return screen.queryByText('calcInfo') !== null
  })
  expect(seen).toEqual([true, false])
})

test('the back button closes an open sheet and stays on the page', () => {
  show()
  open()
  wait(200)
  act(() => {
    expect(pressBack()).toBe(true)
  })
  expect(controls.currentSheet).toBeUndefined()
  expect(removeListener).toHaveBeenCalled()
})

test('closes when another page covers its own, and stays closed there', () => {
  const focus = { isHere: true, tell: () => {} }
  const navigation = {
    isFocused: () => focus.isHere,
    addListener: (_event: string, listener: () => void) => {
      focus.tell = listener
      return () => {}
    },
  }
  show(navigation as never)
  open()
  wait(200)
  const seen = [screen.queryByText('calcInfo') !== null]
  for (const isHere of [false, true]) {
    focus.isHere = isHere
    act(() => focus.tell())
    seen.push(screen.queryByText('calcInfo') !== null)
  }
  expect(seen).toEqual([true, false, false])
})

test('a page that was left opens nothing any more', () => {
  const { unmount } = show()
  open()
  unmount()
  expect(jest.getTimerCount()).toBe(0)
})

test('screen readers are kept from the page while a sheet is open, and close it without a touch', () => {
  show()
  open()
  wait(200)
  wait(300)
  expect(isBehind).toBe(true)
  fireEvent(screen.getByLabelText('Close'), 'accessibilityTap')
  expect(screen.queryByLabelText('Close')).toBeNull()
  expect(isBehind).toBe(false)
})
