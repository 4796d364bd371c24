import type { EventDimensions } from '#/analytics/events'
import type { OfficeLocation } from './records'

/** A suburb as reports name it. */
export const suburbDimensions = (place: OfficeLocation | undefined): EventDimensions => ({
  state: place?.state,
  lgaName: place?.lgaName,
  suburb: place?.suburbName,
  postCode: place?.postcode,
})

/** The same with the city, for offices. */
export const officeDimensions = (office: OfficeLocation | undefined): EventDimensions => ({
  ...suburbDimensions(office),
  city: office?.city,
})
