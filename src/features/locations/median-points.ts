import type { Maybe } from '#/core/records/api-record'
import type { MedianSeries } from './place-records'

/** A period without a median has no place on the line: it is not one of $0. */
export const getMedianPoints = (series: Maybe<MedianSeries>) =>
  (series?.SortLabels ?? []).flatMap((label, index) => {
    const value = series?.Series?.[index] ?? undefined
    return value === undefined ? [] : { label, value }
  })
