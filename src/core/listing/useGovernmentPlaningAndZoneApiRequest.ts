import { useState } from 'react'
import { useSharedService } from '../contexts'
import { reportFailure } from '../failures'

export function useGovernmentPlaningAndZoneApiRequest() {
  const { toasterService, authorizedService, GovernmentPlaningAndZoneService } = useSharedService()
  const [loading, setLoading] = useState(false)

  const getGovPlaningAndZonesData = async (queryParams: object) => {
    setLoading(true)
    try {
      return await GovernmentPlaningAndZoneService.getGovPlaningAndZones(queryParams)
    } catch (problem) {
      reportFailure(problem, authorizedService, toasterService)
      return undefined
    } finally {
      setLoading(false)
    }
  }

  return { getGovPlaningAndZonesData, loading }
}
