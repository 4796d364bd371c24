import { Linking } from 'react-native'
import { getInitialLink } from './links'
import { reloadApp } from './updates'

const mockReload = jest.fn(async () => {})
jest.mock('expo-updates', () => ({ reloadAsync: () => mockReload() }))

const screen = { background: 'white', imageUrl: '', imageSize: 1 }

test('the link of the first start is not followed again after an update, the next one is', async () => {
  const link = 'tarnwick://vic/kew-3101/'
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link)

  await reloadApp(screen)
  expect([await getInitialLink(), await getInitialLink()]).toEqual([null, link])

  mockReload.mockRejectedValueOnce(new Error('No'))
  await expect(reloadApp(screen)).rejects.toThrow('No')
  expect(await getInitialLink()).toBe(link)
})
