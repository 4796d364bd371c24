import type { PocketInsights } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { AppStrings } from '#/theme/strings'

type Many = readonly unknown[]

/** What decides which sections the profile of a suburb has. */
export type SuburbProfileContents = Loose<{
  profile: Loose<{
    headline: string
    description: string
    images: readonly Maybe<Loose<{ fileName: string }>>[]
  }>
  /** Of houses, then of apartments and units. */
  suburbMonthlyYearlyTrend: Many
  listings: Loose<{ sale: Many; lease: Many }>
  PocketInsights: PocketInsights
  nearbySchoolsKor: object
  agencies: Many
  streets: Many
}>

const hasKeys = (record: Maybe<object>) => Object.keys(record ?? {}).length > 0

export const showIntroductionTab = ({ profile }: SuburbProfileContents): boolean =>
  Boolean(profile?.headline || profile?.description || profile?.images?.[1]?.fileName)

export const showSuburbTrendsTab = ({ suburbMonthlyYearlyTrend }: SuburbProfileContents) =>
  Boolean(suburbMonthlyYearlyTrend?.[0] || suburbMonthlyYearlyTrend?.[1])

export const showHomeForSaleTab = ({ listings, profile }: SuburbProfileContents): boolean =>
  Boolean(
    listings && (listings.sale?.length || listings.lease?.length || profile?.images?.[2]?.fileName),
  )

export const showYearlyIncome = ({ PocketInsights }: SuburbProfileContents): boolean =>
  (PocketInsights?.Wages?.SuburbValues?.Values ?? []).some((value) => Number(value) > 0)

export function showYourNeighborsTab(suburb: SuburbProfileContents): boolean {
  const { AgeGroup, Occupancy, Households } = suburb.PocketInsights?.AreaStatistics ?? {}
  return (
    (AgeGroup?.Values ?? []).slice(0, 5).some(Boolean) ||
    hasKeys(Occupancy) ||
    hasKeys(Households) ||
    showYearlyIncome(suburb)
  )
}

export const showNearbySchoolTab = ({ nearbySchoolsKor }: SuburbProfileContents): boolean =>
  hasKeys(nearbySchoolsKor)

const tabs: { title: string; isShown: (suburb: SuburbProfileContents) => boolean }[] = [
  { title: AppStrings.introduction, isShown: showIntroductionTab },
  { title: AppStrings.trends, isShown: showSuburbTrendsTab },
  { title: AppStrings.recent, isShown: showHomeForSaleTab },
  { title: AppStrings.neighbourhood, isShown: showYourNeighborsTab },
  { title: AppStrings.nearbySchools, isShown: showNearbySchoolTab },
  { title: AppStrings.agents, isShown: ({ agencies }) => Boolean(agencies?.length) },
  { title: AppStrings.streets, isShown: ({ streets }) => Boolean(streets?.length) },
]

/** The sections that the profile of a suburb has, by the names of their tabs. */
export const getTabTitlesSuburbProfile = (suburb: SuburbProfileContents): string[] =>
  tabs.filter(({ isShown }) => isShown(suburb)).map(({ title }) => title.toUpperCase())
