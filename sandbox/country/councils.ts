/** How the councils of a state call themselves when they are not among the named cities. */
const USUAL_ENDING: Record<string, string> = {
  VIC: 'Shire Council',
  NSW: 'Council',
  QLD: 'Regional Council',
  SA: 'Council',
  WA: 'Shire Council',
  TAS: 'Council',
  NT: 'Council',
}

const CITIES: Record<string, string> = {
  VIC: 'Ballarat Banyule Bayside Boroondara Brimbank Casey Darebin Frankston Glen-Eira Greater-Bendigo Greater-Dandenong Greater-Geelong Greater-Shepparton Hobsons-Bay Hume Kingston Knox Latrobe Manningham Maribyrnong Maroondah Melbourne Melton Merri-bek Monash Moonee-Valley Moreland Port-Phillip Stonnington Warrnambool Whitehorse Whittlesea Wodonga Wyndham Yarra',
  NSW: 'Albury Armidale Blacktown Blue-Mountains Campbelltown Canterbury-Bankstown Cessnock Coffs-Harbour Fairfield Griffith Hawkesbury Lake-Macquarie Lismore Liverpool Maitland Newcastle Orange Parramatta Penrith Randwick Ryde Shellharbour Shoalhaven Sydney Wagga-Wagga Willoughby Wollongong',
  QLD: 'Brisbane Gold-Coast Ipswich Logan Moreton-Bay Mount-Isa Redland Townsville',
  SA: 'Adelaide Burnside Campbelltown Charles-Sturt Holdfast-Bay Marion Mitcham Onkaparinga Playford Port-Adelaide-Enfield Prospect Salisbury Tea-Tree-Gully Unley West-Torrens',
  WA: 'Albany Armadale Bayswater Belmont Bunbury Busselton Canning Cockburn Fremantle Gosnells Greater-Geraldton Joondalup Kalamunda Kalgoorlie-Boulder Karratha Kwinana Mandurah Melville Nedlands Perth Rockingham South-Perth Stirling Subiaco Swan Vincent Wanneroo',
  TAS: 'Burnie Clarence Devonport Glenorchy Hobart Launceston',
  NT: 'Darwin Palmerston',
}

const cities = new Set(
  Object.entries(CITIES).flatMap(([state, names]) =>
    names.split(' ').map((name) => `${state} ${name.replace(/-/g, ' ').toLowerCase()}`),
  ),
)

/** The council's own name, or none where the land belongs to no council. */
export function councilNameOf(area: string, state: string) {
  const name = area.replace(/ \(.*/, '')
  const ending = USUAL_ENDING[state]
  if (!name || !ending || name.startsWith('Uninc')) return ''
  const isCity = cities.has(`${state} ${name.replace(/-/g, ' ').toLowerCase()}`)
  return `${name} ${isCity ? 'City Council' : ending}`
}
