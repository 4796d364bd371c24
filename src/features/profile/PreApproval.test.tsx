import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { PreApproval } from './PreApproval'

const mockPut = jest.fn()
const mockShared = {
  configService: { getApiPaths: () => ({}) },
  toasterService: { customToaster: () => {} },
  httpService: { put: mockPut },
}
jest.mock('#/core', () => ({
  ...jest.requireActual('#/core'),
  useSharedService: () => mockShared,
}))
jest.mock('#/shell/toasts', () => ({ handleToast: () => {} }))
jest.mock('#/ui/overlays/NativeModalView', () => ({
  NativeModalView: ({ visible, children }: { visible: boolean; children: ReactNode }) =>
    visible && children,
}))
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0 }) }))
jest.mock('react-native-keyboard-controller', () => ({
  KeyboardAwareScrollView: require('react-native').ScrollView,
}))

const stored = {
  hasPreApproval: 'approved',
  preApprovalStatus: 'OFFER_READY',
  preApprovalAmount: 600_000,
} as const

test('a sheet that is opened again while its first change is saved stays open', async () => {
  const draw = (preApprovalAmount: number) => (
    <PreApproval
      details={{ ...stored, preApprovalAmount }}
      refreshFinances={async () => rerender(draw(650_000))}
    />
  )
  const { rerender } = render(draw(600_000))
  const amount = () => screen.queryByLabelText('Pre-approved amount')
  const press = (label: string | RegExp) => fireEvent.press(screen.getByLabelText(label))

  let answer = (_: object) => {}
  mockPut.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve
    }),
  )
  press(/^Update/)
  fireEvent.changeText(screen.getByLabelText('Pre-approved amount'), '$700,000')
  fireEvent.press(screen.getByText('Save changes'))
  press('Back')
  expect(amount()).toBeNull()
  press(/^Update/)
  expect(amount()?.props.editable).toBe(false)

  answer({ success: true })
  await waitFor(() => expect(amount()?.props).toMatchObject({ value: '$650,000', editable: true }))
})
