import {
  decodeHtmlEntities,
  formatAUDPrice,
  formatNumber,
  formatPhoneNumber,
  getAgeCaptionTitle,
  getLandSizeLabel,
  getPriceRangeOptions,
  isYoutubeUrl,
  numberWithCommas,
  renderLandSizeSystem,
  transformCurrency,
} from './formats'

test.each([
  [1_250_000, '1.25M'],
  [1500, '1.5K'],
  [2000, '2K'],
  [100, '100'],
  [-2500, '-2.5K'],
  [999_999, '1000K'],
  [0.5, 0.5],
])('compact number %p is %p', (value, expected) => {
  expect(formatNumber(value, 2)).toBe(expected)
})

test.each([
  [950, 1, 950],
  [999.5, 1, '999.5'],
  [1000, 1, '1K'],
  [950_000, 1, '950K'],
  [999_950, 1, '1M'],
  [1_250_000, 1, '1.3M'],
  [999_999_999_999, 1, '1T'],
  [1500, 0, '2K'],
])('compact amount %p with %p decimals is %p', (value, decimals, expected) => {
  expect(transformCurrency(value, decimals)).toBe(expected)
})

test.each([
  [1234567, '1,234,567'],
  ['-1234', '-1,234'],
  [1234.56789, '1,234.56789'],
])('%p with commas is %s', (value, expected) => {
  expect(numberWithCommas(value)).toBe(expected)
})

test.each([
  ['+61 412 345 678', '+61 412 345 678'],
  ['+61 0412345678', '+61 0412 345 678'],
  ['+61 (03) 9555 1234', '+61 03 9555 1234'],
  ['(02) 9555-1234', '02 9555 1234'],
  ['1300.123.456', '1300 123 456'],
  ['13 22 33', '13 22 33'],
  ['1300 (SELL) NOW', '1300 SELL NOW'],
])('phone number %s is written %s', (text, expected) => {
  expect(formatPhoneNumber(text)).toBe(expected)
})

test.each([
  ['Tom &amp; Jerry&#39;s', "Tom & Jerry's"],
  ['&amp;lt;b&amp;gt;', '<b>'],
  ['&#128512; &#x1F600; &#X41;', '😀 😀 A'],
  ['&AMP; &hearts; &constructor; &#9999999999;', '&AMP; &hearts; &constructor; &#9999999999;'],
  ['caf&eacute;&nbsp;&ldquo;X&rdquo;', 'café "X"'],
  [null, ''],
  [0, '0'],
])('%p is decoded to %s', (text, expected) => {
  expect(decodeHtmlEntities(text)).toBe(expected)
})

test.each([
  [undefined, 820_000, '$750k-$1m', 10],
  [undefined, 499_999, '<$500k', 12],
  [undefined, 11_000_000, '$11m+', 1],
  [undefined, undefined, '<$500k', 12],
  ['$620,000 - $700,000', 3_500_000, '$500k-$750k', 11],
  ['2 bedrooms from $1,250,000', undefined, '$1m-$1.5m', 9],
  ['Contact agent', 3_500_000, '<$500k', 12],
])('price bands of %p and %p begin at %s', (text, price, first, length) => {
  const bands = getPriceRangeOptions(text, price)
  expect(bands[0]).toEqual({ label: first, value: first })
  expect(bands).toHaveLength(length)
})

test('sizes, ages and addresses', () => {
  expect([0, 650, 10_000, 25_000].map(getLandSizeLabel)).toEqual([
    'Any',
    '650 ㎡',
    '1 ha',
    '2.5 ha',
  ])
  expect([null, 'SQUAREMETER', 'acre'].map(renderLandSizeSystem)).toEqual(['', 'm²', 'acre'])
  expect(['50+', 'Under 18', '25 - 34'].map(getAgeCaptionTitle)).toEqual([
    'Most people in this area are aged 50+',
    'Most people in this area are under 18 years of age',
    'Most people in this area are 25-34 years of age',
  ])
  expect(formatAUDPrice(1012.8)).toBe('$1,013')
  expect(['https://YouTu.be/x', 'https://site.test/x'].map(isYoutubeUrl)).toEqual([true, false])
})
