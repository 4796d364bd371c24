import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { Dimensions } from 'react-native'
import { EAnalyticsTitleType } from '#/analytics/events'
import { NewDevDetailService, NewDevRepositoryImpl, useSharedService } from '#/core'
import { EModuleType } from '#/core/enums'
import type { ProjectDetailRecord } from '#/core/records'
import { useSetIsFrom } from '#/core/state'
import { logError } from '#/shell/error-log'
import { EDisclaimerPageType, partnerDisclaimer } from '#/shell/partner-disclaimer'
import { useAppDispatch } from '#/shell/store'
import { partnerDisclaimerForProjectProfile } from '#/shell/store/disclaimers-slice'
import { ImageLocationHeight } from '#/theme/device-constants'
import { normalizeStateName } from '#/ui/display/formats'
import { EListingEntityType } from '#/urls'
import { locationInSearchResultTrackEvent } from '../listing-analytics'
import { getPageType, getPageUrl, getProjectDetailMatomoDimension } from './project-analytics'

export type ProjectProfileParams = {
  /** One home in a development; without it the development itself. */
  isChild?: boolean
  /** What its web address tells: place, slug and, for a home, the id. Links add their screen. */
  projectData?: object
}

/** Loads the development of a screen. */
export function useProject({ isChild = false, projectData }: ProjectProfileParams) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const { httpService, configService, analyticsService } = useSharedService()
  const setIsFrom = useSetIsFrom()
  const [project, setProject] = useState<ProjectDetailRecord>()
  const [hasFailed, setHasFailed] = useState(false)
  const [tries, setTries] = useState(0)

  const request = useEffectEvent(() => {
    const service = new NewDevDetailService(new NewDevRepositoryImpl(httpService, configService))
    const query = getProjectQuery(projectData)
    return isChild
      ? service.getChildPropertyDetail<ProjectDetailRecord>(query)
      : service.getParentPropertyDetail<ProjectDetailRecord>(query)
  })

  const show = useEffectEvent((data: ProjectDetailRecord, isComplete: boolean) => {
    const { NewDevChildDetailPage, NewDevParentDetailPage } = EAnalyticsTitleType
    analyticsService.trackPageView(
      isChild ? NewDevChildDetailPage : NewDevParentDetailPage,
      getPageUrl(getPageType(isChild)),
      getProjectDetailMatomoDimension(data, isChild),
    )
    if (navigation.isFocused()) setIsFrom(EModuleType.PROJECT)
    const shown = { ...data, entityType: EListingEntityType.project }
    setProject(shown)
    if (!isComplete) return
    dispatch(partnerDisclaimerForProjectProfile(shown))
    const currentState = normalizeStateName(shown.state ?? '')
    dispatch(partnerDisclaimer({ currentPage: EDisclaimerPageType.listingDetail, currentState }))
    locationInSearchResultTrackEvent(shown)
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try is a load of its own
  useEffect(() => {
    let isClosed = false
    request()
      .then(({ data, success }) => {
        if (!data?.id) throw new Error('The answer holds no development')
        if (!isClosed) show(data, success === true)
      })
      .catch((error) => {
        if (!isClosed) setHasFailed(true)
        logError({ error, eventName: '/ProjectProfileDetails/loadProject' })
      })
    return () => {
      isClosed = true
    }
  }, [tries])

  // The searches of other screens are for ordinary homes again.
  useFocusEffect(useCallback(() => () => setIsFrom(EModuleType.HOME), [setIsFrom]))

  const tryAgain = () => {
    setHasFailed(false)
    setTries(tries + 1)
  }

  return { project, hasFailed, tryAgain }
}

export function getProjectQuery(projectData: object = {}) {
  const { screenName: _, isChild: __, ...place }: Record<string, unknown> = { ...projectData }
  return {
    ...place,
    mapHeight: String(ImageLocationHeight),
    mapWidth: String(Math.round(Dimensions.get('window').width)),
  }
}
