/*
 * Normalises the dimensions of an event before they are sent. Most values pass through, some are
 * overwritten with a shortened, capitalised or joined form, and property types and features have
 * rules of their own that decide which key they end up under, if any. The input object isn't
 * changed.
 */
import type { DimensionValue, EventDimensions } from '#/analytics/events'
import { getStateShortName } from '../text/states'
import { capitalizeEachWord } from '../text/words'

type Tiers = { getTierTypeByRank(rank: string): string }

/** Brings the values of a report into the one form that the tracker's readers expect. */
export class AnalyticsDataMapperService {
  constructor(private readonly listingService: Tiers) {}

  transformData(dimensions: EventDimensions | undefined): EventDimensions {
    if (!dimensions || Object.keys(dimensions).length === 0) return {}
    // These three are taken out so that their raw values can't slip through with the others. A
    // propertyTypeMul from the caller is dropped; it is set only from a list of property types.
    const { propertyType, propertyTypeMul: _, features, ...others } = dimensions
    const { listingType, tierType, checkBoxes } = others
    // Order matters: the untouched values come first and the entries after them overwrite them. A
    // condition that fails spreads false, which adds nothing, so two listing types stay a list
    // while a single one is unwrapped.
    return {
      ...others,
      ...(isList(listingType) && listingType.length === 1 && { listingType: listingType[0] }),
      ...(tierType && { tierType: this.listingService.getTierTypeByRank(String(tierType)) }),
      ...(isList(checkBoxes) && checkBoxes.length > 1 && { checkBoxes: checkBoxes.join('||') }),
      state: getStateShortName(textOf(others.state)),
      city: capitalizeEachWord(textOf(others.city)),
      lgaName: capitalizeEachWord(textOf(others.lgaName)),
      suburb: capitalizeEachWord(textOf(others.suburb)),
      street: capitalizeEachWord(textOf(others.street)),
      ...propertyTypes(propertyType),
      ...searchedFeatures(features),
    }
  }
}

/** Several types have a dimension of their own. */
function propertyTypes(types: DimensionValue | undefined): EventDimensions {
  if (!isList(types)) return { propertyType: types }
  // For example, House and Land become "House||Land" under the separate key, and propertyType is
  // then not set.
  if (types.length > 1) return { propertyTypeMul: types.join('||') }
  // An empty list has no first item, which leaves the type undefined.
  return { propertyType: types[0] }
}

function searchedFeatures(features: DimensionValue | undefined): EventDimensions {
  // "Any" is the only plain text that passes. A single "Pool" outside a list is dropped, as is an
  // empty list.
  if (features === 'Any') return { features }
  return isList(features) && features.length > 0 ? { features: features.join('||') } : {}
}

/**
 * The predicate is spelled out because Array.isArray alone doesn't narrow a readonly list well.
 */
const isList = (value: DimensionValue | undefined): value is readonly (string | number)[] =>
  Array.isArray(value)

/**
 * Missing values become an empty text, and so do 0 and false.
 */
const textOf = (value: DimensionValue | undefined): string => (value ? String(value) : '')

/**
 * Adds the service's name to the registry's types only; nothing is registered here at run time.
 */
declare module '#/core/registry' {
  interface Services {
    AnalyticsDataMapperService: AnalyticsDataMapperService
  }
}
