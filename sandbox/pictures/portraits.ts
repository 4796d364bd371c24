import { randomFrom } from '../country/random'
import { Drawing } from './drawing'
import { mix, shade } from './palette'

const skins = ['#f6d7c3', '#f0c8a8', '#e3b08c', '#c98f68', '#a86f4c', '#7d4f36', '#5c3a29'] as const
const hairs = [
  '#2a211d',
  '#4a3226',
  '#6d4a31',
  '#9a6b3f',
  '#c99b5c',
  '#8f3f25',
  '#8b8885',
  '#d8d4cd',
] as const
const grounds = [
  ['#dfe8ee', '#b9cad6'],
  ['#efe6da', '#d6c4ad'],
  ['#e3ebe0', '#bccdb8'],
  ['#ece3e6', '#cfb9c0'],
  ['#e6e6ea', '#bfc1cc'],
  ['#f4ead1', '#dcc594'],
] as const
const cloths = [
  '#27364a',
  '#33393f',
  '#5a6470',
  '#1f4d4a',
  '#6b2f3a',
  '#8a7a66',
  '#3f4f7a',
  '#c7b8a3',
] as const
const shirts = ['#ffffff', '#e8f0f7', '#f6efe3', '#f3dfe0'] as const

const names = (text: string) => new Set(text.trim().split(/\s+/))

const MEN = names(`
  aaron anand angus arjun brodie callum dario declan ethan felix giles hamish harvey isaac jasper
  joel lachlan louis marcus nathan noah oscar rafael rhys samir theo vikram xavier
`)
const DARK_HAIRED = names(`
  aisha anand anika arjun farah jia leila linh mei nadia priya rafael samir vikram yasmin
`)

type Face = {
  pen: Drawing
  skin: string
  hair: string
  eyes: string
}

type HairStyle = { behind?: (face: Face) => void; before: (face: Face) => void }

const shine = ({ pen, hair }: Face) => pen.slanting(shade(hair, 0.2), hair, shade(hair, -0.25))

/** Hair is drawn partly behind the head and partly over the brow. */
const longStyles: readonly HairStyle[] = [
  {
    behind: (face) =>
      face.pen.path(
        'M176 270C170 130 430 130 424 270C428 360 446 420 436 470C400 500 200 500 164 470C154 420 172 360 176 270Z',
        shade(face.hair, -0.2),
      ),
    before: (face) => {
      face.pen.path(
        'M190 290C186 216 236 190 306 178C352 196 402 220 410 290C424 180 372 126 300 126C226 126 176 180 190 290Z',
        shine(face),
      )
      face.pen.path(
        'M190 280C180 340 178 420 188 462C206 440 204 340 206 268ZM410 280C420 340 422 420 412 462C394 440 396 340 394 268Z',
        shine(face),
      )
    },
  },
  {
    behind: (face) =>
      face.pen.path(
        'M182 262C176 132 424 132 418 262C424 330 428 366 414 394C380 410 220 410 186 394C172 366 176 330 182 262Z',
        shade(face.hair, -0.2),
      ),
    before: (face) =>
      face.pen.path(
        'M186 330C176 250 196 214 252 186C300 214 380 208 402 250C412 280 412 310 410 334C432 280 424 126 300 124C176 126 168 270 186 330Z',
        shine(face),
      ),
  },
  {
    behind: (face) => {
      face.pen.circle(300, 116, 50, shine(face))
      face.pen.path('M190 270C186 140 414 140 410 270L400 300H200Z', shade(face.hair, -0.2))
    },
    before: (face) =>
      face.pen.path(
        'M192 284C194 222 240 196 300 182C360 196 406 222 408 284C424 186 372 128 300 128C228 128 176 186 192 284Z',
        shine(face),
      ),
  },
  {
    behind: (face) => curls(face, 1),
    before: (face) => curls(face, 0),
  },
]

const shortStyles: readonly HairStyle[] = [
  {
    before: (face) =>
      face.pen.path(
        'M194 280C190 246 198 224 216 206C262 220 330 214 376 186C398 212 410 240 406 280C426 226 416 130 318 126C224 112 174 184 194 280Z',
        shine(face),
      ),
  },
  {
    before: (face) =>
      face.pen.path(
        'M194 276C192 236 204 212 226 200C276 190 326 190 374 200C396 212 408 236 406 276C420 200 386 140 300 138C214 140 180 200 194 276Z',
        shine(face),
      ),
  },
  {
    before: (face) =>
      face.pen.path(
        'M194 282C188 240 206 214 236 210C300 226 352 196 366 170C396 196 410 240 406 282C430 200 400 112 296 116C216 110 172 190 194 282Z',
        shine(face),
      ),
  },
  {
    before: ({ pen, hair }) =>
      pen.path(
        'M193 290C186 250 194 220 210 208C204 234 204 262 203 290ZM407 290C414 250 406 220 390 208C396 234 396 262 397 290Z',
        shade(hair, -0.05),
      ),
  },
]

function curls(face: Face, behind: 0 | 1) {
  const { pen, hair } = face
  const random = randomFrom(`curls ${hair}`)
  const count = behind ? 22 : 13
  for (let curl = 0; curl < count; curl++) {
    const turn =
      Math.PI * (behind ? -0.22 + (1.44 * curl) / (count - 1) : 0.1 + (0.8 * curl) / (count - 1))
    const reach = behind ? 122 : 112
    const x = 300 + Math.cos(turn) * reach
    const y = 268 - Math.sin(turn) * (behind ? 128 : 104)
    pen.circle(
      x,
      y,
      (behind ? 34 : 25) + random.next() * 9,
      shade(hair, behind ? -0.2 : random.next() * 0.16 - 0.04),
    )
  }
  if (!behind) pen.path('M204 214C230 130 370 130 396 214C340 176 260 176 204 214Z', hair)
}

function clothes(pen: Drawing, cloth: string, shirt: string, look: number, skin: string) {
  const body = 'M56 640C58 520 120 478 226 452L300 486L374 452C480 478 542 520 544 640Z'
  if (look === 0) {
    // A jacket over a shirt, with or without a tie.
    pen.path(body, pen.across(shade(cloth, 0.1), shade(cloth, -0.14)))
    pen.path('M232 446L300 600L368 446L340 430H260Z', pen.down(shirt, shade(shirt, -0.1)))
    pen.path(
      'M232 444L206 470L252 540L300 640L276 540ZM368 444L394 470L348 540L300 640L324 540Z',
      shade(cloth, 0.14),
    )
    pen.path(
      'M246 430L300 488L264 512L232 450ZM354 430L300 488L336 512L368 450Z',
      shade(shirt, 0.3),
    )
  } else if (look === 1) {
    // A blazer over a plain top with a round neck.
    pen.path(body, pen.across(shade(cloth, 0.1), shade(cloth, -0.14)))
    pen.path('M228 450C250 520 350 520 372 450L352 640H248Z', shirt)
    pen.path('M238 440C250 500 350 500 362 440L340 420H260Z', skin)
    pen.path(
      'M228 448L200 474L244 560L262 640L268 560ZM372 448L400 474L356 560L338 640L332 560Z',
      shade(cloth, 0.16),
    )
  } else {
    // A knitted top.
    pen.path(body, pen.across(shade(cloth, 0.12), shade(cloth, -0.14)))
    pen.path('M226 452C244 516 356 516 374 452L350 424H250Z', skin)
    pen.path('M226 452C244 516 356 516 374 452L386 458C362 538 238 538 214 458Z', shade(cloth, 0.2))
  }
}

/** Whom a file name speaks of, as in "agent-45-priya.jpg". */
function looksOf(file: string) {
  const random = randomFrom(file)
  const [, name = ''] = /^agent-\d+-([a-z]+)/.exec(file) ?? []
  const dark = DARK_HAIRED.has(name)
  const skin = random.pick(dark ? skins.slice(2, 5) : skins)
  const deep = skins.indexOf(skin) > 3
  return {
    random,
    skin,
    hair: random.pick(dark || deep ? hairs.slice(0, 2) : hairs),
    eyes: dark || deep ? '#3a271c' : random.pick(['#5a3d2a', '#46708a', '#5f7448', '#3a271c']),
    long: name ? !MEN.has(name) : random.chance(0.5),
  }
}

/** A person from the chest up, six hundred units wide and high. */
export function paintPerson(pen: Drawing, file: string) {
  const { random, skin, hair, eyes, long } = looksOf(file)
  const face: Face = { pen, skin, hair, eyes }
  const style = random.pick(long ? longStyles : shortStyles)
  pen.group({ transform: 'translate(-57 -46) scale(1.19)' }, () => {
    style.behind?.(face)
    const cloth = random.pick(cloths)
    const shadow = mix(skin, '#7a3b2a', 0.28)
    pen.path('M252 360H348V450C348 492 252 492 252 450Z', pen.down(shadow, skin))
    clothes(
      pen,
      cloth,
      random.pick(shirts),
      long ? random.whole(1, 2) : random.pick([0, 0, 2]),
      skin,
    )
    for (const x of [192, 408]) {
      pen.ellipse(x, 290, 17, 27, shade(skin, -0.05))
      pen.ellipse(x, 291, 8, 15, shadow, { opacity: 0.5 })
    }
    pen.path(
      'M194 262C194 172 248 144 300 144C352 144 406 172 406 262C406 344 364 410 300 412C236 410 194 344 194 262Z',
      pen.across([0, shade(skin, 0.1)], [0.6, skin], [1, mix(skin, shadow, 0.55)]),
    )
    for (const x of [234, 366]) {
      pen.circle(x, 322, 27, pen.radiating([0, '#e0705a', 0.3], [1, '#e0705a', 0]))
    }
    features(face, random.chance(0.35), long, shadow)
    if (!long && random.chance(0.42)) beard(face)
    style.before(face)
    if (random.chance(0.3)) glasses(pen, random.pick(['#2b2f33', '#7a4a32', '#8c8f94']))
    if (long && random.chance(0.5)) for (const x of [190, 410]) pen.circle(x, 322, 5.5, '#e9c877')
  })
}

export function drawPortrait(file: string) {
  const pen = new Drawing(600, 600)
  const [pale, strong] = randomFrom(`ground ${file}`).pick(grounds)
  pen.rect(0, 0, 600, 600, pen.slanting(pale, strong))
  pen.circle(450, 150, 300, pen.radiating([0, '#ffffff', 0.55], [1, '#ffffff', 0]))
  paintPerson(pen, file)
  return pen.toSvg()
}

function features({ pen, hair, skin, eyes }: Face, grin: boolean, long: boolean, shadow: string) {
  const brow = shade(mix(hair, '#4a3226', 0.35), -0.1)
  for (const side of [-1, 1]) {
    const x = 300 + side * 48
    pen.path(`M${x - 25} 247Q${x + side * 4} ${long ? 230 : 234} ${x + 25} 247`, 'none', {
      stroke: brow,
      'stroke-width': long ? 6 : 8,
      'stroke-linecap': 'round',
    })
    pen.ellipse(x, 276, 16, 9.6, '#fbf6f0')
    pen.circle(x, 276, 9, eyes)
    pen.circle(x, 276, 4.6, '#17120f')
    pen.circle(x + 3.4, 272, 2.7, '#ffffff')
    pen.path(`M${x - 19} 276Q${x} 257 ${x + 19} 276`, 'none', {
      stroke: '#2b1f19',
      'stroke-width': long ? 5 : 3.6,
      'stroke-linecap': 'round',
    })
  }
  pen.path('M302 280C306 300 314 314 310 322C306 328 294 328 289 323', 'none', {
    stroke: shadow,
    'stroke-width': 4.5,
    'stroke-linecap': 'round',
  })
  const lip = mix(skin, '#b23a3f', long ? 0.55 : 0.35)
  if (grin) {
    pen.path('M260 350Q300 362 340 350Q330 386 300 387Q270 386 260 350Z', '#7a2b2c')
    pen.path('M266 353Q300 363 334 353Q330 367 300 369Q270 367 266 353Z', '#ffffff')
    return
  }
  pen.path('M262 352Q300 385 338 352', 'none', {
    stroke: lip,
    'stroke-width': 7,
    'stroke-linecap': 'round',
  })
  pen.path('M282 379Q300 386 318 379', 'none', {
    stroke: shadow,
    'stroke-width': 3,
    opacity: 0.5,
    'stroke-linecap': 'round',
  })
}

function beard({ pen, hair }: Face) {
  pen.path(
    'M195 284C198 372 240 420 300 422C360 420 402 372 405 284C396 320 376 338 350 334C330 326 270 326 250 334C224 338 204 320 195 284ZM262 352Q300 344 338 352Q330 378 300 379Q270 378 262 352Z',
    shade(hair, 0.04),
    { 'fill-rule': 'evenodd', opacity: 0.92 },
  )
}

function glasses(pen: Drawing, frame: string) {
  const rim = { stroke: frame, 'stroke-width': 5 }
  for (const x of [252, 348])
    pen.rect(x - 35, 252, 70, 50, '#ffffff', { ...rim, rx: 20, 'fill-opacity': 0.14 })
  pen.path('M287 268Q300 260 313 268M217 268L196 264M383 268L404 264', 'none', rim)
}
