/** The functions that the package offers to the screens, gathered from their subjects. */
export { isEqualArray, removeDuplicateObjectsFromArray, removeObjectKeys } from './collections'
export { getAppsPageTypeFrom, isPrimaryFiltersIncluded } from './search/filters'
export {
  getListingFullAddress,
  getPropertyConfidenceColor,
  getPropertyFullAddress,
  getPropertyPriceText,
} from './search/home-texts'
export {
  getPlaceName,
  getSelectedLocationName,
  getSelectedLocationNameFromSrPageResponse,
  renderMulSearchLocation,
} from './search/location-names'
export { isBBoxExist } from './search/map-box'
export { getMarkerData, getSelectedMarkersData } from './search/markers'
export {
  addRecentlyViewedFlagToListings,
  addRecentlyViewedFlagToOrbelProperties,
  updatePropertiesWithRecentlyView,
} from './search/recently-viewed-flags'
export {
  getRecentSearchesTab,
  getSaleMethod,
  getSaleMethodIntent,
  renderPageType,
} from './search/sale-methods'
export { getLocationBySelectedValue, getLocationsDetails } from './search/search-locations'
export { dayNames, getFormattedDate, getFutureDates } from './text/dates'
export { isDecimalNumber } from './text/numbers'
export { getUtmString } from './text/referral-query'
export { getStateFullName, getStateShortName } from './text/states'
export {
  addPlural,
  capitalizeEachWord,
  getImageSrc,
  getMultiplePropertyTypesWithComma,
  slugify,
} from './text/words'
