import { getImprovements } from './estimate-enquiries'

const person = { firstName: 'Ada', lastName: 'Ng', email: 'ada@example.com', enquire: '' }

test.each([
  ['0412 345 678', 412345678],
  [undefined, 0],
])(
  'what is known better goes out without the fields left open, and %s as a number',
  (mobile, phoneNo) => {
    const estimation = { gnafId: 'GAVIC1', sponsor: { agencyId: 5 }, state: 'VIC' }
    const request = { ...person, mobile, bed: 3, bath: 0, swimingPool: false, estimation }
    expect(getImprovements(request)).toEqual({
      firstName: 'Ada',
      lastName: 'Ng',
      email: 'ada@example.com',
      enquiry: '',
      phoneNo,
      bed: 3,
      agencyId: '5',
      gnafId: 'GAVIC1',
      state: 'VIC',
    })
  },
)
