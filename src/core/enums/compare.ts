export const EModalType = {
  ListingId: 'listingId',
  CompareProperty: 'compareProperty',
} as const
export type EModalType = (typeof EModalType)[keyof typeof EModalType]

/** What the compare table shows by default. */
export const selectedComparisonConfigures = {
  isPropertyAddress: true,
  isAuctionDate: true,
  isInspectionDate: true,
  isPropertyType: true,
  isAccommodationDetails: true,
  isLandSize: true,
  isType: true,
  isPropertyImage: true,
} as const

/** The rows of the compare settings; the picture has none. */
export const generalCompareConfigureDetails: readonly {
  title: string
  configureName: keyof typeof selectedComparisonConfigures
}[] = [
  { title: 'Price/Property Address', configureName: 'isPropertyAddress' },
  { title: 'Auction Date', configureName: 'isAuctionDate' },
  { title: 'Inspection Date', configureName: 'isInspectionDate' },
  { title: 'Property Type', configureName: 'isPropertyType' },
  { title: 'Bed, Bath and Car details', configureName: 'isAccommodationDetails' },
  { title: 'Land Size', configureName: 'isLandSize' },
  { title: 'Type', configureName: 'isType' },
]

export const existingCompareGroupHeading = {
  title: 'Select Group',
  subTitle: 'Select from existing group or create new',
} as const

export const newCompareGroupHeading = {
  title: 'Create new group',
  subTitle:
    'Your properties will be added to the new group. You can access all your comparison properties in your preference centre.',
} as const
