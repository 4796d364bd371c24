const words = (text: string) => text.trim().split(/\s+/)

export const STREET_NAMES = words(`
  Acacia Albert Albion Alexandra Alfred Alma Anderson Anzac Arthur Ash Ashley Aspen Banksia Barkly
  Bay Beach Beaumont Bell Bellevue Belmont Berry Birch Blake Bourke Bowen Bridge Bright Broad Bruce
  Buckley Burke Byron Cambridge Camden Cameron Campbell Canning Carlisle Caroline Cassia Cedar
  Centre Chapel Charles Charlotte Chester Church Clarence Clarke Clifton Coleman Collins Cook Coral
  Cotham Crown Curtin Dale Daly Darling David Davis Deakin Derby Docker Douglas Dover Drummond Duke
  Dunlop Eagle Edgar Edward Elgin Elizabeth Ellen Elm Emma Erin Eucalypt Evans Fairview Faraday
  Fenwick Fern Fisher Fitzgerald Fletcher Flinders Florence Forest Forrest Francis Franklin Fraser
  Garden George Gibbons Gipps Gladstone Glen Glenferrie Gordon Grace Grant Grey Grevillea Hakea
  Hamilton Hampton Harbour Harold Harris Harrison Hastings Heath Helen Henry Herbert High Highett
  Hill Holmes Hope Howard Hunter Ida Irving Ivy Jacaranda James Jasmine Jersey John Johnston
  Jubilee Kent King Kingfisher Kurrajong Lake Latrobe Laurel Lawson Lennox Leslie Lincoln Linden
  Lonsdale Lord Lygon Macquarie Magpie Main Malcolm Mallee Manning Maple Margaret Market Martin
  Mary Maxwell Mill Mitchell Moorhouse Murray Myrtle Napier Nelson Newton Nicholson Norfolk Oak
  Olive Orchard Oxford Palmer Park Parker Paterson Pearl Peel Percy Perth Pine Poplar Prince
  Queen Railway Raleigh Regent Reid River Robert Robinson Rose Rosella Rowena Russell Ryan Salisbury
  Scott Shakespeare Shelley Shepherd Simpson Smith Somerset Spencer Spring Stanley Station Stephen
  Sturt Sunset Sutherland Swan Sydney Tanner Taylor Tennyson Thomas Union Valley Vaucluse Victoria
  View Wallace Walker Warren Waterloo Waratah Wattle Wellington Wentworth Westbourne William Willow
  Wilson Windsor Wood Yarra York
`)

export const STREET_TYPES = {
  'inner city': words('Street Street Street Street Street Road Lane Place Parade Terrace'),
  suburb: words(
    'Street Street Street Avenue Avenue Road Court Crescent Drive Close Grove Way Place',
  ),
  town: words('Street Street Street Street Road Avenue Court Drive Crescent'),
  country: words('Road Road Road Road Lane Track Street Street'),
}

/** How people shorten them when they type an address. */
export const STREET_TYPE_SHORT: Record<string, string> = {
  st: 'street',
  rd: 'road',
  ave: 'avenue',
  av: 'avenue',
  ct: 'court',
  cres: 'crescent',
  cr: 'crescent',
  dr: 'drive',
  cl: 'close',
  gr: 'grove',
  pl: 'place',
  pde: 'parade',
  tce: 'terrace',
  ln: 'lane',
}
