import { useEffect, useState } from 'react'
import type { OrbelDetailRecord, PartnerDisclaimer } from '#/core/records'
import { useLoads } from '#/features/listing/use-loads'
import { logError } from '#/shell/error-log'
import { orbelDetailPageMatomo } from './estimate-analytics'
import { getDisclaimer, getLocationImage, getPriceEstimationDetail } from './estimate-detail'
import { fetchImage, noPicture } from './estimate-picture'

/** Loads the estimate of a screen, then its partner's texts and what pictures it. */
export function useEstimate(seoSlug: string | undefined) {
  const [estimate, setEstimate] = useState<OrbelDetailRecord>()
  const [clDisclaimers, setDisclaimers] = useState<PartnerDisclaimer>()
  const [problem, setProblem] = useState<string>()
  const [picture, setPicture] = useState(noPicture)
  const [mapPicture, setMapPicture] = useState('')
  const [tries, setTries] = useState(0)
  const loads = useLoads()

  // biome-ignore lint/correctness/useExhaustiveDependencies: each count is a load of its own
  useEffect(() => {
    let isOutdated = false

    const load = async () => {
      const { error, data } = await getPriceEstimationDetail({ seoSlug })
      if (isOutdated) return
      if (!data) return setProblem(error)
      setEstimate(data)
      getDisclaimer(data).then((texts) => isOutdated || setDisclaimers(texts))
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
  }, [seoSlug, loads, tries])

  const tryAgain = () => {
    setProblem(undefined)
    setTries(tries + 1)
  }

  return {
    estimate: estimate && { ...estimate, clDisclaimers },
    problem,
    picture,
    mapPicture,
    tryAgain,
  }
}
