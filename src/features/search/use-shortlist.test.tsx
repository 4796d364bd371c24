import { NavigationRouteContext } from '@react-navigation/native'
import { configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { SharedContext } from '#/core/contexts'
import { provideSavedPropertiesFetch } from '#/shell/notes'
import { handleToast } from '#/shell/toasts'
import { Shortlist } from '#/ui/homes/Shortlist'
import { useShortlist } from './use-shortlist'

jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/shell/toasts', () => ({ handleToast: jest.fn() }))

type Options = Parameters<typeof useShortlist>[0]
type Answer = { success?: boolean; message?: string }

const Heart = (options: Options) => {
  const { isShortlisted, onPressHeartIcon } = useShortlist(options)
  return <Shortlist isShortlisted={isShortlisted} onPress={onPressHeartIcon} />
}

const isFilled = () => Boolean(screen.queryByRole('button', { name: 'Remove from saved' }))
const press = () => fireEvent.press(screen.getByRole('button'))

/** A heart over a server that answers when the test says so. */
function draw(options: Options, savedIds: (number | string)[] = [], listingId?: number) {
  const sent: [string, object][] = []
  let answer: (given: Answer | Promise<never>) => void = () => undefined
  const send = (kind: string) => (body: object) => {
    sent.push([kind, body])
    return new Promise<Answer>((resolve) => {
      answer = resolve
    })
  }
  const services = {
    subscriberService: {
      addPropertyToShortlist: send('add'),
      removePropertyFromShortlist: send('remove'),
    },
    toasterService: { customToaster: jest.fn() },
    listingService: { getListingTypeByStatus: () => ['BUY'] },
    listingAnalyticsService: { shortListOrUnShortListTrackEvent: jest.fn() },
  }
  const home = (ids: (number | string)[]) => ({
    SavedProperties: {
      onMarketListings: ids.map((id) => ({ id })),
      soldListings: [{ id: 6, entityType: 'project' }],
    },
  })
  const store = configureStore({
    reducer: { Home: (state = home(savedIds), { type }) => (type === 'saved' ? home([7]) : state) },
  })
  const route = { key: 'a', name: 'Listing Details', params: { listingId } }
  render(
    <Provider store={store}>
      <SharedContext value={services as never}>
        <NavigationRouteContext value={route}>
          <Heart {...options} />
        </NavigationRouteContext>
      </SharedContext>
    </Provider>,
  )
  return { sent, store, answer: (given: Answer | Promise<never>) => act(async () => answer(given)) }
}

beforeEach(() => {
  jest.mocked(handleToast).mockClear()
  provideSavedPropertiesFetch(async () => undefined)
})

it.each<[string, Answer | Promise<never>, string]>([
  ['a refusal', { success: false, message: 'Your shortlist is full' }, 'Your shortlist is full'],
  ['a blank reason', { success: false, message: ' ' }, 'Oops! Something went wrong'],
])('fills at once, and empties again after %s', async (_, refusal, toast) => {
  const { sent, answer } = draw({ id: 7 })
  press()
  press()
  expect(isFilled()).toBe(true)

  await answer(refusal)
  expect(isFilled()).toBe(false)
  expect(sent).toEqual([['add', { shortlistProperty: '7' }]])
  expect(handleToast).toHaveBeenCalledWith(toast, false, false, false)
})

it.each([{ success: true }, {}])(
  'stays filled after %j, and follows the saved lists',
  async (taken) => {
    const { answer, store } = draw({ id: 7 })
    provideSavedPropertiesFetch(async () => store.dispatch({ type: 'saved' }))
    press()
    await answer(taken)
    expect(isFilled()).toBe(true)
    expect(handleToast).not.toHaveBeenCalled()
  },
)

it.each<[Options, (number | string)[], number | undefined, boolean]>([
  [{ id: 7 }, [7], undefined, true],
  [{ id: 7 }, ['7'], undefined, false],
  [{}, [7], 7, true],
  // A project may have the id of a listing.
  [{ id: 6, entityType: 'project' }, [], undefined, true],
  [{ id: 6 }, [], undefined, false],
  // Another home on the page of a saved one.
  [{ id: 8 }, [7], 7, false],
])('shows whether the home is saved: %j among %j', (options, savedIds, listingId, filled) => {
  draw(options, savedIds, listingId)
  expect(isFilled()).toBe(filled)
})

it.each<[Options, object]>([
  [{ id: 5, entityType: 'project' }, { projectId: '5' }],
  [
    { id: 50, entityType: 'project', property: { projectId: 5 } },
    { projectId: 5, projectPropertiesId: '50' },
  ],
])('names a new development and its homes to the server: %j', (options, body) => {
  const { sent } = draw(options)
  press()
  expect(sent).toEqual([['add', body]])
})
