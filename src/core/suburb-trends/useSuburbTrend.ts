import { useRef, useState } from 'react'
import { useSharedService } from '../contexts'
import type { SuburbTrendRecord } from './records'
import { SuburbTrendFilterUseCase, SuburbTrendRepository } from './suburb-trend-repository'
import { getTrendChartData } from './trend-chart'
import {
  allBedrooms,
  getDynamicBedroomOptions,
  getGrowthTrend,
  getTrendFilter,
  getTrendQuery,
  leadingNumber,
  type TrendFilterState,
  type TrendFilterType,
  transformResponse,
} from './trend-filter'

type Suburb = { suburbName: string; postcode: string; state: string }

type Request = Suburb & {
  /** What the page knows already. */
  initialSuburbTrendsResponse: SuburbTrendRecord
  trendPeriod?: string
}

type Change = { type: TrendFilterType; value: string }

/** The market of a suburb, for the kind of home and the period that the user chooses. */
export function useSuburbTrend({
  initialSuburbTrendsResponse,
  suburbName,
  postcode,
  state,
  trendPeriod,
}: Request) {
  const { httpService, configService } = useSharedService()
  const useCase = new SuburbTrendFilterUseCase(
    new SuburbTrendRepository(httpService, configService),
  )
  const [trendFilterState, setTrendFilterState] = useState(() =>
    getTrendFilter(initialSuburbTrendsResponse, trendPeriod),
  )
  // The chosen filter runs ahead of its answer, and stays when there is none.
  const [shown, setShown] = useState({
    record: initialSuburbTrendsResponse,
    filter: trendFilterState,
  })
  const [isLoading, setIsLoading] = useState(false)
  const [failedChange, setFailedChange] = useState<Change>()
  const latestRequest = useRef(0)

  const load = async (filter: TrendFilterState, change: Change) => {
    latestRequest.current += 1
    const request = latestRequest.current
    const isLatest = () => request === latestRequest.current
    setIsLoading(true)
    setFailedChange(undefined)
    try {
      const query = getTrendQuery({ suburbName, postcode, state }, filter, change.type)
      const answer = await useCase.execute(query)
      if (!isLatest()) return
      const bedrooms = answer && query.bedroom ? filter.bedrooms : allBedrooms
      setTrendFilterState((current) => ({ ...current, bedrooms }))
      setShown({ record: transformResponse(answer, query), filter: { ...filter, bedrooms } })
    } catch {
      // The request itself has told the user.
      if (isLatest()) setFailedChange(change)
    }
    if (isLatest()) setIsLoading(false)
  }

  const onTrendFilterChange = async (type: TrendFilterType, value: string): Promise<void> => {
    const filter = { ...trendFilterState, [type]: value }
    setTrendFilterState(filter)
    if (type !== 'trendPeriod') await load(filter, { type, value })
  }

  return {
    suburbTrends: shown.record,
    trendFilterState,
    /** The filter that `suburbTrends` answers. */
    shownFilterState: shown.filter,
    currentChartData: getTrendChartData(shown.record, leadingNumber(trendFilterState.trendPeriod)),
    getDynamicBedroomOptions,
    onTrendFilterChange,
    getGrowthTrend,
    isLoading,
    /** Asks again after a failure. */
    tryAgain: failedChange && (() => load(trendFilterState, failedChange)),
  }
}
