import type { SuburbAuctionRecord } from '#/features/auctions/auction-records'
import { createSandbox } from '../server'

const sandbox = createSandbox()

async function ask(path: string, body?: object) {
  const answer = await sandbox.request(`/api/pubui/mobile/${path}`, {
    method: body ? 'POST' : 'GET',
    body: body && JSON.stringify(body),
  })
  return (await answer.json()).data
}

const suburbsIn = (data: { auctionResults: { WeeklyResultsList: SuburbAuctionRecord[] } }) =>
  data.auctionResults.WeeklyResultsList

test('a suburb has the same results by letter and by name, and its homes can be opened', async () => {
  const byLetter = suburbsIn(await ask('auction-results/search/alphabet?character=K'))
  const kew = byLetter.find(({ Suburb }) => Suburb === 'KEW')
  const locations = [{ state: 'vic', suburbNameSlug: 'kew', postcode: '3101' }]
  const [byName] = suburbsIn(await ask('auction-results/search/suburb', { locations }))
  expect(byName).toMatchObject(kew ?? {})

  const { soldAtAuction, soldBeforeAuction, passedIn } =
    kew?.auctionResultSummary?.mostRecentWeek ?? {}
  const sales = kew?.SuburbResults ?? []
  expect(Number(soldAtAuction) + Number(soldBeforeAuction) + Number(passedIn)).toBe(sales.length)
  const [sale] = sales
  expect(await ask(`listings/${sale?.korRecordID2}`)).toMatchObject({ state: 'VIC' })
})
