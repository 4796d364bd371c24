import type { RouteNames } from '#/shell/routes'

type EstimatedAddress = {
  seoSlug?: string
  /** Says which address was not found. */
  fullAddress?: string
  /** The same, from the address search. */
  address?: string
}

export type EstimationDetailsParams = EstimatedAddress & {
  /** Opens the borrowing-power calculator over the page of `routeProperty`. */
  isForBorrowingPowerCalculator?: boolean
  routeProperty?: EstimatedAddress
}

declare module '#/shell/routes' {
  interface RouteParams {
    [RouteNames.pageEstimationDetails]: EstimationDetailsParams
  }
}
