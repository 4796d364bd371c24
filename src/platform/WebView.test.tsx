/** @jest-environment jsdom */
import { TextDecoder, TextEncoder } from 'node:util'
import { act, createRef } from 'react'
import type { WebViewRef } from './WebView'

// By its full name, or the phones' file would answer.
const { WebView } = jest.requireActual<typeof import('./WebView')>('./WebView.tsx')
const { createRoot } = jest.requireActual('react-dom/client')

// jsdom lacks them.
Object.assign(globalThis, { TextDecoder, TextEncoder })

test('hears its own page alone, and speaks only to the address it was given', async () => {
  const onMessage = jest.fn()
  const ref = createRef<WebViewRef>()
  await act(() =>
    createRoot(document.body).render(
      <WebView ref={ref} url="https://example.com/tool" onMessage={onMessage} />,
    ),
  )
  const page = document.querySelector('iframe')?.contentWindow
  if (!page) throw new Error('There is no page')

  window.dispatchEvent(new MessageEvent('message', { source: window, data: 'of somebody else' }))
  const origin = 'https://next.example'
  window.dispatchEvent(new MessageEvent('message', { source: page, origin, data: 'of the page' }))
  expect(onMessage.mock.calls).toEqual([['of the page', origin]])

  const postMessage = jest.spyOn(page, 'postMessage').mockReturnValue()
  ref.current?.postMessage('hello')
  expect(postMessage).toHaveBeenCalledWith('hello', 'https://example.com')
})
