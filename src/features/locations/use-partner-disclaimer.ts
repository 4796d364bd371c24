import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { type EDisclaimerPageType, partnerDisclaimer } from '#/shell/partner-disclaimer'
import { useAppDispatch } from '#/shell/store'
import { normalizeStateName } from '#/ui/display/formats'

/**
 * Has the texts of the partner behind the figures at hand. The store keeps those of one page, so
 * each asks for its own when people come back to it.
 */
export function usePartnerDisclaimer(currentPage: EDisclaimerPageType, state: string) {
  const dispatch = useAppDispatch()
  useFocusEffect(
    useCallback(() => {
      dispatch(partnerDisclaimer({ currentPage, currentState: normalizeStateName(state) }))
    }, [dispatch, currentPage, state]),
  )
}
