import { ELocationGroupId } from '#/core'
import type { NearbySchoolRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { getSuburbLine, isValidString } from '#/ui/display/common-helpers'
import { UrlService } from '#/urls'

/** The short texts below a school's name. */
export function getSchoolDetails(school: NearbySchoolRecord): string[] {
  const suburb = school.suburb && inSentenceCase(school.suburb)
  const details = {
    University: [suburb],
    TAFE: [school.type, suburb],
  }[school.kor_organisation_name ?? ''] ?? [school.school_level, school.religion, school.gender]
  return details.filter(isValidString)
}

const inSentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

/** What the listing search needs to find homes in a school's catchment. */
export function getCatchmentSearch(school: NearbySchoolRecord) {
  const { full_name, state_code, postcode, schoolSrUrl } = school
  const page = UrlService.SchoolCatchmentSr.getDataFromSchoolCatchmentSrUrl(schoolSrUrl ?? '')
  const place = page?.locations?.[0]
  if (!page || !place) return undefined
  const location = {
    ...place,
    displayText: getSuburbLine({ suburbName: full_name, state: state_code, postcode }),
    locationType: ELocationGroupId.SCHOOL,
  }
  return { locations: [location], filter: page }
}

export type CatchmentSearch = NonNullable<ReturnType<typeof getCatchmentSearch>>

export const hasSchools = (lists: Maybe<object>): boolean => Object.keys(lists ?? {}).length > 0
