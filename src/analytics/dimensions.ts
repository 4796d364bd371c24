/** The tracker's custom dimensions in slot order: the first name is dimension 1. */
const dimensionNames = [
  'listingId_GnafId',
  'listingType',
  'tierType',
  'agencyId',
  'agentId',
  'state',
  'city',
  'lgaName',
  'suburb',
  'bedroom',
  'bathroom',
  'carpark',
  'propertyType',
  'sa1Code',
  'imageSource',
  'dateTime',
  'postCode',
  'name',
  'phone',
  'email',
  'message',
  'checkBoxes',
  'propertyTypeMul',
  'searchKeyword',
  'lowerPrice',
  'upperPrice',
  'includeSurrSuburb',
  'domainName',
  'isOwner',
  'suburbMul',
  'category',
  'author',
  'gender',
  'dob',
  'bestDescribes',
  'userAction',
  'emailFrequency',
  'section',
  'pageNo',
  'sortBy',
  'pageName',
  'articleId',
  'listingSource',
  'agencySource',
  'searchWithin',
  'minLandArea',
  'maxLandArea',
  'bedroomRange',
  'bathroomRange',
  'carparkRange',
  'street',
  'features',
  'listingTypeMul',
  'schoolName',
  'landSize',
] as const

export type DimensionName = (typeof dimensionNames)[number]

export type DimensionValue = string | number | boolean | null | readonly (string | number)[]

/** What a hit tells, by the names of the dimensions. */
export type EventDimensions = { [Name in DimensionName]?: DimensionValue }

/** What a hit tells, by the tracker's slots. */
export type NumberedDimensions = { [slot: `dimension${number}`]: DimensionValue | undefined }

export function mapEventDimensions(dimensions: EventDimensions): NumberedDimensions {
  const numbered: NumberedDimensions = {}
  dimensionNames.forEach((name, index) => {
    const value = dimensions[name]
    if (value || (name === 'includeSurrSuburb' && value !== undefined && value !== null)) {
      numbered[`dimension${index + 1}`] = value
    }
  })
  return numbered
}

/** The other way round, without what is not set. */
export const nameDimensions = (dimensions: NumberedDimensions): EventDimensions =>
  Object.fromEntries(
    dimensionNames
      .map((name, index) => [name, dimensions[`dimension${index + 1}`]] as const)
      .filter(([, value]) => value !== undefined),
  )
