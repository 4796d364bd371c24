import { StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { FindAgentAnalyticsService, useSharedService } from '#/core'
import type { OrbelDetailRecord } from '#/core/records'
import { FORM_NAMES } from '#/features/forms/form-names'
import { CircularAgentPlaceholder } from '#/features/forms/listing/CircularAgentPlaceholder'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { agentAgencyCardWidth } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { widthScale } from '#/theme/scaling'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Touchable } from '#/ui/controls/Touchable'
import { AgencyStrip } from '#/ui/pictures/AgencyStrip'
import { ImageView } from '#/ui/pictures/ImageView'
import { decodeHtmlEntities } from '#/ui/text/html-entities'
import { TextView } from '#/ui/text/TextView'
import type { AgentAgencyCard } from './agent-cards'

type Props = AgentAgencyCard & {
  /** The home that an appraisal would be for. */
  propertyDetails: Pick<OrbelDetailRecord, 'gnafId' | 'seoSlug' | 'fullAddress'>
  /** Whether the user has said to own the home. */
  isOwner: boolean
}

export const agentCardWidth = widthScale(agentAgencyCardWidth)

/** An agent or an agency who knows the area of a home. */
export function TrackPropertiesAgentAgencies({
  agencyBanner,
  data,
  agencyData,
  agentData,
  propertyDetails,
  isOwner,
}: Props) {
  const { analyticsService } = useSharedService()
  const openProfile = () => {
    if (!data.id) return
    const route = agentData ? RouteNames.agentDetail : RouteNames.agencyProfile
    NavigationService.push(route, { id: data.id })
  }

  const askAppraisal = () => {
    const { gnafId, seoSlug, fullAddress } = propertyDetails
    const agency = { ...agencyData, name: agencyData.agencyName, id: agencyData.agencyId }
    NavigationService.navigate(RouteNames.formRenderer, {
      formId: FORM_NAMES.AGENT_AGENCY_APPRAISAL_FORM,
      formProps: {
        data: agency,
        ...(agentData && {
          agentData: { ...agentData, agencyDetail: agencyData },
        }),
        address: { seoSlug, gnafId, address: fullAddress ?? '' },
        isOwner,
        analyticsEventCategory: AppStrings.user,
      },
    })
    new FindAgentAnalyticsService(analyticsService).trackFreeAppraisal(
      {
        agentId: agentData?.id,
        agencyId: agencyData.agencyId,
        state: agencyData.state,
        suburb: agencyData.suburbName,
        city: agencyData.city,
        lgaName: agencyData.lgaName,
        postCode: agencyData.postcode,
        agencySource: agencyData.agencySource ?? agentData?.agencySource,
      },
      customUrl.trackPropertiesDetail,
      AppStrings.user,
    )
  }

  return (
    <View style={styles.card}>
      <AgencyLink {...agencyBanner} name={agencyData.agencyName ?? ''} />
      <View style={styles.body}>
        <Touchable style={styles.person} activeOpacity={0.8} onPress={openProfile}>
          {agentData && <Portrait agent={agentData} />}
          <View style={styles.names}>
            <TextView
              title={data.title}
              style={[styles.name, !agentData && styles.centred]}
              numberOfLines={1}
              role="heading"
            />
            <TextView title={data.role} style={styles.detail} numberOfLines={1} />
            <TextView
              title={data.subtitle}
              style={[styles.detail, !agentData && styles.centred]}
              numberOfLines={1}
            />
          </View>
        </Touchable>
        <View style={styles.figures}>
          <Figure
            label={data.isLeadAgent ? `${AppStrings.sold} lead agent` : AppStrings.sold}
            value={data.boxOneText}
          />
          <Figure
            label={agentData ? `${data.boxTwoHeading}\n(all suburbs)` : data.boxTwoHeading}
            value={data.boxTwoText}
          />
        </View>
        <Button
          buttonTitle={AppStrings.Appraisal}
          buttonTitleStyle={styles.buttonTitle}
          containerStyle={styles.button}
          onPress={askAppraisal}
        />
      </View>
    </View>
  )
}

type BannerProps = AgentAgencyCard['agencyBanner'] & { name: string }

const AgencyLink = ({ brandColorHex, logoFileName, id, name }: BannerProps) => (
  <Touchable
    aria-label={decodeHtmlEntities(name)}
    disabled={!id}
    activeOpacity={0.8}
    onPress={() => id && NavigationService.push(RouteNames.agencyProfile, { id })}
  >
    <AgencyStrip
      logo={logoFileName}
      color={brandColorHex}
      style={styles.banner}
      logoStyle={styles.logo}
    />
  </Touchable>
)

const Portrait = ({ agent }: { agent: NonNullable<AgentAgencyCard['agentData']> }) =>
  agent.agentPhotoFileName ? (
    <ImageView
      imageSource={{ uri: agent.agentPhotoFileName }}
      size="custom"
      style={styles.portrait}
    />
  ) : (
    <CircularAgentPlaceholder
      text={[agent.firstName, agent.lastName].filter(Boolean).join(' ')}
      isTwoChar
      containerStye={styles.portrait}
    />
  )

const Figure = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.figure}>
    <TextView title={label} style={styles.detail} />
    <TextView title={value} style={styles.value} />
  </View>
)

const styles = StyleSheet.create({
  card: {
    width: agentCardWidth,
    borderRadius: 12,
    backgroundColor: AppColors.white,
    overflow: 'hidden',
  },
  banner: { height: 50 },
  logo: { width: 130, height: 24 },
  body: { flexGrow: 1, gap: 16, padding: 16 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64 },
  portrait: { width: 64, height: 64, borderRadius: 32 },
  names: { flex: 1 },
  name: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, lineHeight: 22 },
  detail: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  centred: { textAlign: 'center' },
  figures: { flexDirection: 'row', gap: 8, flexGrow: 1 },
  figure: {
    flex: 1,
    minHeight: 108,
    justifyContent: 'space-between',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: AppColors.whiteShade1,
  },
  value: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 24, lineHeight: 30 },
  button: { alignSelf: 'stretch', justifyContent: 'center', backgroundColor: AppColors.white },
  buttonTitle: { color: AppColors.primary },
})
