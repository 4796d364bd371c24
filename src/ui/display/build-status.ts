import type { Maybe } from '#/core/records/api-record'
import { AppStrings } from '#/theme/strings'

const texts = new Map([
  ['isNewConstruction', AppStrings.buildStatusNewBuildCompleted],
  ['isHomeAndLand', AppStrings.buildStatusHomeAndLandPackage],
])

/**
 * The texts of build statuses, given by their keys or as a listing's flags: `isNewConstruction`,
 * then `isHomeAndLand`.
 */
export function getBuildStatusText(statuses: Maybe<readonly Maybe<string | boolean>[]>): string[] {
  const keys = [...texts.keys()]
  return (statuses ?? []).flatMap((status, index) => {
    const key = typeof status === 'string' ? status : status && keys[index]
    return (key && texts.get(key)) || []
  })
}
