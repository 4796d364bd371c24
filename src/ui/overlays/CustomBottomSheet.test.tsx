import { PortalProvider } from '@gorhom/portal'
import { act, render, screen } from '@testing-library/react-native'
import type * as React from 'react'
import { BackHandler, Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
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

function Page() {
  const [sheet, own] = useCustomBottomSheet()
  controls = own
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
const show = () =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <PortalProvider>
        <Page />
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

test('a page that was left opens nothing any more', () => {
  const { unmount } = show()
  open()
  unmount()
  expect(jest.getTimerCount()).toBe(0)
})
