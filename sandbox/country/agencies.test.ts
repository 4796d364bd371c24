import { BRANDS } from './agencies'

/** Relative luminance, as WCAG 2.2 defines it. */
function lightOf(colour: string): number {
  const [red = 0, green = 0, blue = 0] = [0, 2, 4]
    .map((place) => Number.parseInt(colour.slice(place, place + 2), 16) / 255)
    .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4))
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

function contrastOf(colours: string[]): number {
  const [dark = 0, light = 0] = colours.map(lightOf).sort((a, b) => a - b)
  return (light + 0.05) / (dark + 0.05)
}

test("every agency's name can be read on its colour", () => {
  const faint = BRANDS.filter(({ colour, contrast }) => contrastOf([colour, contrast]) < 4.5)
  expect(faint).toEqual([])
})
