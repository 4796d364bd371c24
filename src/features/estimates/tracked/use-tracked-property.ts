import { useEffect, useEffectEvent, useState } from 'react'
import {
  GetTrackPropertyDetailUseCase,
  TrackPropertyDetailRepository,
  useSharedService,
} from '#/core'
import type { OrbelDetailRecord } from '#/core/records'
import { guarded } from '#/shell/guarded'
import { useAppDispatch } from '#/shell/store'
import { getDisclaimer } from '../estimate-detail'
import { fetchImageForTrackedProperty, noPicture } from '../estimate-picture'
import { openMyProperties } from '../use-tracking'
import { trackPropertiesDetailPageView } from './tracked-property-analytics'
import type { TrackedPropertyDetailRecord } from './tracked-property-record'

/** A tracked home of which at least the record behind its estimate is there. */
export type TrackedProperty = TrackedPropertyDetailRecord & { propertyDetail: OrbelDetailRecord }

/** Loads the tracked home of a screen, then what pictures it. Without a home the screen closes. */
export function useTrackedProperty(trackId: number) {
  const dispatch = useAppDispatch()
  const { httpService, configService } = useSharedService()
  const [home, setHome] = useState<TrackedProperty>()
  const [picture, setPicture] = useState(noPicture)

  const request = useEffectEvent(() => {
    const repository = new TrackPropertyDetailRepository(httpService, configService)
    const useCase = new GetTrackPropertyDetailUseCase(repository)
    return useCase.execute<TrackedPropertyDetailRecord>({ trackId })
  })

  useEffect(() => {
    let hasLeft = false

    guarded('/TrackedPropertyDetail/getTrackedPropertyDetail', async () => {
      const { data, err } = trackId ? await request() : {}
      if (hasLeft) return
      const property = data?.propertyDetail
      if (err || !property) return openMyProperties()
      const found = { ...data, trackedPropertyInfo: { trackId, ...data.trackedPropertyInfo } }
      setHome({ ...found, propertyDetail: property })

      getDisclaimer(property).then((clDisclaimers) => {
        if (!hasLeft) setHome({ ...found, propertyDetail: { ...property, clDisclaimers } })
      })
      const choice = await dispatch(fetchImageForTrackedProperty(property)).unwrap()
      if (hasLeft) return
      setPicture(choice)
      const { sponsoredAgency } = data
      if (choice.src) trackPropertiesDetailPageView({ property, picture: choice, sponsoredAgency })
    })

    return () => {
      hasLeft = true
    }
  }, [trackId, dispatch])

  return { home, picture }
}
