import { describeSavers, namesOfSavers } from './saved-by'

const whole = { projectId: 7 }
const home = { projectId: 7, projectPropertiesId: 70 }

test.each([
  [[], ''],
  [[['Ann', home]], ''],
  [[['Ann', whole]], 'Saved by Ann'],
  [
    [
      ['Ann', whole],
      ['Ben', whole],
      ['Ann', whole],
    ],
    'Saved by Ann & Ben',
  ],
  [
    [
      ['Ann', whole],
      ['Ben', whole],
      ['Cy', whole],
    ],
    'Saved by Ann, Ben & 1 other',
  ],
  [
    [
      ['Ann', whole],
      ['Ben', whole],
      ['Cy', whole],
      ['Di', whole],
    ],
    'Saved by Ann, Ben & 2 others',
  ],
] as [string, typeof whole][][] & [[string, typeof whole][], string][])(
  'project 7, saved by %j, reads "%s"',
  (saved, text) => {
    const friends = saved.map(([firstName, project]) => ({ firstName, projects: [project] }))
    expect(describeSavers(namesOfSavers(friends, 7))).toBe(text)
  },
)

test('a home of a project has savers of its own', () => {
  const friends = [
    { firstName: 'Ann', projects: [whole] },
    { firstName: 'Ben', projects: [home] },
    { firstName: 'Cy' },
  ]
  expect(namesOfSavers(friends, 70)).toEqual(['Ben'])
})
