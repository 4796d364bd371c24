/**
 * Finds the way of each main road and railway over neighbouring places and keeps it in routes.json.
 * Only needed again when the list changes:
 *   npx tsx sandbox/map/roads/trace-routes.ts
 */
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { country } from '../cells'
import { isSea } from '../geography/nature'
import type { Spot } from '../mercator'
import { placeNamed } from '../towns'

/** Kind, number on signs, name and the towns it links. */
const ROUTES = `
motorway M31 Hume Highway: NSW Sydney, NSW Bankstown, NSW Liverpool, NSW Campbelltown, NSW Goulburn, NSW Yass, NSW Gundagai, NSW Albury, VIC Wangaratta, VIC Seymour, VIC Craigieburn, VIC Melbourne
motorway M1 Pacific Motorway: NSW Sydney, NSW Hornsby, NSW Gosford, NSW Newcastle, NSW Taree, NSW Port Macquarie, NSW Coffs Harbour, NSW Grafton, NSW Ballina, NSW Tweed Heads, QLD Robina, QLD Beenleigh, QLD Brisbane City
motorway M1 Bruce Highway: QLD Brisbane City, QLD Caboolture, QLD Gympie
highway A1 Bruce Highway: QLD Gympie, QLD Maryborough, QLD Childers, QLD Gladstone, QLD Rockhampton, QLD Mackay, QLD Townsville, QLD Innisfail, QLD Cairns
highway A1 Princes Highway: NSW Wollongong, NSW Nowra, NSW Batemans Bay, NSW Bega, VIC Bairnsdale, VIC Sale, VIC Traralgon
motorway M1 Princes Motorway: NSW Sydney, NSW Hurstville, NSW Wollongong
motorway M1 Monash Freeway: VIC Melbourne, VIC Malvern, VIC Glen Waverley, VIC Dandenong, VIC Pakenham, VIC Traralgon
motorway M1 Princes Freeway: VIC Melbourne, VIC Yarraville, VIC Hoppers Crossing, VIC Geelong
highway A1 Princes Highway: VIC Geelong, VIC Colac, VIC Warrnambool, VIC Portland, SA Mount Gambier, SA Murray Bridge
motorway M8 Western Freeway: VIC Melbourne, VIC Sunshine, VIC Melton, VIC Ballarat
highway A8 Western Highway: VIC Ballarat, VIC Ararat, VIC Horsham, VIC Nhill, SA Bordertown, SA Murray Bridge
motorway M1 South Eastern Freeway: SA Murray Bridge, SA Stirling, SA Adelaide
motorway M79 Calder Freeway: VIC Melbourne, VIC Essendon, VIC Sydenham, VIC Kyneton, VIC Bendigo
highway A79 Calder Highway: VIC Bendigo, VIC Ouyen, VIC Mildura
motorway M3 Eastern Freeway: VIC Melbourne, VIC Doncaster, VIC Ringwood, VIC Dandenong, VIC Frankston
motorway M80 Ring Road: VIC Yarraville, VIC St Albans, VIC Glenroy, VIC Greensborough
highway A20 Sturt Highway: SA Adelaide, SA Gawler, SA Renmark, VIC Mildura, NSW Balranald, NSW Hay, NSW Narrandera, NSW Wagga Wagga, NSW Gundagai
motorway M4 Western Motorway: NSW Sydney, NSW Strathfield, NSW Parramatta, NSW Blacktown, NSW Penrith
highway A32 Great Western Highway: NSW Penrith, NSW Katoomba, NSW Bathurst, NSW Orange, NSW Dubbo, NSW Cobar, NSW Broken Hill, SA Peterborough, SA Adelaide
motorway M2 Hills Motorway: NSW North Sydney, NSW Lane Cove, NSW Epping, NSW Castle Hill, NSW Blacktown, NSW Liverpool
highway A1 Port Augusta Highway: SA Adelaide, SA Port Wakefield, SA Port Augusta
highway A1 Eyre Highway: SA Port Augusta, SA Ceduna, WA Eucla, WA Norseman
highway 94 Great Eastern Highway: WA Norseman, WA Kalgoorlie, WA Merredin, WA Northam, WA Midland, WA Perth
highway A87 Stuart Highway: SA Port Augusta, SA Coober Pedy, NT Alice Springs, NT Tennant Creek, NT Katherine, NT Darwin City
highway A15 New England Highway: NSW Newcastle, NSW Tamworth, NSW Armidale, NSW Tenterfield, QLD Warwick, QLD Toowoomba
highway A39 Newell Highway: QLD Toowoomba, QLD Goondiwindi, NSW Moree, NSW Narrabri, NSW Coonabarabran, NSW Dubbo, NSW Parkes, NSW West Wyalong, NSW Narrandera, NSW Tocumwal, VIC Shepparton, VIC Seymour
motorway M2 Ipswich Motorway: QLD Brisbane City, QLD Indooroopilly, QLD Ipswich, QLD Toowoomba
highway A2 Warrego Highway: QLD Toowoomba, QLD Dalby, QLD Roma, QLD Charleville
highway A2 Landsborough Highway: QLD Charleville, QLD Longreach, QLD Winton, QLD Cloncurry, QLD Mount Isa, NT Tennant Creek
highway A4 Capricorn Highway: QLD Rockhampton, QLD Emerald, QLD Longreach
highway A6 Flinders Highway: QLD Townsville, QLD Charters Towers, QLD Hughenden, QLD Cloncurry
highway 1 Brand Highway: WA Perth, WA Gingin, WA Geraldton, WA Carnarvon, WA Karratha, WA Port Hedland, WA Broome, WA Fitzroy Crossing, WA Halls Creek, WA Kununurra, NT Katherine
highway 95 Great Northern Highway: WA Perth, WA Meekatharra, WA Newman, WA Port Hedland
motorway 2 Kwinana Freeway: WA Joondalup, WA Scarborough, WA Perth, WA Rockingham, WA Mandurah, WA Bunbury
highway 1 South Western Highway: WA Bunbury, WA Manjimup, WA Albany, WA Esperance, WA Norseman
highway 30 Albany Highway: WA Perth, WA Armadale, WA Williams, WA Albany
motorway M23 Federal Highway: NSW Goulburn, ACT Canberra
highway B23 Monaro Highway: ACT Canberra, NSW Cooma, NSW Bega
highway B25 Barton Highway: ACT Canberra, NSW Yass
highway 1 Midland Highway: TAS Hobart, TAS Campbell Town, TAS Launceston, TAS Devonport, TAS Burnie
highway A10 Lyell Highway: TAS Hobart, TAS Queenstown, TAS Burnie
rail - Frankston Line: VIC Melbourne, VIC South Yarra, VIC Cheltenham, VIC Frankston
rail - Pakenham Line: VIC South Yarra, VIC Malvern East, VIC Clayton, VIC Dandenong, VIC Pakenham
rail - Glen Waverley Line: VIC Melbourne, VIC Burnley, VIC Glen Waverley
rail - Lilydale Line: VIC Burnley, VIC Hawthorn, VIC Box Hill, VIC Ringwood, VIC Lilydale
rail - Hurstbridge Line: VIC Melbourne, VIC Collingwood, VIC Heidelberg, VIC Greensborough, VIC Hurstbridge
rail - Mernda Line: VIC Collingwood, VIC Northcote, VIC Reservoir, VIC Epping, VIC Mernda
rail - Craigieburn Line: VIC Melbourne, VIC Essendon, VIC Glenroy, VIC Craigieburn, VIC Seymour
rail - Sunbury Line: VIC Melbourne, VIC Footscray, VIC Sunshine, VIC St Albans, VIC Sunbury, VIC Bendigo
rail - Geelong Line: VIC Footscray, VIC Werribee, VIC Geelong
rail - Sandringham Line: VIC South Yarra, VIC Brighton, VIC Sandringham
rail - Western Line: NSW Sydney, NSW Strathfield, NSW Parramatta, NSW Blacktown, NSW Penrith, NSW Katoomba
rail - North Shore Line: NSW Sydney, NSW North Sydney, NSW Chatswood, NSW Hornsby, NSW Gosford, NSW Newcastle
rail - Eastern Suburbs Line: NSW Sydney, NSW Bondi Junction
rail - Illawarra Line: NSW Sydney, NSW Marrickville, NSW Hurstville, NSW Cronulla
rail - Airport Line: NSW Sydney, NSW Liverpool, NSW Campbelltown, NSW Goulburn
rail - Bankstown Line: NSW Marrickville, NSW Bankstown, NSW Liverpool
rail - Northern Line: NSW Strathfield, NSW Epping, NSW Hornsby
rail - Gold Coast Line: QLD Brisbane City, QLD Sunnybank, QLD Beenleigh, QLD Robina
rail - Cleveland Line: QLD Brisbane City, QLD Wynnum, QLD Cleveland
rail - Caboolture Line: QLD Brisbane City, QLD Chermside, QLD Caboolture, QLD Nambour
rail - Ferny Grove Line: QLD Brisbane City, QLD Ferny Grove
rail - Ipswich Line: QLD Brisbane City, QLD Indooroopilly, QLD Ipswich, QLD Toowoomba
rail - Fremantle Line: WA Perth, WA Fremantle
rail - Joondalup Line: WA Perth, WA Joondalup, WA Butler
rail - Midland Line: WA Perth, WA Midland
rail - Armadale Line: WA Perth, WA Armadale
rail - Mandurah Line: WA Perth, WA Rockingham, WA Mandurah
rail - Gawler Line: SA Adelaide, SA Salisbury, SA Gawler
rail - Seaford Line: SA Adelaide, SA Noarlunga Centre, SA Seaford
rail - Outer Harbor Line: SA Adelaide, SA Port Adelaide, SA Outer Harbor
rail - Belair Line: SA Adelaide, SA Belair
`

const distance = (a: Spot, b: Spot) => Math.hypot(a[0] - b[0], a[1] - b[1])
const between = (a: Spot, b: Spot, share: number): Spot => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
]

const SAMPLES = [0.2, 0.35, 0.5, 0.65, 0.8]

/** A short bridge is fine, a road across a bay is not. */
const crossesSea = (from: Spot, to: Spot) =>
  SAMPLES.filter((share) => isSea(between(from, to, share), 'far')).length > 1

/** The way from place to place over neighbouring places (A*). */
function pathBetween(start: number, goal: number): number[] {
  const { cells, net } = country()
  const spotOf = (index: number) => (cells[index] as (typeof cells)[number]).middle
  const cameFrom = new Map<number, number>([[start, start]])
  const cost = new Map<number, number>([[start, 0]])
  const open = new Map<number, number>([[start, 0]])
  while (open.size) {
    let here = start
    let least = Infinity
    for (const [index, guess] of open) {
      if (guess < least) {
        least = guess
        here = index
      }
    }
    if (here === goal) break
    open.delete(here)
    for (const next of net.neighbors(here)) {
      const length = distance(spotOf(here), spotOf(next))
      const total = (cost.get(here) ?? 0) + length
      if (total >= (cost.get(next) ?? Infinity)) continue
      if (crossesSea(spotOf(here), spotOf(next))) continue
      cost.set(next, total)
      cameFrom.set(next, here)
      open.set(next, total + distance(spotOf(next), spotOf(goal)))
    }
  }
  const path = [goal]
  for (let at = goal; at !== start; ) {
    const before = cameFrom.get(at)
    if (before === undefined) return []
    path.unshift(before)
    at = before
  }
  return path
}

const { cells } = country()
const indexOf = new Map(cells.map(({ place, id }) => [place.id, id]))

const routes = ROUTES.trim()
  .split('\n')
  .map((row) => {
    const [, kind, sign, name, by = ''] = /^(\S+) (\S+) (.+?): (.+)$/.exec(row) ?? []
    const stops = by.split(', ').map((stop) => {
      const index = indexOf.get(placeNamed(stop)?.id ?? -1)
      if (index === undefined) throw new Error(`There is no place ${stop}`)
      return index
    })
    const path = stops.flatMap((stop, leg) =>
      leg ? pathBetween(stops[leg - 1] as number, stop).slice(1) : [stop],
    )
    return {
      kind,
      name,
      ...(sign === '-' ? {} : { sign }),
      by: path.map((at) => cells[at]?.place.id),
    }
  })

const rows = routes.map((route) => JSON.stringify(route))
writeFileSync(join(__dirname, 'routes.json'), `[\n${rows.join(',\n')}\n]\n`)
