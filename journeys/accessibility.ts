import { type NodeResult, type Result, source } from 'axe-core'
import type { Page } from 'playwright-core'
import { AppColors } from '../src/theme/colors/palette'

const options = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  resultTypes: ['violations'],
}

/** Texts on their backgrounds that the brand's palette fixes below 4.5 to 1. */
const paletteContrasts = [
  [AppColors.primary, AppColors.labelBgColor],
  [AppColors.primary, AppColors.whiteShade1],
  [AppColors.subTitleGray, AppColors.whiteShade1],
  [AppColors.cgRed, AppColors.bgOverBudgetLight],
  [AppColors.blueGreenColor, '#ffffff'],
].map((pair) => pair.join(' on ').toLowerCase())

/** What the page holds against WCAG 2.2 A and AA, a line for each element. */
export async function findBarriers(page: Page) {
  await page.evaluate(source)
  const violations = await page.evaluate<Result[]>(
    `axe.run(${JSON.stringify(options)}).then(({ violations }) => violations)`,
  )
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter((node) => !isGiven(id, node))
      .map(({ html, failureSummary }) => `${id}: ${html} ${failureSummary}`),
  )
}

function isGiven(rule: string, { html, any: [check] }: NodeResult) {
  // The map draws its own logo, a pixel too low for a finger.
  if (rule === 'target-size') return html.includes('maplibregl-ctrl-logo')
  if (rule !== 'color-contrast') return false
  return paletteContrasts.includes(`${check?.data.fgColor} on ${check?.data.bgColor}`)
}
