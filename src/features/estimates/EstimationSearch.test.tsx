import { configureStore } from '@reduxjs/toolkit'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { PropertySearch } from '#/features/search/SearchModal'
import { globalReducer } from '#/shell/store/global-slice'
import { EstimationSearch } from './EstimationSearch'
import { estimationReducer } from './estimation-slice'

jest.mock('#/features/search/SearchModal', () => ({ PropertySearch: jest.fn(() => null) }))

test('the search opens outside of a navigator too', () => {
  const reducer = { estimation: estimationReducer, global: globalReducer }
  render(
    <Provider store={configureStore({ reducer })}>
      <EstimationSearch placeHolder="Address" />
    </Provider>,
  )
  fireEvent.press(screen.getByLabelText('Address'))
  expect(jest.mocked(PropertySearch).mock.lastCall?.[0].isModalVisible).toBe(true)
})
