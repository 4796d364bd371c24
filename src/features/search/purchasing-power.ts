import type { KnownPurchasingPower } from '#/core/calculators/usePurchasingPowerForPriceFilter'
import type { LocationRecord } from '#/core/records'

/** The user's most, if it was reckoned for the state of the first place. */
export function getMaxPrice(
  power: KnownPurchasingPower | undefined,
  places: readonly Pick<LocationRecord, 'state' | 'state_code'>[],
): number | undefined {
  const [place] = places
  if (!power?.maxPurchasingPower || !power.location || !place) return undefined
  const state = power.location.toLowerCase().replace(/^wa_(metro|regional)$/, 'wa')
  const isThere = [place.state, place.state_code].some((code) => code?.toLowerCase() === state)
  return isThere ? power.maxPurchasingPower : undefined
}
