/*
 * Checks the listing helpers with plain records, without storage or HTTP. Two tables cover the
 * functions that turn input into a value, and two single tests cover shortlist marking and the
 * grouping of compared homes. The suburb and the council area below are shared by the tables,
 * which spread or combine them to make variants.
 */
import type { ListingSrResponse, ProjectChildRecord, UserFlags } from '../records'
import { startValues } from '../state/values'
import {
  getCompareGroupErrorMessage,
  getListingAndPropertiesForComparison,
} from './compare-records'
import { getBadgeTextAndColor, getListingTypeByStatus, getTierTypeByRank } from './listing-kinds'
import { formatLocationForSEO, getLocationId, shouldSkipFilterCountFetch } from './searched-places'
import { updateProjectsWithShortListings } from './shortlist-flags'

/**
 * The suburb is in capitals and the state in small letters so that the SEO rows also prove the
 * change of case.
 */
const kew = {
  locationType: 'suburb',
  locationId: 5,
  suburbName: 'KEW',
  state: 'vic',
  postcode: '3101',
} as const
const boroondara = {
  locationType: 'lgaName',
  locationId: 9,
  lgaName: 'Boroondara',
  state: 'vic',
} as const

// The calls run while the table is being built, so one that throws stops the file from loading
// instead of failing a single row.
it.each([
  [getBadgeTextAndColor('Lease', 'On Market').text, 'Rent'],
  [getBadgeTextAndColor('Sale', 'Estimate').text, 'Unlisted'],
  [getBadgeTextAndColor('Lease', 'Sold').text, 'Sold'],
  [getListingTypeByStatus('On Market', 'Lease'), ['RENT']],
  [getTierTypeByRank('Basic'), 'FREEMIUM'],
  [getTierTypeByRank('Premium'), 'PREMIUM'],
  [getTierTypeByRank(), ''],
  [formatLocationForSEO([kew]), 'Kew, VIC 3101'],
  [formatLocationForSEO([kew], true), 'Kew, 3101, VIC'],
  [formatLocationForSEO([{ state: 'OT' }]), 'Australia'],
  [formatLocationForSEO([boroondara]), 'Boroondara, VIC'],
  [getCompareGroupErrorMessage('  '), 'Group Name is required'],
  [getCompareGroupErrorMessage(' a '), 'Group Name must be at least 2 characters long'],
  [getCompareGroupErrorMessage('a'.repeat(41)), 'Group Name must not be more than 40 characters'],
  [getCompareGroupErrorMessage('Kew & co'), 'Special characters are not allowed'],
  [getCompareGroupErrorMessage('Kew 2'), ''],
  [shouldSkipFilterCountFetch({ saleMethod: [] }), true],
  [shouldSkipFilterCountFetch({ saleMethod: [], locations: [{ state: 'vic' }] }), false],
  [
    shouldSkipFilterCountFetch(
      { saleMethod: [], locations: [{ state: 'vic' }] },
      { groupId: 'property' },
    ),
    true,
  ],
])('%#: gives %j', (given, expected) => {
  expect(given).toEqual(expected)
})

// Undefined means no outline. Mixing a suburb with a council area gives that, and so does a
// searched street, but an empty street list does not. With schools present, the first school's id
// replaces the suburb's.
it.each<[Partial<ListingSrResponse>, number[] | undefined]>([
  [{ locationESRecords: [kew, { ...kew, locationId: 6 }] }, [5, 6]],
  [{ locationESRecords: [kew, boroondara] }, undefined],
  [{ locationESRecords: [kew], streetESRecords: [] }, [5]],
  [{ locationESRecords: [kew], streetESRecords: [{ streetName: 'High Street' }] }, undefined],
  [{ locationESRecords: [kew], schoolInfo: [{ id: 7 }, { id: 8 }] }, [7]],
  [{}, undefined],
])('outlines the searched areas %#', (response, ids) => {
  // Each part is laid over the start values, so a row names only the fields it is about.
  expect(getLocationId({ ...startValues.listingSrResponse, ...response })).toEqual(ids)
})

it('marks a project and its homes apart, with the last note', () => {
  // The homes are held in their own variable because the update changes these objects in place,
  // and the checks read them afterwards.
  const homes: ProjectChildRecord[] = [{ id: 1 }, { id: 2 }]
  const projects: ({ id: number; properties?: ProjectChildRecord[] } & UserFlags)[] = [
    { id: 1, properties: homes },
    { id: 2 },
  ]
  // Three records point at home 2 of project 1: the later note replaces the first, and the one
  // without a note does not erase it. The record without `projectPropertiesId` marks project 2
  // itself.
  updateProjectsWithShortListings(projects, [
    { projectId: 1, projectPropertiesId: 2, note: 'first', subscriberShortlistListingId: 21 },
    { projectId: 1, projectPropertiesId: 2, note: 'last', subscriberShortlistListingId: 22 },
    { projectId: 1, projectPropertiesId: 2 },
    { projectId: 2 },
  ])
  // The `noteId` of 22 comes from the same record as the note 'last'; project 1 stays unmarked
  // although one of its homes is shortlisted.
  expect(homes).toEqual([{ id: 1 }, { id: 2, isShortListed: true, note: 'last', noteId: 22 }])
  expect(projects).toEqual([
    { id: 1, properties: homes },
    { id: 2, isShortListed: true },
  ])
})

it('names compared homes as the server keeps them', () => {
  // The third home has a numeric id too, but its `projectProfileId` keeps it out of `listings`.
  expect(
    getListingAndPropertiesForComparison([
      { id: 1 },
      { id: '1-high-st' },
      { id: 3, projectProfileId: 30 },
    ]),
  ).toEqual({
    listings: [1],
    properties: ['1-high-st'],
    projectAndPropertyIds: [{ projectId: 30, projectPropertiesId: 3 }],
  })
  expect(getListingAndPropertiesForComparison([])).toEqual({})
})
