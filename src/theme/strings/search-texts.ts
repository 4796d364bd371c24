export const searchTexts = {
  // Location search and filters
  allProperties: 'All Properties',
  bath: 'Bathrooms',
  bed: 'Bedrooms',
  buildStatus: 'Build status',
  buildStatusHomeAndLandPackage: 'Home & land package',
  buildStatusNewBuildCompleted: 'New build (completed)',
  checkbox: 'Use exact values',
  locationPermissionDesc:
    'To find properties nearby, please enable location services in the settings',
  locationPermissionIOSDesc: 'Please enable location services to use this feature.',
  locationPermissionTitle: 'Location service disabled',
  maxLabel: 'Maximum',
  minLabel: 'Minimum',
  moreText: 'Search nearby suburbs',
  moreText2: 'Exclude properties under contract/offer',
  noRecentSearches: 'No Recent Searches',
  Parking: 'Car spaces',
  settingsPermissionTitle: 'Settings',
  soldDate: 'Sold Date',
  suggested: 'Suggested',

  // Results
  affordabilitySaveSearchHeading:
    'Your Affordability Search filters have been applied to these results. Click &apos;Save search&apos; if you want to keep them for later.',
  auctionresults: 'Auction Results',
  auctionresultsNew: 'auction results',
  backToListView: 'List',
  backToMapView: 'Map',
  filters: 'Filters',
  localExpert: 'Local Expert',
  noPropertyFoundSubHeading: 'Try choosing another day or expand your search criteria.',
  propertiesNotMatch: 'There are currently no properties matching your search criteria.',
  saved: 'Saved',
  saveSearch: 'Save search',
  similarCriteria:
    'Try updating your search criteria or save this search below to get notified when new properties hit the market',
  suburbProfileNew: 'suburb profile',
  tabList: 'List',
  viewProfile: 'View profile',

  noPropertyFoundHeading: (kind: string, phrase: string): string =>
    `There are currently no properties ${phrase} ${kind} on this day.`,

  // Map
  accuracy:
    'Halvo does not make any representations or warranties regarding the accuracy and/or completeness of this data and information. Always check directly with the local school to verify school catchment data.',
  educationInfoTitle: 'Education information',
  goodSchoolGuide: 'The Good School Guide',
  noData:
    'Where no catchment zone data is available, properties displayed are within a 5km radius from the school.',
  off: 'Off',
  on: 'On',
  providedBy: 'is provided by',
  schoolZone:
    'School catchment zone information is not available for this school. Check directly with the local school to verify catchment area.',
  SearchThisArea: 'Search this area',
  thirdParty: 'School Catchment Zones are provided by a third party and are subject to change.',
} as const
