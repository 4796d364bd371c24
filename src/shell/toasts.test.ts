import { handleToast, openToastHost } from './toasts'

test('a message shows on the screen and in the modal over it, one about the modal only there', () => {
  const seen: string[] = []
  openToastHost(({ message }) => seen.push(`screen: ${message}`), false)
  const closeModal = openToastHost(({ message }) => seen.push(`modal: ${message}`), true)
  handleToast('Offline', false)
  handleToast('Choose another', true, false, true)
  closeModal()
  handleToast('Saved')
  expect(seen).toEqual([
    'modal: Offline',
    'screen: Offline',
    'modal: Choose another',
    'screen: Saved',
  ])
})
