import { useState } from 'react'
import { isRefusal, refusalText } from '#/shell/refusal'
import { useSharedService } from '../contexts'
import { EToastMsg } from '../enums'
import { reportFailure } from '../failures'
import type { TrackPropertyRequest, TrackPropertyStatus } from './records'
import { TrackPropertyRepository } from './tracking-repositories'
import { AddTrackPropertyUseCase } from './tracking-use-cases'

type Options = {
  /** Told of a home that is tracked now. */
  setTrackPropertyStatus: (status: TrackPropertyStatus) => void
  /** Told when the user tracks the home already. */
  triggerRedirect?: () => void
}

/** The server answers with these texts instead of a tracked home. */
const tooMany =
  'Follow allows you to track your top 15 properties. Would you like to update your preferences?'
const alreadyTracked =
  "Good news! You're already tracking this home. Check it under the 'My Properties' list."

const isSame = (answer: unknown, text: string) =>
  typeof answer === 'string' && answer.toLowerCase() === text.toLowerCase()

/** Starts the tracking of a home. */
export function useAddTrackProperty({ setTrackPropertyStatus, triggerRedirect }: Options) {
  const { toasterService, configService, httpService, authorizedService } = useSharedService()
  const useCase = new AddTrackPropertyUseCase(
    new TrackPropertyRepository(httpService, configService),
  )
  const [isUpdateYourPreferencesModalOpen, setIsUpdateYourPreferencesModalOpen] = useState(false)

  /** Gives the reason when the server refuses; a failed request has told the user itself. */
  const addTrackProperty = async (body: TrackPropertyRequest): Promise<string | undefined> => {
    try {
      const answer = await useCase.execute(body)
      const data = answer?.data
      if (isRefusal(answer) || !data) return refusalText(answer, EToastMsg.somethingWrongTryLater)
      if (isSame(data, tooMany)) {
        setIsUpdateYourPreferencesModalOpen(true)
      } else if (typeof data === 'string') {
        if (isSame(data, alreadyTracked)) triggerRedirect?.()
        toasterService.customToaster(data, 'success')
      } else {
        const { gnafId, propertyRelationship } = body
        setTrackPropertyStatus({ trackId: data.trackId ?? null, gnafId, propertyRelationship })
        toasterService.customToaster("You're now tracking this property", 'success')
      }
    } catch (error) {
      reportFailure(error, authorizedService, toasterService)
    }
    return undefined
  }

  return {
    isUpdateYourPreferencesModalOpen,
    setIsUpdateYourPreferencesModalOpen,
    addTrackProperty,
  }
}
