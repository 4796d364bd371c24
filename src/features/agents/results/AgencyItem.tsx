import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import type { FindAgentAnalyticsService } from '#/core'
import { officeDimensions } from '#/core/agents/agent-dimensions'
import type { AgencyRecord } from '#/core/agents/records'
import { FORM_NAMES } from '#/features/forms/form-names'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { Touchable } from '#/ui/controls/Touchable'
import { DividerView } from '#/ui/sections/DividerView'
import { TextView } from '#/ui/text/TextView'
import { CardButtons, cardStyles, Figure, LogoBand } from './card-parts'

type Props = {
  item: AgencyRecord
  /** A card in the strip of sponsored agencies. */
  premiumAgency?: boolean
  lengthOfPremiumAgency?: number
  analyticsService: FindAgentAnalyticsService
}

export function AgencyItem({
  item: agency,
  premiumAgency = false,
  lengthOfPremiumAgency = 0,
  analyticsService,
}: Props) {
  const { width } = useWindowDimensions()
  const { id, listingSource, agencySource, stats = {} } = agency
  const dimensions = { agencyId: id, ...officeDimensions(agency), agencySource }
  const pageUrl = customUrl.agencyDetail

  const enquire = () => {
    if (premiumAgency) analyticsService.trackSponsoredAgencyEnquiry(dimensions, pageUrl)
    else analyticsService.trackClickAgencyEnquiry({ ...dimensions, listingSource }, pageUrl)
    requestAnimationFrame(() =>
      NavigationService.navigate(RouteNames.formRenderer, {
        formId: FORM_NAMES.AGENCY_ENQUIRY_FORM,
        formProps: { agencyData: agency, shouldNavigateBack: true },
      }),
    )
  }

  const askAppraisal = () => {
    analyticsService.trackFreeAppraisal(dimensions, pageUrl)
    requestAnimationFrame(() =>
      NavigationService.navigate(RouteNames.formRenderer, {
        formId: FORM_NAMES.AGENT_AGENCY_APPRAISAL_FORM,
        formProps: { data: agency },
      }),
    )
  }

  const premiumWidth = width * (lengthOfPremiumAgency === 1 ? 0.82 : 0.75)
  const centred = premiumAgency && styles.centred

  return (
    <View style={[cardStyles.card, premiumAgency && { width: premiumWidth }]}>
      <Touchable
        activeOpacity={0.8}
        onPress={() => NavigationService.push(RouteNames.agencyProfile, { id })}
      >
        <LogoBand agency={agency} />
        <View style={cardStyles.body}>
          <TextView
            title={agency.name}
            numberOfLines={1}
            style={[cardStyles.name, centred]}
            role="heading"
          />
          <TextView
            title={agency.address}
            numberOfLines={1}
            style={[cardStyles.subtitle, centred]}
          />
          <DividerView />
          <View style={cardStyles.figures}>
            <Figure label="Sold" value={stats.soldCount} isCentred={premiumAgency} />
            <Figure label="For sale" value={stats.saleCount} isCentred={premiumAgency} />
            <Figure label="For rent" value={stats.rentCount} isCentred={premiumAgency} />
          </View>
        </View>
      </Touchable>
      <CardButtons onEnquire={enquire} onAskAppraisal={premiumAgency ? undefined : askAppraisal} />
    </View>
  )
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
})
