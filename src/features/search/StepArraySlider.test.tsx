import 'react-native-gesture-handler/jestSetup'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StepArraySlider } from './StepArraySlider'

test.each([
  ['Maximum', 'increment', [620_000, 950_000]],
  ['Minimum', 'increment', [650_000, 900_000]],
])('%s price, %s: the other price stays, though it is no step', (thumb, actionName, prices) => {
  const onValueChanged = jest.fn()
  render(
    <StepArraySlider
      stepArray={[550_000, 600_000, 650_000, 900_000, 950_000]}
      prices={{ priceFrom: 620_000, priceTo: 900_000 }}
      onValueChanged={onValueChanged}
    />,
  )
  fireEvent(screen.getByLabelText(`${thumb} price`), 'accessibilityAction', {
    nativeEvent: { actionName },
  })
  expect(onValueChanged).toHaveBeenCalledWith(...prices)
})
