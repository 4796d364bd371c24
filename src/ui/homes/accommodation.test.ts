import { accommodationItems } from './accommodation'

test.each([
  [{ bedCount: 3, bathCount: 2, carCount: 0, studyrooms: '0', landSize: 0 }, ['3', '2']],
  [{ bedCount: '2-3', carCount: '3+', propertyType: 'Townhouse' }, ['2-3', '3+', 'Townhouse']],
  [{ landSize: 612 }, ['612 m²']],
  [{ landSize: 612.5, landSizeSystem: 'SQUAREMETER' }, ['612.50 m²']],
  [{ landSize: '450.5', landSizeSystem: '㎡' }, ['450.50 ㎡']],
  [{ landSize: 612, landSizeSystem: null }, ['612 ']],
  [undefined, []],
])('%j reads %j', (data, texts) => {
  expect(accommodationItems(data).map(({ text }) => text)).toEqual(texts)
})
