import type { Maybe } from '#/core/records/api-record'
import { AppStrings } from '#/theme/strings'
import { showSuburbTrends } from '#/ui/display/listing-kinds'
import type { CouncilProfileRecord } from './place-records'

const hasKeys = (record: Maybe<object>) => Object.keys(record ?? {}).length > 0

const sections: { title: string; isShown: (council: CouncilProfileRecord) => unknown }[] = [
  {
    title: AppStrings.introduction,
    isShown: ({ profile }) =>
      profile?.headline || profile?.description || profile?.images?.[1]?.fileName,
  },
  { title: AppStrings.councilTrends, isShown: ({ LgaTrends }) => showSuburbTrends(LgaTrends) },
  {
    title: AppStrings.recent,
    isShown: ({ listings, profile }) =>
      listings &&
      (listings.sale?.length || listings.lease?.length || profile?.images?.[2]?.fileName),
  },
  { title: AppStrings.neighbourhood, isShown: hasNeighbours },
  { title: AppStrings.nearbySchools, isShown: (council) => hasKeys(council.nearbySchoolsKor) },
  { title: AppStrings.propertyMarket, isShown: ({ profile }) => profile?.description2 },
  { title: AppStrings.suburbs, isShown: ({ suburbs }) => suburbs?.length },
]

/** The sections that the profile of a council has, by the names of their tabs. */
export const getTabTitlesCouncilProfile = (council: CouncilProfileRecord): string[] =>
  sections.filter(({ isShown }) => isShown(council)).map(({ title }) => title.toUpperCase())

function hasNeighbours({ PocketInsights }: CouncilProfileRecord): boolean {
  const { AgeGroup, Occupancy, Households } = PocketInsights?.AreaStatistics ?? {}
  if (!Occupancy) return false
  return (
    (AgeGroup?.Values ?? []).slice(0, 5).some(Boolean) ||
    hasKeys(Occupancy) ||
    hasKeys(Households) ||
    Boolean(PocketInsights?.Wages?.LgaValues?.Values?.length)
  )
}
