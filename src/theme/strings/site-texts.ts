import { settings } from '#/platform/settings'

const { domainText } = settings

/** Texts that name the site by its domain. */
export const siteTexts = {
  daysOnMarketRentalTooltip: `The median number of days properties were listed for rent on ${domainText} in the past 12 months.`,
  daysOnMarketSaleTooltip: `The median number of days properties were listed for sale on ${domainText} in the past 12 months.`,
  medianRentalPriceTooltip: `Median rental price is based on properties leased on ${domainText} over the past 12 months.`,
  medianSalePriceTooltip: `Median sales price is based on properties sold on ${domainText} over the past 12 months.`,
  numberOfSoldListingsEmptyMessage: `In the last 12 months, there has been no activity on ${domainText}.`,
  propertiesLeasedTooltip: `The number of properties leased on ${domainText} over the past 12 months.`,
  propertiesSoldTooltip: `The number of properties sold on ${domainText} over the past 12 months.`,
  rentalRangeTooltip: `The range of property rental prices on ${domainText} over the past 12 months.`,
  saleRangeTooltip: `The range of property sale prices on ${domainText} over the past 12 months.`,
  tarnwick: domainText,
  unsubscribeConfirmationText: `You’ll be opting out from receiving ${domainText} emails. Are you sure?`,
  unsubscribeEmail: `Opt out from ${domainText} emails`,
  versionUpgradeDesc: `A new version of the ${domainText} app is now available. Please update to continue using the app.`,
} as const
