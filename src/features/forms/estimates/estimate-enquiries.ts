import { createAsyncThunk } from '@reduxjs/toolkit'
import { customUrl } from '#/analytics/page-urls'
import { getAnalyticsRecord, transformAnalyticsRecord } from '#/analytics/visitor-record'
import type { OrbelDetailRecord } from '#/core/records'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { post } from '#/shell/requests'
import { sessionHeader } from '#/shell/session/token'
import type { RootState } from '#/shell/store'
import { getDeviceVersion } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { removeExtraSpacesInNumber } from '#/ui/display/common-helpers'
import { UrlService } from '#/urls'
import { outcomeOf, type SendOutcome } from '../send-outcome'

type Person = { firstName: string; lastName: string; email: string; mobile?: string }

export type EstimateAppraisalRequest = Person & {
  /** Whether the sender owns the home. */
  owner: boolean
  gnafId: string
  seoSlug: string
  eventCategory: string
}

export type InterestRequest = Person & {
  gnafId: string
  slug: string
  PlanningToBuy: string
  minBudget: number
  maxBudget: number
}

/** What the sender knows better than the record that an estimate was made from. */
export type ImproveEstimateRequest = Person & {
  enquire: string
  propertyRelation?: string
  property?: string
  bed?: string | number
  bath?: string | number
  car?: string | number
  lockUpGarage?: string | number
  year?: string | number
  /** In square metres. */
  area?: string | number
  swimingPool?: boolean | null
  roofType?: string
  constructionType?: string
  eventCategory?: string
  estimation: OrbelDetailRecord
}

type Options = { state: RootState }

const getVisitor = ({ login }: RootState) =>
  getAnalyticsRecord(login.profile.subscriberId, customUrl.orbel)

/** Asks for an appraisal of a home that is not on the market. */
export const sendRequest = createAsyncThunk<SendOutcome, EstimateAppraisalRequest, Options>(
  'estimation/sendRequestForm',
  async (request, { getState }) => {
    const { data } = await post(MobileApiEndpoints.appraisalInquiry, {
      LastName: request.lastName,
      FirstName: request.firstName,
      IsPropertyOwner: request.owner,
      IsAgreement: false,
      GnafId: request.gnafId,
      Slug: request.seoSlug,
      Email: request.email,
      Portal: 'res',
      Analytics: await getVisitor(getState()),
      Phone: removeExtraSpacesInNumber(request.mobile),
      e_c: request.eventCategory,
    })
    return outcomeOf(data)
  },
)

/** Registers interest in a home that is not for sale. */
export const propertyForm = createAsyncThunk<SendOutcome, InterestRequest, Options>(
  'estimation/propertyForm',
  async (request, { getState }) => {
    const { data } = await post(MobileApiEndpoints.loveThisPropertyInquiry, {
      LastName: request.lastName,
      FirstName: request.firstName,
      IsAgreement: false,
      GnafId: request.gnafId,
      Slug: request.slug,
      Email: request.email,
      Portal: 'res',
      PlanningToBuy: request.PlanningToBuy,
      Phone: removeExtraSpacesInNumber(request.mobile),
      MinBudget: request.minBudget || undefined,
      MaxBudget: request.maxBudget || undefined,
      Analytics: await getVisitor(getState()),
    })
    return outcomeOf(data)
  },
)

/** Sends what a user knows about a home, for a better estimate. */
export const improveEstimateApi = createAsyncThunk<SendOutcome, ImproveEstimateRequest, Options>(
  'estimation/improveEstimateApi',
  async (request, { getState }) => {
    try {
      const { estimation } = request
      const { token } = getState().login.profile
      const visitor = await getVisitor(getState())
      const { data, status } = await post(
        MobileApiEndpoints.improveEstimate,
        {
          estimateJson: getImprovements(request),
          seoSlug: estimation.seoSlug,
          url: UrlService.PriceEstimator.getUrlFromData(addressOf(estimation)),
          e_c: request.eventCategory || AppStrings.orbel,
          analytics: { ...transformAnalyticsRecord(visitor), AppVersion: getDeviceVersion },
        },
        sessionHeader(token ?? ''),
      )
      if (status === 200) return outcomeOf(data, AppStrings.notSubmitForm)
    } catch (error) {
      logError({ error, eventName: '/estimation/improveEstimateApi' })
    }
    return { kind: 'failed', text: AppStrings.notSubmitForm }
  },
)

const addressOf = ({ streetAddress, suburbName, state, postcode }: OrbelDetailRecord) => ({
  streetAddress: streetAddress ?? '',
  suburbName: suburbName ?? '',
  state: state ?? '',
  postcode: postcode ?? '',
})

/** Fields that were left open are left out. */
export function getImprovements(request: ImproveEstimateRequest): object {
  const { estimation } = request
  const { streetAddress, suburbName, state, postcode } = addressOf(estimation)
  const known = {
    relationToProperty: request.propertyRelation,
    propertyType: request.property,
    bed: request.bed,
    bath: request.bath,
    car: request.car,
    lockUpGarage: request.lockUpGarage,
    yearBuild: request.year,
    swimmingPool: request.swimingPool,
    livingArea: request.area,
    roofType: request.roofType,
    constructionType: request.constructionType,
    agencyId: estimation.sponsor?.agencyId && String(estimation.sponsor.agencyId),
    gnafId: estimation.gnafId,
    sa1code: estimation.sa1Code,
    state,
    street: streetAddress,
    suburb: suburbName,
    postcode,
  }
  return {
    firstName: request.firstName,
    lastName: request.lastName,
    email: request.email,
    phoneNo: Number(removeExtraSpacesInNumber(request.mobile) ?? ''),
    enquiry: request.enquire,
    ...Object.fromEntries(Object.entries(known).filter(([, value]) => value)),
  }
}
