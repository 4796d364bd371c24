import { apiConstants } from '#/shell/configuration'
import { getEstimatePicture, getImageSource } from './estimate-picture'

test.each([
  [undefined, '', undefined],
  [{}, '', undefined],
  [{ photo: '12/pics/front.jpg', google: 'https://g' }, 'listing/9-high-st/750-w/front.jpg', 'KOR'],
  [{ photo: 'front.jpg' }, 'listing/9-high-st/200-h/front.jpg', 'KOR'],
  [{ coreLogic: 'a/b/7.jpg', google: 'https://g' }, 'pe/9-high-st/200-h/7.jpg', 'TOLV'],
])('the picture of %j', (image, path, source) => {
  const address = path && `${apiConstants.imageBasePath}${path}`
  expect(getEstimatePicture({ seoSlug: '9-high-st', image })).toBe(address)
  expect(getImageSource(image)).toBe(source)
})

test('a map picture comes with its whole address', () => {
  const image = { google: 'https://maps/a.jpg' }
  expect(getEstimatePicture({ seoSlug: '9-high-st', image })).toBe('https://maps/a.jpg')
})
