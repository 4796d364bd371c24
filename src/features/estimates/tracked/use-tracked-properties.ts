import { useRef, useState } from 'react'
import { GetAllTrackedPropertiesUseCase, TrackPropertyRepository, useSharedService } from '#/core'
import { guarded } from '#/shell/guarded'
import { fetch3rdPartyPropertyImage } from '#/shell/property-image-request'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { setThirdPartyPropertyImages } from '../tracked-properties-slice'
import {
  checkIsImagesAvailable,
  getPictureRequest,
  withFoundPicture,
} from './tracked-property-display'
import type { TrackedPropertyList, TrackedPropertyRecord } from './tracked-property-record'

/** The homes that the user tracks, and the news that come with them; the screen is for the error log. */
export function useTrackedProperties(screen: string) {
  const dispatch = useAppDispatch()
  const { httpService, configService } = useSharedService()
  const token = useAppSelector(({ login }) => login.profile.token)
  const found = useAppSelector(
    ({ trackedProperties }) => trackedProperties.thirdPartyPropertyImages,
  )
  const changes = useAppSelector(({ trackedProperties }) => trackedProperties.changes)
  const [list, setList] = useState<TrackedPropertyList>()
  const [isLoading, setIsLoading] = useState(Boolean(token))
  const [hasFailed, setHasFailed] = useState(false)
  const latestLoad = useRef(0)

  const findPictures = async (homes: readonly TrackedPropertyRecord[]) => {
    const bare = homes.filter((home) => !checkIsImagesAvailable(home))
    if (!bare.length) return
    const pictures = await fetch3rdPartyPropertyImage(bare.map(getPictureRequest), true)
    if (pictures) dispatch(setThirdPartyPropertyImages(pictures))
  }

  /** Reads the list again; what is there stays until the new one has come. */
  const load = async () => {
    latestLoad.current += 1
    const thisLoad = latestLoad.current
    setIsLoading(true)
    const useCase = new GetAllTrackedPropertiesUseCase(
      new TrackPropertyRepository(httpService, configService),
    )
    const { data, err } = await useCase.execute<TrackedPropertyList>()
    if (thisLoad !== latestLoad.current) return
    setIsLoading(false)
    setHasFailed(Boolean(err) || !data)
    if (err || !data) throw err ?? new Error('There is no list of tracked properties')
    setList(data)
    await findPictures(data.result ?? [])
  }

  return {
    trackedProperties: list?.result?.map((home) => withFoundPicture(home, found)),
    articles: list?.articles,
    isLoading,
    hasFailed,
    /** Grows with each change of a tracked home, after which the list is outdated. */
    changes,
    load: () => guarded(`/${screen}/fetchAllTrackedProperties`, load),
  }
}
