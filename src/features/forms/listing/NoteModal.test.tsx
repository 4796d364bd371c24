import { configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { NavigationService } from '#/shell/navigation'
import { addNote, provideSavedPropertiesFetch } from '#/shell/notes'
import { put } from '#/shell/requests'
import { handleToast } from '#/shell/toasts'
import { NoteModal } from './NoteModal'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}))
jest.mock('#/ui/overlays/NativeModalView', () => ({ NativeModalView: () => null }))
jest.mock('#/shell/requests', () => ({ put: jest.fn() }))
jest.mock('#/shell/session/token', () => ({ sessionHeader: () => ({}) }))
jest.mock('#/shell/toasts', () => ({ handleToast: jest.fn() }))

provideSavedPropertiesFetch(async () => undefined)

test('the editor says why a note was refused, and keeps it until it is saved', async () => {
  const goBack = jest.spyOn(NavigationService, 'goBack').mockImplementation(() => {})
  const { dispatch } = configureStore({ reducer: () => ({}) })
  render(
    <NoteModal
      onPressSave={(note) => dispatch(addNote({ listingId: 7, note })).unwrap()}
      onPressDelete={jest.fn()}
    />,
  )
  const save = (data: object) => {
    jest.mocked(put).mockResolvedValueOnce({ status: 200, data })
    return act(async () => fireEvent.press(screen.getByText('Add note')))
  }
  fireEvent.changeText(screen.getByLabelText('Note'), 'Ask about the roof')

  await save({ success: false, message: 'Too long' })
  expect(handleToast).toHaveBeenLastCalledWith('Too long', false)
  expect(goBack).not.toHaveBeenCalled()

  await save({ response: { subscriberShortlistListingId: 3 } })
  expect(jest.mocked(put).mock.lastCall?.[1]).toMatchObject({ note: 'Ask about the roof' })
  expect(handleToast).toHaveBeenLastCalledWith('Note saved successfully!')
  expect(goBack).toHaveBeenCalledTimes(1)

  // What was typed now would go with the editor.
  jest.mocked(put).mockReturnValueOnce(new Promise(() => {}))
  fireEvent.press(screen.getByText('Add note'))
  expect(screen.getByLabelText('Note').props.editable).toBe(false)
})
