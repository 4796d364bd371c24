import { Alert } from 'react-native'
import { canOpenLink, openLink } from '#/platform/links'
import { callNumber, getContrastColor, sendSMSToAgent } from './contact'

jest.mock('#/platform/links', () => ({ canOpenLink: jest.fn(), openLink: jest.fn() }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/theme/device-constants', () => ({
  ...jest.requireActual('#/theme/device-constants'),
  isAndroid: true,
  isIOS: true,
}))

test.each([
  ['#ffffff', '#25292E'],
  ['808080', '#25292E'],
  ['#7f7f7f', '#ffffff'],
  ['#0073CF', '#ffffff'],
  ['#f00', '#ffffff'],
  ['#12345', '#000000'],
  ['', '#000000'],
])('text on %s is %s', (background, text) => expect(getContrastColor(background)).toBe(text))

test('a messaging app that refuses the text is opened without it', async () => {
  jest.mocked(openLink).mockRejectedValueOnce(new Error('no such app')).mockResolvedValueOnce()
  expect(await sendSMSToAgent('(0491) 570-156', 'Is it quiet?')).toBe(true)
  expect(jest.mocked(openLink).mock.calls).toEqual([
    ['smsto:0491570156?body=Is%20it%20quiet%3F'],
    ['smsto:0491570156'],
  ])
  jest.mocked(openLink).mockRejectedValue(new Error('no such app'))
  expect(await sendSMSToAgent('0491570156')).toBe(false)
})

test.each([
  [true, []],
  [false, [['Phone number is not available']]],
])('an iPhone that can call (%s) and does not shows the alerts %j', async (canCall, alerts) => {
  const alert = jest.spyOn(Alert, 'alert').mockClear()
  jest.mocked(canOpenLink).mockResolvedValueOnce(canCall)
  jest.mocked(openLink).mockRejectedValue(new Error('cancelled'))
  await callNumber('0491 570 156')
  expect(canOpenLink).toHaveBeenLastCalledWith('telprompt:0491570156')
  expect(alert.mock.calls).toEqual(alerts)
})
