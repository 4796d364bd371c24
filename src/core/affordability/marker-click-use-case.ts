import type { AffordabilitySearchAnalyticsService } from './affordability-analytics'
import { AffordabilityListingCardMapper, type StepperDimensions } from './listing-card-mapper'
import type { AffordabilityListing } from './records'

type Click = {
  /** The homes behind the marker. */
  listings: readonly AffordabilityListing[]
  stepperDetails: StepperDimensions
  url: string
}

export class AffordabilityMarkerClickUseCase {
  constructor(
    private readonly analyticsService: Pick<
      AffordabilitySearchAnalyticsService,
      'trackClusterPin' | 'trackViewListings' | 'trackViewProject'
    >,
  ) {}

  /** Reports what the click has brought up. */
  execute({ listings: [first, ...others], stepperDetails, url }: Click): void {
    const { toClusterPinCard, toViewListingCard, toViewProjectCard } =
      AffordabilityListingCardMapper
    if (!first) return
    if (first.entityType === 'project') {
      this.analyticsService.trackViewProject(toViewProjectCard(first), url)
    } else if (others.length) {
      this.analyticsService.trackClusterPin(toClusterPinCard(stepperDetails), url)
    } else {
      this.analyticsService.trackViewListings(toViewListingCard(first), url)
    }
  }
}
