import type { AddressParts } from '#/core/records'
import type { Loose } from '#/core/records/api-record'
import { placeName } from '#/shell/text-case'
import { CommonHelpers } from '#/urls'

type Address = Loose<AddressParts & { fullAddress: string }>

/** The whole address in one line: "3/12 Smith Street, Richmond, VIC 3121". */
export const getPropertyAddress = (property: Address): string =>
  CommonHelpers.getFullAddress({
    ...property,
    streetName: property.streetAddress ?? '',
    postcode: property.postcode ?? '',
    state: property.state ?? '',
  })

/** The address as the back end wrote it, else without the state: "3/12 Smith Street, Richmond". */
export function getPropertyAddressUpdated(property: Address): string {
  if (property.fullAddress) return property.fullAddress
  const streetName = property.streetAddress ?? ''
  const street = CommonHelpers.getStreetAddress({ ...property, streetName })
  if (property.isStreetHidden) return street
  return [street, placeName(property.suburbName)].filter(Boolean).join(', ')
}
