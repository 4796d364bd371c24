/*
 * Checks that missing or broken stored text gives an empty user, and that a `userId` of 0 does not
 * count as signed in.
 */
import { SubscriberService } from './subscriber-service'

it.each([
  [null, {}, false],
  ['{"userId":', {}, false],
  ['{"userId":0,"email":"ann@example.com"}', { userId: 0, email: 'ann@example.com' }, false],
  ['{"userId":12}', { userId: 12 }, true],
])('reads who is signed in from %s', (stored, user, isSignedIn) => {
  const { getUser, isLoggedIn } = new SubscriberService({} as never, { getItem: () => stored })
  expect(getUser()).toEqual(user)
  expect(isLoggedIn()).toBe(isSignedIn)
})
