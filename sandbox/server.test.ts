import { createSandbox } from './server'

const sandbox = createSandbox()

const send = (path: string, body?: object, headers: Record<string, string> = {}) =>
  sandbox.request(path, {
    method: body ? 'POST' : 'GET',
    headers: { 'content-type': 'application/json', ...headers },
    body: body && JSON.stringify(body),
  })

const api = async (path: string, body?: object) =>
  (await send(`/api/pubui/mobile/${path}`, body)).json()

beforeAll(() => {
  jest.spyOn(console, 'info').mockImplementation()
})

test('a one-time code signs its address in once, and no other code does', async () => {
  const email = 'kim@example.com'
  expect(await api('login/otp/send', { email })).toMatchObject({ isUserExists: false })
  const { code } = await (await send(`/sandbox/codes/${email}`)).json()

  expect(await api('login/otp/verify', { email, otp: code + 1 })).toMatchObject({ success: false })
  const names = { fName: 'Kim', lName: 'Ng' }
  const verified = await api('login/otp/verify/', { email, otp: code, ...names })
  expect(await api('login/otp/verify', { email, otp: code })).toMatchObject({ success: false })

  const { data } = await api('login', { guid: verified.data.guid })
  expect(data).toMatchObject({ email, firstName: 'Kim', isNewUser: true })
  expect(await api('login/otp/send', { email })).toMatchObject({ isUserExists: true })
})

test('the next answers of a path can be made to fail, and later ones come as ever', async () => {
  await send('/sandbox/faults', { path: 'app/version', kind: 'fail', status: 504 })
  await send('/sandbox/faults', { path: 'app/version', kind: 'broken' })
  const version = () => send('/api/pubui/mobile/app/version?platform=android')

  expect((await version()).status).toBe(504)
  await expect((await version()).json()).rejects.toThrow()
  expect(await (await version()).json()).toEqual({ Version: '1.0.0' })
})

test('answers can be given gaps, the same ones for the same seed', async () => {
  const search = async (seed?: number) => {
    if (seed) await send('/sandbox/faults', { path: 'listings-by-location', kind: 'gaps', seed })
    const place = { state: 'VIC', suburbNameSlug: 'kew', postcode: '3101' }
    return JSON.stringify(
      await api('listings/search-result-page/listings-by-location', {
        saleMethod: 'Sale',
        locations: [place],
      }),
    )
  }
  const [whole, first, again, other] = [
    await search(),
    await search(1),
    await search(1),
    await search(2),
  ]

  expect(first.length).toBeLessThan(whole.length)
  expect(first).toContain(':null')
  expect(again).toBe(first)
  expect(other).not.toBe(first)
})

test('analytics hits can be read back, sent one by one or in bulk', async () => {
  await send('/analytics/matomo.php?action_name=Home')
  await send('/analytics/matomo.php', { requests: ['?e_c=User&e_a=SignIn', '?e_c=Search'] })
  const hits: { fields: Record<string, string> }[] = await (await send('/sandbox/hits')).json()
  expect(hits.map(({ fields }) => fields.action_name ?? fields.e_c)).toEqual([
    'Home',
    'User',
    'Search',
  ])
})
