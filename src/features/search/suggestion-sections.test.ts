import { homeSections } from './suggestion-sections'

test('groups suggestions by kind, in the order in which the kinds first occur', () => {
  const sections = homeSections([
    { locationType: 'suburb', displayText: 'Kew, VIC 3101' },
    { locationType: 'suburb', streetSlug: 'high-street', streetAddress: 'High Street, Kew' },
    { locationType: 'suburb', displayText: 'Kew East, VIC 3102' },
    { schoolNameSlug: 'kew-high', displayText: 'Kew High' },
    { address: '5 High Street, Kew' },
    { projectSlug: 'the-tower', displayText: 'The Tower' },
    { locationType: 'lga', displayText: 'Yarra' },
  ])
  expect(
    sections.map(({ title, data }) => [title, ...data.map(({ displayText }) => displayText)]),
  ).toEqual([
    ['Suburb', 'Kew, VIC 3101', 'Kew East, VIC 3102'],
    ['Street', 'High Street, Kew'],
    ['School', 'Kew High'],
    ['Property', '5 High Street, Kew'],
    ['Projects', 'The Tower'],
    ['Lga', 'Yarra'],
  ])
  expect(sections[0]).toMatchObject({ groupId: 123, data: [{ locationType: 'Suburb' }, {}] })
})
