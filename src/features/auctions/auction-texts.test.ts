import {
  getSaleAddress,
  removePercentagefromString,
  suburbNameInAplahabeticOrder,
  transformAuction,
} from './auction-texts'

test.each([
  [{ unitNumber: '3', streetNumber: '12', street: 'SMITH', streetExt: 'ST' }, '3/12 Smith St'],
  [{ streetNumber: '12', street: 'SMITH' }, '12 Smith'],
  [{ unitNumber: '3', street: "O'BRIEN", streetExt: 'LANE' }, "3 O'Brien Lane"],
  [{ streetNumber: '12' }, '12'],
  [{}, ''],
])('writes the street of %j', (sale, line) => {
  expect(transformAuction([sale])[0]?.auctiontitle).toBe(line)
})

test('an address leaves out what is not known', () => {
  const suburb = { suburbName: 'ST KILDA EAST', state: 'vic', postcode: '3183' }
  expect(getSaleAddress({ auctiontitle: '1 High' }, suburb)).toBe('1 High, St Kilda East VIC 3183')
  expect(getSaleAddress({ auctiontitle: '' }, suburb)).toBe('St Kilda East VIC 3183')
})

test.each([
  ['67.5%', 67.5],
  [' 0 %', 0],
  ['', undefined],
  ['n/a', undefined],
  [null, undefined],
])('reads the clearance rate %j', (text, rate) => {
  expect(removePercentagefromString(text)).toBe(rate)
})

test('neighbours stand in the order of their names, whatever their letter case', () => {
  const neighbours = ['toorak', 'Abbotsford', 'brighton'].map((suburbName) => ({ suburbName }))
  expect(suburbNameInAplahabeticOrder(neighbours).map(({ suburbName }) => suburbName)).toEqual([
    'Abbotsford',
    'brighton',
    'toorak',
  ])
})
