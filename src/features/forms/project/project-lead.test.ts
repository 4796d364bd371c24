import { getLead, type Purpose } from './project-lead'

const person = {
  firstName: 'Ann',
  lastName: 'Lee',
  phone: '0491570156',
  email: 'ann@example.com',
  postcode: '3121',
  message: '',
}
const project = {
  id: 5,
  entityType: 'project' as const,
  state: 'VIC',
  suburbName: 'point cook',
  postcode: '3030',
  brochureUrl: 'brochure.pdf',
  bedroomText: '2 - 3',
}
const shared = { person, answers: {}, visitor: undefined }

const inspection = 'isScheduleInspectionEnquiry'
const price = 'isPriceInformationEnquiry'
const floorPlans = 'isRequestFloorplansEnquiry'
const brochure = 'isProjectBrochureEnquiry'

test.each<[Purpose[], string, object]>([
  [[], 'general', {}],
  [[price], 'general', {}],
  [[inspection, price], 'general', {}],
  [[brochure, floorPlans], 'general', {}],
  [[inspection], 'inspection', { brochureURL: '', floorPlanURL: '' }],
  [[brochure], 'brochure', { brochureURL: 'brochure.pdf', floorPlanURL: '' }],
  [[floorPlans], 'floorplan', { brochureURL: '', floorPlanURL: '' }],
])('an enquiry about %j is of the type "%s"', (chosen, type, files) => {
  const { brochureURL, floorPlanURL, ...lead } = getLead({
    ...shared,
    project,
    isChild: false,
    chosen,
  })
  expect(lead).toMatchObject({ developmentEnquiryType: type, [price]: chosen.includes(price) })
  expect({ brochureURL, floorPlanURL }).toEqual(files)
})

test('an enquiry about one home names its development and leaves out what is not known', () => {
  const home = { ...project, id: 51, projectId: 5, bedrooms: 2, carparks: 0 }
  const lead = getLead({ ...shared, project: home, isChild: true, chosen: [] })
  expect(lead).toMatchObject({ projectId: 5, childId: 51, bedRooms: '2' })
  expect(lead).not.toHaveProperty('carSpaces')
  expect(lead).not.toHaveProperty('message')
})
