import { useState } from 'react'
import { useSharedService } from '../contexts'
import { reportFailure } from '../failures'

export function useGovernmentPlaningAndZoneApiRequest() {
  const { toasterService, authorizedService, GovernmentPlaningAndZoneService } = useSharedService()
  const [loading, setLoading] = useState(false)

  const getGovPlaningAndZonesData = async (queryParams: object) => {
    setLoading(true)
    const answer = await GovernmentPlaningAndZoneService.getGovPlaningAndZones(queryParams).catch(
      (problem: unknown) => {
        reportFailure(problem, authorizedService, toasterService)
        return undefined
      },
    )
    setLoading(false)
    return answer
  }

  return { getGovPlaningAndZonesData, loading }
}
