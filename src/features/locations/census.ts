import type { AreaStatistics } from '#/core/records'

// A place without census figures still comes with every share, each at 0.

export const hasSuburbCensus = ({ Occupation, AgeGroup, Occupancy, Households }: AreaStatistics) =>
  Boolean(Occupation?.Labels?.length && AgeGroup?.Labels?.length && Occupancy && Households)

/** A council shows whichever of its figures are known. */
export const hasCouncilCensus = (
  { AgeGroup, Occupancy, Households }: AreaStatistics,
  incomes: readonly unknown[] = [],
) =>
  [AgeGroup?.Values, Occupancy, Households, incomes]
    .flatMap((figures) => Object.values(figures ?? {}))
    .some((figure) => Number(figure) > 0)
