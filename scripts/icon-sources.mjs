/*
 * What draw-icons.mjs makes each icon of. An icon has a frame, the view box it is drawn for, and
 * parts, which are of these forms:
 *   { line, at: [x, y, size] }   the lucide drawing of that name in a square of the frame;
 *                                `only` keeps some of its shapes, `lines` gives shapes instead
 *   { word, at: [x, y], size }   a word in the brand's letters, from the start of its base line
 *   '<rect .../>'                markup as it is
 * Every other member is an attribute of the drawn part. Without a stroke of its own a line drawing
 * has the colour that its caller gives.
 */

const PRIMARY = '#0073CF'
const BLACK = '#09090B'
const HEART = '#D2375C'
const GREEN = '#2EA140'
const PALE = '#E5F4FF'

/** A lucide drawing that fills a square frame. */
const lines =
  (frame) =>
  (line, look = {}) => ({
    frame: `0 0 ${frame} ${frame}`,
    parts: [{ line, at: [0, 0, frame], ...look }],
  })

const on18 = lines(18)
const on19 = lines(19)
const on20 = lines(20)
const on22 = lines(22)
const on24 = lines(24)
const on32 = lines(32)

/** The house with the magnifying glass, as it stands on the launcher. */
const mark = (at, look) => ({
  lines: [
    ['path', { d: 'M21 14.43V8.43L12.06 2L3.36 8.43V21.98H13.5' }],
    ['circle', { cx: 12.18, cy: 13.45, r: 3.89 }],
    ['path', { d: 'M15.14 16.32L20.28 21.47' }],
  ],
  at,
  fill: 'none',
  'stroke-linecap': 'round',
  'stroke-linejoin': 'round',
  ...look,
})

const document = (width, height, ...parts) => ({
  frame: `0 0 ${width} ${height}`,
  parts: [
    `<svg width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">`,
    ...parts,
    '</svg>',
  ],
})

const framed = (frame, ...parts) => ({ frame, parts })

/** A drawing on a pale disc, for rows that start with a large round icon. */
const onDisc = (line) =>
  framed('0 0 48 48', `<circle cx="24" cy="24" r="24" fill="${PALE}" stroke="none"/>`, {
    line,
    at: [12, 12, 24],
  })

const houseWith = (size, ...parts) =>
  framed(`0 0 ${size} ${size}`, { line: 'house', only: [1], at: [0, 0, size] }, ...parts)

export const sources = {
  // Bottom tabs
  discoveryTab: on24('search'),
  shortlistTab: on24('heart'),
  myPropertiesTab: on24('house'),
  myAccountTab: on24('circle-user-round'),

  // Marks of the product, and plain words until their owners supply the marks of others
  halvoLogo: framed('0 0 72 24', mark([0, 1, 22], { stroke: PRIMARY, 'stroke-width': 2 }), {
    word: 'Halvo',
    at: [23.5, 18],
    size: 16.5,
    fill: PRIMARY,
  }),
  halvoWithOutCom: document(93, 24, mark([2, 0, 24], { stroke: PRIMARY, 'stroke-width': 2.2 }), {
    word: 'Halvo',
    at: [29, 19],
    size: 21,
    fill: BLACK,
  }),
  halvo: document(
    48,
    48,
    `<circle cx="24" cy="24" r="24" fill="${PRIMARY}" stroke="none"/>`,
    mark([10, 9.5, 28], { stroke: 'white', 'stroke-width': 2.4 }),
  ),
  zadizi: framed('0 0 91 25', { word: 'Zadizi', at: [12, 20], size: 23, fill: BLACK }),
  devad: framed('0 0 120 25', { word: 'Devad', at: [24, 20], size: 23, fill: BLACK }),
  moorlet: framed(
    '0 0 51 51',
    '<circle cx="25.5" cy="26.5" r="24.5" fill="black" fill-opacity=".05" stroke="none"/>',
    '<circle cx="25.5" cy="26" r="23.5" fill="black" fill-opacity=".07" stroke="none"/>',
    '<circle cx="25.5" cy="25" r="22.5" fill="white" stroke="none"/>',
    { word: 'Moorlet', at: [6.6, 28.4], size: 10, fill: BLACK },
  ),
  beforeyoubuy: document(
    1050,
    192,
    '<circle cx="75" cy="80" r="50" fill="#00AE95" stroke="none"/>',
    { line: 'check', at: [41, 46, 68], stroke: 'white', 'stroke-width': 10 },
    { word: 'Before You Buy', at: [150, 116], size: 112, fill: '#090034' },
  ),
  reiv: framed('0 0 46 24', { word: 'REIV', at: [3.5, 18], size: 17, fill: '#004780' }),
  google: on24('letter-g'),
  loginApple: on24('letter-a'),
  facebook: on20('square-letter-f'),
  twitter: on20('square-letter-t'),
  instagram: on20('square-letter-i'),
  linkedin: on20('square-letter-l'),

  // The property and its features
  bed: on20('bed-double'),
  bath: on20('bath'),
  car: on20('car-front'),
  bed2: on18('bed-double'),
  bath2: on18('bath'),
  car2: on18('car-front'),
  bedLarge: on19('bed-double'),
  bathLarge: on19('bath'),
  carLarge: on19('car-front'),
  studyRoom: on18('lamp-desk'),
  studyRoomLarge: on19('lamp-desk'),
  sqmt: on20('square-dimensions'),
  sqmt2: on18('square-dimensions'),
  sqmtLarge: on19('square-dimensions'),
  floorPlan: on20('panels-top-left'),
  building: on20('building'),
  building08: on22('school'),
  home: on22('house'),
  home03: on24('house'),
  homeLine: on20('house'),
  houseAS: on20('house', { stroke: 'black', 'stroke-width': 1.5 }),
  bedAS: on20('bed-double', { stroke: 'black', 'stroke-width': 1.5 }),
  bathAS: on20('bath', { stroke: 'black', 'stroke-width': 1.5 }),
  dollarAS: framed(
    '0 0 20 20',
    '<defs><clipPath id="dollarAS"><rect width="20" height="20"/></clipPath></defs>',
    {
      line: 'circle-dollar-sign',
      at: [0, 0, 20],
      stroke: 'black',
      'clip-path': 'url(#dollarAS)',
    },
  ),
  propertyForSaleIcon: on20('tag'),
  availableAtIcon: on20('calendar-check'),
  homeGreenIcon: on22('house', { stroke: GREEN }),
  budgetHome: houseWith(24, { line: 'dollar-sign', at: [6.5, 8, 11] }),
  homeEnergy: on22('house-plug'),
  heritage: on20('landmark'),
  heritage3: on20('landmark'),
  fireHouse: houseWith(20, { line: 'flame', at: [5, 6.6, 10] }),
  floodHouse: houseWith(20, { line: 'waves-horizontal', at: [5.2, 7, 9.6] }),
  childCareIcon: on22('baby'),
  education: on22('graduation-cap'),
  schoolPin: framed(
    '0 0 50 57',
    `<path d="M25 55C20 48 4 38 4 23A21 21 0 0 1 46 23C46 38 30 48 25 55Z" fill="${GREEN}" stroke="white" stroke-width="2"/>`,
    { line: 'graduation-cap', at: [12, 11, 26], stroke: 'white', 'stroke-width': 2 },
  ),
  neighbor: on22('houses'),
  scales01: on20('scale'),
  users: on20('users-round'),

  // Sale methods, inspections and dates
  auction: on22('gavel'),
  auctionNew: on20('gavel'),
  auctionCircle: onDisc('gavel'),
  soldAtIcon: on20('badge-check'),
  sale: on24('tag'),
  inspection: on22('door-open'),
  calendar: on20('calendar'),
  calendarBlue: framed('0 0 24 30', { line: 'calendar-days', at: [0, 3, 24], stroke: PRIMARY }),
  calendarplus: on24('calendar-plus'),
  calendarplus01: on22('calendar-plus'),
  calendarplus02: on20('calendar-plus'),
  calenderIcon: on20('calendar-days'),
  clock: on20('clock'),
  suburbCircle: onDisc('map-pin-house'),

  // Money and tools
  coinshand: on20('hand-coins'),
  coinshandNew: on22('hand-coins'),
  coinshand2: on20('hand-coins'),
  currencyDollar: on20('dollar-sign'),
  currencyDollarCircle: on22('circle-dollar-sign'),
  financialAdvice: on20('handshake'),
  flowerDollar: on20('sprout'),
  heartHands: on22('hand-heart'),
  briefcase02: on20('briefcase'),
  passport: on20('id-card'),
  priceTrend: on22('trending-up'),
  priceTrendPrimary: framed('0 0 64 64', {
    line: 'chart-line',
    at: [4, 4, 56],
    'stroke-width': 3,
  }),
  calculatorIcon: on24('calculator'),
  calculatorIconWhite: document(20, 20, {
    line: 'calculator',
    at: [0, 0, 20],
    stroke: 'white',
    'stroke-width': 1.5,
  }),

  // Arrows and chevrons
  chevrondown: on20('chevron-down'),
  chevronup: on20('chevron-up'),
  chevronleft: on20('chevron-left'),
  chevronright: on20('chevron-right'),
  chevronRight: framed('0 0 20 20', { line: 'chevron-right', at: [2, 2, 16] }),
  leftArrow: on20('arrow-left'),
  rightArrow: on20('arrow-right'),
  leftArrow2: on20('chevron-left', { stroke: 'white' }),
  rightArrow2: on20('chevron-right', { stroke: 'white' }),
  leftArrowWhite: on24('arrow-left', { stroke: 'white' }),
  leftArrowSearch: on20('arrow-left'),
  backArrow: on22('arrow-left'),
  arrownarrowright: on24('arrow-right'),
  sliderRight: on20('chevron-right'),
  exploreMoreIcon: on32('compass'),

  // Actions
  search: on18('search'),
  searchIcon: on20('search'),
  searchIconWhite: on20('search', { stroke: 'white' }),
  homeSearch: framed('0 0 20 20', mark([0, 0, 20], {})),
  addressSearch: on20('map-pin-search'),
  filterIcon: on20('sliders-horizontal'),
  sortBy: on20('arrow-down-up'),
  plus: on20('plus'),
  minus: on20('minus'),
  cross: framed('0 0 11 11', { line: 'x', at: [-2.5, -2.5, 16] }),
  crossIcon: on20('x'),
  crossIconMap: on24('x'),
  closeIcon: framed('0 0 16 16', { line: 'x', at: [-1, -1, 18] }),
  trash: on20('trash'),
  trash02: on20('trash'),
  pencil: framed('0 0 22 22', { line: 'pencil', at: [1, 1, 20] }),
  pencilFilled: framed('0 0 22 22', { line: 'pencil', at: [1, 1, 20], fill: '#1d83d5' }),
  editTags: on20('pencil'),
  download: on20('download'),
  downloadReport: on24('file-down', { stroke: 'black', 'stroke-width': 1.5 }),
  statementIcon: on24('file-text', { stroke: BLACK }),
  shareIcon: on24('share'),
  shareIconNew: framed('0 0 32 32', { line: 'share-2', at: [4, 4, 24] }),
  androidShareIcon: on24('share-2'),
  link: on20('link'),
  linkExternal02: on20('external-link'),
  email: on20('mail'),
  agentEmail: on22('mail'),
  sms: on22('message-square-text'),
  phone: on20('phone'),
  phone01: on22('phone'),
  enquiry: on20('mail'),
  messagechatsquare: on22('messages-square'),
  file02: on20('newspaper'),
  filesearch02: on22('file-search'),
  video: on20('video'),

  // Saving, following and alerts
  heartIconNew: framed('0 0 30 30', { line: 'heart', at: [3, 3, 24] }),
  heartIconFilled: framed('0 0 30 30', {
    line: 'heart',
    at: [3, 3, 24],
    fill: HEART,
    stroke: HEART,
  }),
  heartIconSR: on20('heart'),
  filledHeartIcon: on20('heart', { fill: HEART, stroke: HEART }),
  followBell: on20('bell', { stroke: PRIMARY }),
  followBellFilled: on20('bell', { stroke: PRIMARY, fill: PRIMARY }),
  bellRinging03: on20('bell-ring'),
  bellOff03: on20('bell-off'),
  bellIconBlue: on20('bell', { stroke: PRIMARY }),
  alertBell: on20('bell-ring'),
  notificationText: on32('message-square-text'),
  notificationSetting: lines(23)('settings'),
  pushIcon: on20('smartphone'),
  searchesAlerts: on32('bell-ring'),
  recentlyviewed: on20('rotate-ccw-clock'),
  stars02: on22('sparkles'),

  // Map and location
  location001: on20('map-pinned'),
  markerpin04: on20('map-pin'),
  map02: on20('map'),
  mapLocationPin: framed(
    '0 0 60 60',
    `<path d="M30 57C24 49 11 37 11 23A19 19 0 0 1 49 23C49 37 36 49 30 57Z" fill="${PRIMARY}" stroke="white" stroke-width="2"/>`,
    '<circle cx="30" cy="23" r="7" fill="white" stroke="none"/>',
  ),
  openMapLocation: on20('maximize-2'),
  currentLocationIcon: on18('locate-fixed'),
  noLocation: framed('0 0 64 64', `<circle cx="32" cy="32" r="32" fill="${PALE}"/>`, {
    line: 'map-pin-off',
    at: [15, 15, 34],
    fill: 'none',
    stroke: PRIMARY,
    'stroke-width': 2.4,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  }),
  earthIcon: on20('globe'),
  compass: on20('compass'),

  // The account
  user01: on32('circle-user-round'),
  user02: on22('user-round'),
  user03: on20('user-round'),
  userCircle: on20('circle-user-round'),
  userPlus01: on20('user-round-plus'),
  accountIcon: on32('settings'),
  logOut: on20('log-out'),
  lock: on22('lock'),
  lock2: on20('lock-keyhole'),
  setting: on24('settings'),
  key: on22('key-round'),

  // Status and empty states
  infoCircle: on20('info'),
  infoCircleNew: on20('info'),
  checkCircle: on20('circle-check'),
  tickMark: on20('check'),
  greenticktoast: on20('circle-check'),
  redTicks: on20('circle-exclamation-point'),
  warningIcon: on20('triangle-exclamation-point'),
  noInternet: framed(
    '0 0 200 200',
    `<circle cx="100" cy="100" r="84" fill="${PALE}" stroke="none"/>`,
    { line: 'wifi-off', at: [46, 46, 108], stroke: PRIMARY, 'stroke-width': 6 },
  ),
  noPageFound: framed(
    '0 0 200 200',
    `<circle cx="100" cy="100" r="84" fill="${PALE}" stroke="none"/>`,
    { line: 'file-search', at: [46, 46, 108], 'stroke-width': 6 },
  ),
}
