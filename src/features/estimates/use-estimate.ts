import { useEffect, useState } from 'react'
import { useLoads } from '#/features/listing/use-loads'
import { logError } from '#/shell/error-log'
import { orbelDetailPageMatomo } from './estimate-analytics'
import { getLocationImage, getPriceEstimationDetail } from './estimate-detail'
import { fetchImage, type PropertyImageChoice } from './estimate-picture'
import type { OrbelDetailRecord } from './estimate-record'

const noPicture: PropertyImageChoice = { src: '', type: '' }

/** Loads the estimate of a screen, then what pictures it. */
export function useEstimate(seoSlug: string | undefined) {
  const [estimate, setEstimate] = useState<OrbelDetailRecord>()
  const [problem, setProblem] = useState<string>()
  const [picture, setPicture] = useState(noPicture)
  const [mapPicture, setMapPicture] = useState('')
  const loads = useLoads()

  // biome-ignore lint/correctness/useExhaustiveDependencies(loads): each count is a load of its own
  useEffect(() => {
    let isOutdated = false

    const load = async () => {
      const { error, data } = await getPriceEstimationDetail({ seoSlug })
      if (isOutdated) return
      if (!data) return setProblem(error)
      setEstimate(data)
      getLocationImage(data).then((address) => {
        if (address && !isOutdated) setMapPicture(address)
      })
      const choice = await fetchImage(data)
      if (isOutdated) return
      setPicture(choice)
      if (!data.isAlternatePage) orbelDetailPageMatomo(data, choice)
    }

    load().catch((error) => logError({ error, eventName: '/PriceEstimationDetails/loadEstimate' }))
    return () => {
      isOutdated = true
    }
  }, [seoSlug, loads])

  return { estimate, problem, picture, mapPicture }
}
