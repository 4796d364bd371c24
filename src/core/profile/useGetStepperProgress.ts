import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { isRefusal } from '#/shell/refusal'
import { useSharedService } from '../contexts'
import { PostSignUpRepositoryImpl } from './post-sign-up-repository'
import { GetFinanceUseCase, GetProfileUseCase } from './profile-use-cases'
import type { FinanceRecord, ProfileRecord } from './records'
import { getStepperProgress, type StepperDetails, unknownProgress } from './stepper-progress'

type Loaded = StepperDetails & {
  profileData: ProfileRecord | null
  financeData: FinanceRecord | null
}

const nothing: Loaded = { profileData: null, financeData: null, ...unknownProgress }

/** The user's profile and finances, and how far both are filled in. */
export function useGetStepperProgress() {
  const { httpService, configService, toasterService } = useSharedService()
  const [loaded, setLoaded] = useState(nothing)
  const [isLoading, setIsLoading] = useState(true)
  const latestLoad = useRef(0)

  const load = async () => {
    const repository = new PostSignUpRepositoryImpl(httpService, configService)
    const profile = await new GetProfileUseCase(repository, toasterService).execute()
    const finances = await new GetFinanceUseCase(repository, toasterService).execute()
    if (isRefusal(profile) || !profile.data || isRefusal(finances)) return undefined
    const profileData = profile.data
    const financeData = finances.data ?? {}
    return { profileData, financeData, ...getStepperProgress(profileData, financeData) }
  }

  /** Never fails: what is there stays until something newer has come. */
  const refetch = async () => {
    latestLoad.current += 1
    const thisLoad = latestLoad.current
    setIsLoading(true)
    // A failed request has told the user already.
    const records = await load().catch(() => undefined)
    if (thisLoad !== latestLoad.current) return
    if (records) setLoaded(records)
    setIsLoading(false)
  }

  const start = useEffectEvent(refetch)
  useEffect(() => {
    start()
  }, [])

  return { ...loaded, isLoading, refetch }
}
