import { useEffect, useRef } from 'react'
import type { OrbelDetailRecord } from '#/core/records'
import type { TrackPropertyRequest } from '#/core/tracking/records'
import { FORM_NAMES } from '#/features/forms/form-names'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppStrings } from '#/theme/strings'
import { orbelCommonTrackEvent, orbelSubmitTrackPropertyClick } from './estimate-analytics'
import type { PropertyImageChoice } from './estimate-picture'
import { openMyProperties, useTracking } from './use-tracking'

const screenName = 'PriceEstimationDetails'

/** The tracking of an estimated home, reported with what its page knows. */
export function useEstimateTracking(estimate: OrbelDetailRecord, picture: PropertyImageChoice) {
  const report = (action: string) => orbelCommonTrackEvent(estimate, picture, action)

  const tracking = useTracking({
    home: estimate,
    screenName,
    onStopped: () => report(AppStrings.unTrackPropertyClick),
  })

  // The form keeps `start` as it was when it opened, and the picture may arrive after that.
  const latestPicture = useRef(picture)
  useEffect(() => {
    latestPicture.current = picture
  }, [picture])

  const start = (request: TrackPropertyRequest) => {
    const { sendNotification, propertyRelationship } = request
    orbelSubmitTrackPropertyClick(
      estimate,
      latestPicture.current,
      sendNotification,
      propertyRelationship,
    )
    return tracking.start(request)
  }

  const openForm = () =>
    guarded(`/${screenName}/onPressTrackThisProperty`, () => {
      NavigationService.navigate(RouteNames.formRenderer, {
        formId: FORM_NAMES.FOLLOW_PROPERTY,
        formProps: {
          estDetails: estimate,
          addTrackPropertyWithData: start,
          eventCategory: AppStrings.orbel,
          addressText: estimate.fullAddress ?? '',
        },
      })
      report(AppStrings.trackThisPropertyClick)
    })

  const showMyProperties = () =>
    guarded(`/${screenName}/navigateToMyProperties`, () => {
      openMyProperties()
      report(AppStrings.viewPropertyDashboardClick)
    })

  return { ...tracking, start, openForm, showMyProperties }
}
