import { type Place, places } from '../country/places'

const list = (text: string) => text.trim().split(/\s*[,\n]\s*/)

/** The names a map of the whole country shows, as "state name". */
const CITIES = list(`
  NSW Sydney, VIC Melbourne, QLD Brisbane City, WA Perth, SA Adelaide, ACT Canberra, TAS Hobart
  NT Darwin City
`)

const BIG_TOWNS = list(`
  NSW Newcastle, NSW Wollongong, NSW Wagga Wagga, NSW Dubbo, NSW Broken Hill, NSW Coffs Harbour
  NSW Tamworth, NSW Port Macquarie, NSW Albury, NSW Bourke, VIC Geelong, VIC Ballarat Central
  VIC Bendigo, VIC Mildura, VIC Warrnambool, VIC Shepparton, VIC Bairnsdale, VIC Horsham
  QLD Surfers Paradise, QLD Toowoomba City, QLD Townsville City, QLD Cairns, QLD Mackay
  QLD Rockhampton City, QLD Bundaberg Central, QLD Mount Isa City, QLD Longreach, QLD Charleville
  QLD Maroochydore, QLD Emerald, QLD Roma, SA Mount Gambier, SA Port Augusta, SA Port Lincoln
  SA Ceduna, SA Coober Pedy, SA Whyalla, WA Bunbury, WA Albany, WA Geraldton, WA Kalgoorlie
  WA Broome, WA Port Hedland, WA Karratha, WA Esperance, WA Carnarvon, WA Kununurra, WA Newman
  NT Alice Springs, NT Katherine, NT Tennant Creek, TAS Launceston, TAS Devonport, TAS Queenstown
`)

/** What a town is called on the map where its middle has a postal name. */
const CALLED: Record<string, string> = {
  'QLD Surfers Paradise': 'Gold Coast',
  'QLD Maroochydore': 'Sunshine Coast',
}

const keyOf = ({ state, name }: Place) => `${state} ${name}`

const largest = new Map<string, Place>()
for (const place of places) {
  if (place.people > (largest.get(keyOf(place))?.people ?? -1)) largest.set(keyOf(place), place)
}

/** A place by state and name, the largest where a state has several. */
export const placeNamed = (name: string) => largest.get(name)

export type Town = { place: Place; name: string; rank: 'city' | 'town' }

const townsOf = (names: string[], rank: Town['rank']) =>
  names.flatMap((key): Town[] => {
    const place = placeNamed(key)
    const name = CALLED[key] ?? place?.name.replace(/ (City|Central)$/, '')
    return place && name ? [{ place, name, rank }] : []
  })

export const towns = [...townsOf(CITIES, 'city'), ...townsOf(BIG_TOWNS, 'town')]
