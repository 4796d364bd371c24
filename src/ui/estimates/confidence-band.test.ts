import { AppColors } from '#/theme/colors'
import { describeConfidence } from './confidence-band'

test.each([
  ['LOW', 'Low confidence', AppColors.cgRed],
  ['MEDIUM-LOW', 'Medium to Low confidence', AppColors.cgRed],
  ['MEDIUM_HIGH', 'Medium to High confidence', AppColors.orange],
  ['MEDIUM-HIGH', 'Medium to High confidence', AppColors.orange],
  ['HIGH', 'High confidence', AppColors.success],
])('the band %s reads "%s"', (band, label, color) => {
  expect(describeConfidence(band)).toMatchObject({ label, color })
})
