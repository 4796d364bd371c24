import { configureStore } from '@reduxjs/toolkit'
import {
  estimationReducer,
  searchPropertyEstimation,
  transformSearch,
  updateSearchEstimation,
} from './estimation-slice'

type Found = { address: string }[]

/** Requests wait here until a test answers them. */
const mockSent: ((found?: Found) => void)[] = []
jest.mock('#/shell/requests', () => ({
  post: () =>
    new Promise((answer, fail) => {
      mockSent.push((found) =>
        found ? answer({ status: 200, data: { data: found } }) : fail({ status: 503 }),
      )
    }),
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/shell/toasts', () => ({ handleToast: jest.fn() }))

const smithStreet: Found = [{ address: '1 Smith Street' }]
const churchStreet: Found = [{ address: '2 Church Street' }]

function open() {
  mockSent.length = 0
  const store = configureStore({ reducer: { estimation: estimationReducer } })
  const { dispatch } = store
  return {
    dispatch,
    search: (text: string) => dispatch(searchPropertyEstimation(text)),
    shown: () => {
      const { searchEstimationData, noDataFound } = store.getState().estimation
      return { found: searchEstimationData.map((row) => row.displayText), noDataFound }
    },
  }
}

const only = (...found: string[]) => ({ found, noDataFound: false })

test('a late answer does not replace the addresses found for a newer text', async () => {
  const { search, shown } = open()
  const searches = [search('smith'), search('church')]
  mockSent[1]?.(churchStreet)
  mockSent[0]?.(smithStreet)
  await Promise.all(searches)
  expect(shown()).toEqual(only('2 Church Street'))
})

test('each address names its estimate, whether or not it came with the name', () => {
  const home = {
    streetAddress: '5/12 High Street',
    suburbName: 'Kew',
    state: 'VIC',
    postcode: '3101',
  }
  const slugs = transformSearch([home, { ...home, seoSlug: 'own' }]).map(({ seoSlug }) => seoSlug)
  expect(slugs).toEqual(['5-12-high-street-kew-vic-3101', 'own'])
})

test('an answer that comes after the text was emptied shows nothing', async () => {
  const { dispatch, search, shown } = open()
  const searching = search('smith')
  dispatch(updateSearchEstimation([]))
  mockSent[0]?.(smithStreet)
  await searching
  expect(shown()).toEqual(only())
})

test('a failed search shows neither earlier addresses nor that there are none', async () => {
  const { search, shown } = open()
  for (const found of [smithStreet, undefined]) {
    const searching = search('street')
    mockSent.at(-1)?.(found)
    await searching
  }
  expect(shown()).toEqual(only())
})

test('only texts of three letters change what was found', async () => {
  const { search, shown } = open()
  const find = (text: string, found: Found) => {
    const searching = search(text)
    mockSent.at(-1)?.(found)
    return searching
  }
  await find('smith', smithStreet)
  await find('ch', churchStreet)
  expect(shown()).toEqual(only('1 Smith Street'))

  await find('x'.repeat(301), churchStreet)
  expect(mockSent).toHaveLength(2)

  await find('nowhere', [])
  expect(shown()).toEqual({ found: [], noDataFound: true })
})
