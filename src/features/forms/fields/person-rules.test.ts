import { personRules } from './person-rules'

test.each([
  ['0412 345 678', '0412345678'],
  ['+61\u00a0412\u00a0345\u00a0678', '+61412345678'],
  ['(03) 9123 4567', undefined],
  ['', ''],
  ['12 34', undefined],
])('the phone number "%s" is sent as "%s"', (typed, sent) => {
  expect(personRules.phone.safeParse(typed).data).toBe(sent)
})
