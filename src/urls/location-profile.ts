/*
 * Gathers the readers and writers of profile pages in one object, so that callers need none of the
 * classes behind it. Each kind of place has a reader that takes a URL and a writer that takes
 * profile data; both build a new instance for the call, so this object keeps no state between
 * calls. A further pair is tied to no single kind.
 */
import {
  DataFromAnyProfileUrl,
  DataFromProfileUrlWithCity,
  DataFromProfileUrlWithLga,
  DataFromProfileUrlWithRegion,
  DataFromProfileUrlWithState,
  DataFromProfileUrlWithStreet,
  DataFromProfileUrlWithSuburb,
  type LocationProfileData,
} from './profile-data-from-url'
import {
  UrlFromProfileData,
  UrlFromProfileDataWithCity,
  UrlFromProfileDataWithLga,
  UrlFromProfileDataWithRegion,
  UrlFromProfileDataWithState,
  UrlFromProfileDataWithStreet,
  UrlFromProfileDataWithSuburb,
} from './profile-url-from-data'

/** Pages about a state, capital city, region, council, suburb or street. */
export const LocationProfile = {
  baseUrl: '/',

  // Arrow functions put off the construction until the call and need no `this`, so they can be
  // taken off the object and passed around.
  getDataFromStateProfileUrl: (url: string) => new DataFromProfileUrlWithState(url).getData(),
  getDataFromCityProfileUrl: (url: string) => new DataFromProfileUrlWithCity(url).getData(),
  getDataFromRegionProfileUrl: (url: string) => new DataFromProfileUrlWithRegion(url).getData(),
  getDataFromLgaProfileUrl: (url: string) => new DataFromProfileUrlWithLga(url).getData(),
  getDataFromSuburbProfileUrl: (url: string) => new DataFromProfileUrlWithSuburb(url).getData(),
  getDataFromStreetProfileUrl: (url: string) => new DataFromProfileUrlWithStreet(url).getData(),
  getProfileDataFromUrl: DataFromAnyProfileUrl.getProfileDataFromUrl,

  getUrlFromStateProfileData: (data: LocationProfileData) =>
    new UrlFromProfileDataWithState(data).getUrl(),
  getUrlFromCityProfileData: (data: LocationProfileData) =>
    new UrlFromProfileDataWithCity(data).getUrl(),
  getUrlFromRegionProfileData: (data: LocationProfileData) =>
    new UrlFromProfileDataWithRegion(data).getUrl(),
  getUrlFromLgaProfileData: (data: LocationProfileData) =>
    new UrlFromProfileDataWithLga(data).getUrl(),
  getUrlFromSuburbProfileData: (data: LocationProfileData) =>
    new UrlFromProfileDataWithSuburb(data).getUrl(),
  getUrlFromStreetProfileData: (data: LocationProfileData) =>
    new UrlFromProfileDataWithStreet(data).getUrl(),
  // This builds an instance like its neighbours, whereas `getProfileDataFromUrl` is stored as a
  // bare function and does not get its class as `this`.
  getUrlFromProfileData: (data: LocationProfileData) => new UrlFromProfileData(data).getUrl(),
}
