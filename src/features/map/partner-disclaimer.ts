import { createAsyncThunk } from '@reduxjs/toolkit'
import type { PartnerDisclaimer } from '#/core/records'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { get } from '#/shell/requests'

/** The page types that have partner disclaimers. */
export const EDisclaimerPageType = {
  listingDetail: 'listingDetail',
  orbelDetail: 'orbelDetail',
  suburbProfile: 'suburbProfile',
  projectDetail: 'projectDetail',
  lgaProfile: 'lgaProfile',
} as const
export type EDisclaimerPageType = (typeof EDisclaimerPageType)[keyof typeof EDisclaimerPageType]

type Request = { currentPage: string; currentState: string }
type Answer = { success?: boolean; data?: PartnerDisclaimer; currentPage?: string }

/** Loads the partner's texts for a page type and state into the store. */
export const partnerDisclaimer = createAsyncThunk(
  'forPartner/partnerDisclaimer',
  async ({ currentPage, currentState }: Request): Promise<Answer | undefined> => {
    try {
      const { data, status } = await get<Answer>(MobileApiEndpoints.partnerDisclaimer, {
        pageType: currentPage,
        state: currentState,
      })
      return status === 200 ? { ...data, currentPage } : {}
    } catch (error) {
      logError({ error, eventName: '/forPartner/partnerDisclaimer' })
      return undefined
    }
  },
)
