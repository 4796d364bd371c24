import { placeName } from './text-case'

test.each([
  ['MCKINNON', 'McKinnon'],
  ['McKinnon', 'McKinnon'],
  ['Mckinnon', 'McKinnon'],
  ['Mount Ku-ring-gai', 'Mount Ku-ring-gai'],
  ['MOUNT KU-RING-GAI', 'Mount Ku-ring-gai'],
  ["O'Shea's Road", "O'Shea's Road"],
  ["O'SHEA'S ROAD", "O'Shea's Road"],
  ['O&#39;SHEA&#39;S road', 'O&#39;Shea&#39;s Road'],
  ['DE VRIES Court', 'De Vries Court'],
  ['st kilda east', 'St Kilda East'],
  ['a', 'A'],
  [null, ''],
])('the place "%s" is shown as "%s"', (name, shown) => {
  expect(placeName(name)).toBe(shown)
})
