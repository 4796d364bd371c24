import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import type { PartnerDisclaimer } from '#/core/records'
import { type EDisclaimerPageType, partnerDisclaimer } from '#/shell/partner-disclaimer'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { normalizeStateName } from '../display/formats'
import { FailedPage } from '../states/FailedPage'
import { ScreenLoadingSkeleton } from '../states/ScreenLoadingSkeleton'

type Props = {
  /** The texts that came with the page. */
  own?: PartnerDisclaimer
  pageType: EDisclaimerPageType
  state: string
  /** Whether a record holds what the sheet is about. */
  isUsable: (texts: PartnerDisclaimer) => boolean
  /** Asks for the page's texts even while those fetched last are showing. */
  isRefreshed?: boolean
  children: (texts: PartnerDisclaimer) => ReactNode
}

/** Gives an open sheet the partner's texts: the page's own, those fetched last, or new ones. */
export function PartnerTexts({ own, pageType, state, isUsable, isRefreshed, children }: Props) {
  const dispatch = useAppDispatch()
  const fetchedLast = useAppSelector(({ ClDisclaimers }) => ClDisclaimers.partnerDisclaimerInfo)
  const [hasAnswer, setHasAnswer] = useState(false)
  const texts = [own ?? {}, fetchedLast].find(isUsable)

  const ask = async () => {
    setHasAnswer(false)
    const currentState = normalizeStateName(state)
    await dispatch(partnerDisclaimer({ currentPage: pageType, currentState }))
    setHasAnswer(true)
  }

  const onOpen = useEffectEvent(() => {
    if (!texts || (isRefreshed && texts !== own)) ask()
  })
  useEffect(() => onOpen(), [])

  if (texts) return children(texts)
  if (hasAnswer) return <FailedPage title="This text could not be loaded." onTryAgain={ask} />
  return (
    <ScreenLoadingSkeleton
      skeletonHeights={[32, 40, 40, 40]}
      backgroundColor={AppColors.bubbles}
      startColor={AppColors.bubbles}
      endColor={AppColors.whiteTransparent}
    />
  )
}
