import { StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import type { FindAgentAnalyticsService } from '#/core'
import { officeDimensions } from '#/core/agents/agent-dimensions'
import type { AgentRecord } from '#/core/agents/records'
import { FORM_NAMES } from '#/features/forms/form-names'
import { CircularAgentPlaceholder } from '#/features/forms/listing/CircularAgentPlaceholder'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { Touchable } from '#/ui/controls/Touchable'
import { addCommaInCurrency } from '#/ui/display/common-helpers'
import { getProfilePicture } from '#/ui/pictures/agent-pictures'
import { ImageView } from '#/ui/pictures/ImageView'
import { DividerView } from '#/ui/sections/DividerView'
import { decodeHtmlEntities } from '#/ui/text/html-entities'
import { TextView } from '#/ui/text/TextView'
import { getAgentName } from '../agent-name'
import { getAppraisalAgent } from '../appraisal-agent'
import { CardButtons, cardStyles, Figure, LogoBand } from './card-parts'

type Props = { item: AgentRecord; analyticsService: FindAgentAnalyticsService }

export function AgentItem({ item: agent, analyticsService }: Props) {
  const { agency, position, stats = {} } = agent
  const name = getAgentName(agent)
  const dimensions = {
    agentId: agent.id,
    ...officeDimensions(agency),
    agencySource: agency?.agencySource,
  }

  const openForm = (formId: (typeof FORM_NAMES)[keyof typeof FORM_NAMES], formProps: object) =>
    requestAnimationFrame(() =>
      NavigationService.navigate(RouteNames.formRenderer, { formId, formProps }),
    )

  const enquire = () => {
    analyticsService.trackAgentEnquiry(dimensions, customUrl.agentDetail)
    openForm(FORM_NAMES.AGENT_ENQUIRY_FORM, {
      agentData: agent,
      agencyData: agency,
      shouldNavigateBack: true,
    })
  }

  const askAppraisal = () => {
    const withAgency = { ...dimensions, agencyId: agent.agencyId }
    analyticsService.trackFreeAppraisal(withAgency, customUrl.agentDetail)
    openForm(FORM_NAMES.AGENT_AGENCY_APPRAISAL_FORM, {
      data: agency,
      agentData: getAppraisalAgent(agent),
    })
  }

  return (
    <View style={cardStyles.card}>
      {agency?.logoFileName ? (
        <Touchable
          activeOpacity={0.8}
          aria-label={decodeHtmlEntities(agency.name)}
          onPress={() =>
            agency.id && NavigationService.push(RouteNames.agencyProfile, { id: agency.id })
          }
        >
          <LogoBand agency={agency} />
        </Touchable>
      ) : null}
      <Touchable
        style={cardStyles.body}
        activeOpacity={0.8}
        onPress={() => NavigationService.push(RouteNames.agentDetail, { id: agent.id })}
      >
        <View style={styles.person}>
          <Photo fileName={agent.agentPhotoFileName} name={name} />
          <View style={styles.names}>
            <TextView title={name} style={cardStyles.name} role="heading" />
            <TextView
              title={[position, agency?.name].filter(Boolean).join(', ')}
              style={cardStyles.subtitle}
            />
          </View>
        </View>
        <DividerView containerStyle={styles.divider} />
        <View style={styles.figures}>
          <View style={cardStyles.figures}>
            <Figure label="Sold (lead agent)" value={stats.soldListingCount} />
            <Figure
              label="Median sold price"
              value={stats.medianSoldPrice && addCommaInCurrency(stats.medianSoldPrice)}
            />
          </View>
          <View style={cardStyles.figures}>
            <Figure label="Median days on market" value={stats.medianDaysOnMarket} />
            <Figure label="Total sales (all suburbs)" value={stats.totalSoldListingCount} />
          </View>
        </View>
      </Touchable>
      <CardButtons onEnquire={enquire} onAskAppraisal={askAppraisal} />
    </View>
  )
}

const Photo = ({ fileName, name }: { fileName: string | undefined; name: string }) =>
  fileName ? (
    <ImageView
      imageSource={{ uri: getProfilePicture(fileName) }}
      size="custom"
      style={styles.photo}
    />
  ) : (
    <CircularAgentPlaceholder text={name} isTwoChar containerStye={styles.photo} />
  )

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  photo: { width: 80, height: 80, borderRadius: 40 },
  names: { flex: 1, gap: 4 },
  divider: { marginVertical: 16 },
  figures: { gap: 12 },
})
