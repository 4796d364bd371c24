import { canText } from './agent-enquiry'

test.each([
  ['Sale', '0491 570 156', true],
  ['Lease', '+61491570156', true],
  ['Sale', '02 5550 0123', false],
  ['Sale', '+61255500123', false],
  ['Sold', '0491 570 156', false],
  [null, '0491 570 156', false],
])('for the sale method %s the agent at %s takes texts: %s', (saleMethod, number, expected) =>
  expect(canText(saleMethod, number)).toBe(expected),
)
