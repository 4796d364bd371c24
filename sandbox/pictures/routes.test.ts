import { agenciesOf, agentsOf } from '../country/agencies'
import { homeSlugOf } from '../country/homes'
import { listingById } from '../country/listings'
import { places } from '../country/places'
import { projectsOf } from '../country/projects'
import { picturesOfHome } from '../search/pictures'
import { projectRecord } from '../search/project-record'
import { brandOf } from './logos'
import { pictureRoutes } from './routes'
import { subjectOf } from './subjects'
import { toldInFull } from './told-in-full'

const routes = pictureRoutes()

async function pictureAt(address: string) {
  const answer = await routes.request(`/halvostatic/${address}`)
  const bytes = Buffer.from(await answer.arrayBuffer())
  return {
    status: answer.status,
    type: answer.headers.get('Content-Type'),
    isPng: bytes.subarray(1, 4).toString() === 'PNG',
    width: bytes.readUInt32BE(16),
    height: bytes.readUInt32BE(20),
    bytes,
  }
}

test.each([
  ['images/listing/3-smith-st/750-min/front-house-1.jpg', 750, 500],
  ['images/listing/3-smith-st/130-min/640-w/kitchen-2.jpg', 640, 427],
  ['images/project-profile/the-mill/200-h/front-apartment-1.jpg', 300, 200],
  ['images/pe/9-high-st/400-min/7-pe-front.jpg', 400, 267],
  ['images/listing/3-smith-st/1200-w/floorplan-1.jpg', 1200, 900],
  ['images/listing/150-w/agent-123.jpg', 150, 150],
  ['images/google-map-image/500-w/satellite-4.jpg', 500, 333],
  ['google-map-image/https://maps.example/staticmap?center=-37.8,144.9&size=400x200', 800, 400],
  ['mobileapp/images/tarnwick.png', 484, 160],
  ['anything/else', 750, 500],
])('%s is a picture of the size asked for', async (address, width, height) => {
  expect(await pictureAt(address)).toMatchObject({
    status: 200,
    type: 'image/png',
    isPng: true,
    width,
    height,
  })
})

test('an address always gives the same picture, and each home its own', async () => {
  const address = 'images/listing/1-rose-st/200-w/front-house-1.jpg'
  const first = await pictureAt(address)
  const again = await pictureRoutes().request(`/halvostatic/${address}`)
  const other = await pictureAt(address.replace('rose', 'mill'))
  expect(Buffer.from(await again.arrayBuffer()).equals(first.bytes)).toBe(true)
  expect(other.bytes.equals(first.bytes)).toBe(false)
})

test('a home looks the same on every page that shows it', () => {
  const id = 48125000
  const home = listingById(id)?.home
  if (!home) throw new Error('There is no such advertisement')
  const slug = homeSlugOf(home)
  const [front] = picturesOfHome(home)
  const pictures = [
    `/images/listing/house-somewhere-${id}/750-min/${front}`,
    `/images/listing/750-min/listing/${id}/${front}`,
    `/images/pe/${slug}/750-min/${front}`,
    `/images/google-map-image/750-min/street-${slug}.jpg`,
  ].map((address) => subjectOf(toldInFull(address)).svg)
  expect(new Set(pictures).size).toBe(1)
})

test('so does a development, whose folder some pages leave out', () => {
  const [one, other] = places.flatMap(projectsOf).map(projectRecord)
  const pictureOf = (folder = '', path = '') =>
    subjectOf(toldInFull(`images/project-profile${folder}/400-w/${path.split('/')[1]}`)).svg
  const picture = pictureOf('', one?.heroImageUrl)
  expect(pictureOf(`/${one?.imageUrlSlug}`, one?.heroImageUrl)).toBe(picture)
  expect(pictureOf('', other?.heroImageUrl)).not.toBe(picture)
})

test('a map shows the same streets in every size', () => {
  const mapOf = (lat: number, width: number) =>
    subjectOf(`google-map-image/staticmap?center=${lat},144.9&size=${width}x${width / 2}`).svg
  expect(mapOf(-37.8, 400)).toBe(mapOf(-37.8, 800))
  expect(mapOf(-37.8, 400)).not.toBe(mapOf(-37.9, 400))
})

test('a logo bears the name and the colours of its agency', () => {
  const agency = places.flatMap(agenciesOf).find(({ name }) => name.includes(' & '))
  if (!agency) throw new Error('No agency has an ampersand in its name')
  const file = toldInFull(`/${agency.logoFileName}`).slice(1)
  const brand = brandOf(file)
  expect(agency.name).toBe(`${brand.name} ${agency.place.name}`)
  expect(brand.colour).toBe(`#${agency.brandColour}`.toLowerCase())
  const [agent] = agentsOf(agency)
  expect(toldInFull(`/${agent?.photoFileName}`)).toContain(agent?.firstName.toLowerCase())
})
