import { trackMatomoEvent } from '#/analytics/tracker'
import type { ProjectDetailRecord } from '#/core/records'
import { findSavedProperty } from '../page/saved-property'
import {
  getDayFromRecurringInspection,
  getOpenings,
  getOpeningTimes,
  getRecurringDay,
  getWeeklyTimes,
  isSuiteKnown,
} from './openings'
import { getProjectDetailMatomoDimension, useMapTrackMatomoEvent } from './project-analytics'
import { firstWords } from './project-texts'
import { getProjectQuery } from './use-project'

jest.mock('#/analytics/tracker', () => ({ trackMatomoEvent: jest.fn() }))

const weekly = (...weekDays: number[]) => ({
  weekDays,
  timeStart: '09:30:00',
  timeEnd: '16:00:00',
})

test.each([
  [[3, 6], 'Wednesday'],
  [[1, 5], 'Friday'],
  [[0, 1], 'Sunday'],
  [[5, 4], 'Friday'],
  [[], ''],
])('on a Wednesday the next opening of days %j is a %s', (weekDays, expected) => {
  expect(getDayFromRecurringInspection(weekly(...weekDays), 3)).toBe(expected)
})

test('weekly openings name their days in the order of the list, and count only with days', () => {
  expect([getRecurringDay(weekly(6, 0)), getWeeklyTimes(weekly(6, 0))]).toEqual([
    'Saturday, Sunday',
    '9:30 am - 4:00 pm',
  ])
  const project: ProjectDetailRecord = {
    id: 1,
    entityType: 'project',
    recurringInspections: [weekly(), weekly(2)],
  }
  expect(getOpenings(project)).toEqual({ single: [], weekly: [weekly(2)] })
})

test.each([
  [undefined, false],
  [{}, false],
  [{ streetName: null, state: null }, false],
  [{ streetName: null, state: 'VIC' }, true],
])('the display suite %j is known: %s', (suite, expected) => {
  expect(isSuiteKnown(suite)).toBe(expected)
})

test.each(['2027-01-01T23:00:00.000Z', '2027-01-02 10:00:00'])(
  'an opening at %s stands by the clocks of the development',
  (startAt) => {
    expect(getOpeningTimes(startAt, undefined, 'Australia/Melbourne')).toBe('10:00 am - ')
  },
)

test('the request tells the place, without the screen that a link adds', () => {
  const place = { state: 'vic', projectSlug: 'the-mill', id: 4 }
  const query = getProjectQuery({ ...place, screenName: 'Project Profile Details', isChild: true })
  expect(query).toEqual({ ...place, mapHeight: '281', mapWidth: expect.stringMatching(/^\d+$/) })
})

test('a listing and a project with the same id are told apart among the saved', () => {
  const [listing, project, entry] = [
    { id: 5, entityType: 'listing' as const, note: 'of the listing' },
    { id: 5, entityType: 'project' as const, note: 'of the project' },
    { id: 6 },
  ]
  const saved = { onMarketListings: [listing, entry], soldListings: [project], orbelProperties: [] }
  expect(findSavedProperty(saved, 5, 'project')).toBe(project)
  expect(findSavedProperty(saved, 5, 'listing')).toBe(listing)
  expect(findSavedProperty(saved, 6, 'project')).toBe(entry)
})

test('a description is cut after its first words, whatever tags they carry', () => {
  const ten = '<p>one two three four five six seven eight nine ten</p>'
  expect(firstWords(ten, 10)).toBe(ten)
  expect(firstWords(`${ten} eleven`, 10)).toBe(`${ten}...`)
})

const project: ProjectDetailRecord = {
  id: 9,
  entityType: 'project',
  projectSlug: 'the-mill',
  state: 'vic',
  city: 'NORTH-WEST COAST',
  bedrooms: 0,
  bathrooms: 2,
  bedroomText: '2 - 3',
}

test.each([
  [
    'NewDevParentDetail' as const,
    { dimension1: 'the-mill', dimension48: '2 - 3' },
    { listingId_GnafId: 'the-mill', bedroomRange: '2 - 3' },
  ],
  [
    'NewDevChildDetail' as const,
    { dimension1: '9', dimension11: 2 },
    { listingId_GnafId: '9', bedroom: 0, bathroom: 2 },
  ],
])('what the tracker learns on the page %s', (pageType, numbered, named) => {
  jest.clearAllMocks()
  useMapTrackMatomoEvent(project, pageType, 'ViewMap')
  const sent = jest.mocked(trackMatomoEvent).mock.calls[0]?.[0].customInformation
  expect(sent).toEqual({ ...numbered, dimension6: 'VIC', dimension7: 'North-west Coast' })
  expect(getProjectDetailMatomoDimension(project, pageType === 'NewDevChildDetail')).toMatchObject(
    named,
  )
})
