import { type Ref, useImperativeHandle, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { z } from 'zod'
import type { ListingAgent, ListingDetailRecord } from '#/core/records'
import { detailPageAdditionalListTrackEvent } from '#/features/search/listing-events'
import { apiConstants } from '#/shell/configuration'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Checkbox } from '#/ui/controls/Checkbox'
import { RadioGroup } from '#/ui/controls/RadioGroup'
import { getStreetAddress, getSuburbNameOnly } from '#/ui/display/common-helpers'
import { getAgentContact, getBrandingImage, getSaleMethod } from '#/ui/display/listing-display'
import { AgencyBanner } from '#/ui/pictures/AgencyBanner'
import { getAgentImage } from '#/ui/pictures/agent-pictures'
import { useScrollAnchor } from '#/ui/scrolling/scroll-anchors'
import { SectionHeader } from '#/ui/sections/SectionHeader'
import { KorText } from '#/ui/text/KorText'
import { CommonHelpers, ESaleMethod, UrlService } from '#/urls'
import { EnquiryField, PersonField } from '../fields/EnquiryField'
import { EnquiryForm } from '../fields/EnquiryForm'
import { UnsubscribeModal } from '../fields/UnsubscribeModal'
import { useEnquiry } from '../fields/use-enquiry'
import { Agent } from './Agent'
import {
  callAgentTrackEvent,
  listingsViewAgentProfile,
  smsAgentTrackEvent,
} from './agent-analytics'
import { canText, getTopicOptions, REGARDING_DEFAULTS, readPreApproval } from './agent-enquiry'
import { emailAgent } from './listing-enquiries'

export type AgentInfoHandle = {
  /** Ticks that the enquiry is about an inspection. */
  checkInspection: () => void
}

type Props = {
  propertyDetail: ListingDetailRecord
  containerStyle?: StyleProp<ViewStyle>
  /** Agency and agents lead nowhere from there. */
  isFromPhotoGallery?: boolean
  onRegisterRef?: Ref<AgentInfoHandle>
  /** What led the user to the enquiry. */
  customEventName?: string
}

const preApprovalOptions = [
  { label: AppStrings.yes, value: 'approved' },
  { label: AppStrings.no, value: 'unapproved' },
  { label: AppStrings.unDisclosed, value: 'undisclosed' },
] as const

/** The agents of a listing, and an enquiry to them. */
export function AgentInfo({
  propertyDetail: listing,
  containerStyle,
  isFromPhotoGallery = false,
  onRegisterRef,
  customEventName,
}: Props) {
  const dispatch = useAppDispatch()
  const onLayout = useScrollAnchor('calculateLayoutForAgent')
  const saleMethod = getSaleMethod(listing.status, listing.saleMethod)
  const agencyName = listing.agency?.name

  const [topics, setTopics] = useState(REGARDING_DEFAULTS)
  const [preApproval, setPreApproval] = useState(() =>
    readPreApproval(listing.preApprovalDetails?.hasPreApproval),
  )
  useImperativeHandle(onRegisterRef, () => ({
    checkInspection: () =>
      setTopics((last) => ({ ...last, isRegardingSchedulingAnInspection: true })),
  }))

  const enquiry = useEnquiry({
    eventName: '/AgentInfo/submitForm',
    getRules: (person) => z.object({ ...person, messageText: z.string() }),
    getStart: (person) => ({ ...person, messageText: '' }),
    fieldOrder: ['firstName', 'lastName', 'email', 'phone'],
    send: (fields) =>
      dispatch(
        emailAgent({
          listingId: listing.id ?? 0,
          saleMethod: saleMethod ?? '',
          ...fields,
          ...topics,
          isFinancePreApproved: preApproval,
          eventName: customEventName || undefined,
        }),
      ).unwrap(),
  })

  const address = CommonHelpers.getFullAddress({ ...listing, streetName: listing.streetAddress })

  return (
    <View style={[styles.block, containerStyle]} onLayout={onLayout}>
      <ListingAgency listing={listing} isLink={!isFromPhotoGallery} />
      <View style={styles.body}>
        <SectionHeader
          leftIconName={iconConstants.enquiry}
          titleText={`${AppStrings.sendAnEnquiry}${agencyName ? ` to ${agencyName}` : ''}`}
        />
        {listing.agents?.map((agent) => (
          <AgentRow
            key={agent.id}
            agent={agent}
            listing={listing}
            saleMethod={saleMethod}
            isLink={!isFromPhotoGallery}
          />
        ))}
        <EnquiryForm
          enquiry={enquiry}
          sendTitle={AppStrings.sendEnquiry}
          sendIcon={iconConstants.enquiry}
        >
          <PersonField enquiry={enquiry} name="firstName" />
          <PersonField enquiry={enquiry} name="lastName" />
          <PersonField enquiry={enquiry} name="email" />
          <PersonField enquiry={enquiry} name="phone" />
          {getTopicOptions(saleMethod).map(({ topic, label }) => (
            <Checkbox
              key={topic}
              label={label}
              isChecked={topics[topic]}
              onChange={(isChecked) => setTopics({ ...topics, [topic]: isChecked })}
            />
          ))}
          <EnquiryField
            enquiry={enquiry}
            name="messageText"
            text={AppStrings.message}
            multiline
            numberOfLines={6}
            placeHolderStyle={styles.message}
          />
          {saleMethod === ESaleMethod.sale && (
            <View style={styles.question}>
              <KorText text={AppStrings.preApprovedFinance} style={styles.label} />
              <RadioGroup
                title={AppStrings.preApprovedFinance}
                options={preApprovalOptions}
                chosen={preApproval}
                onChoose={setPreApproval}
                style={styles.answers}
              />
            </View>
          )}
        </EnquiryForm>
      </View>
      <UnsubscribeModal
        visible={enquiry.isSent}
        toggleModal={enquiry.hideThanks}
        subTitle={`Your enquiry for ${address} has been sent${agencyName ? ` to ${agencyName}` : ''}`}
        hasConsent={enquiry.consent.showPreferenceCenterLink}
        isEnquireAndOffers
      />
    </View>
  )
}

type BannerProps = { listing: ListingDetailRecord; isLink: boolean }

function ListingAgency({ listing, isLink }: BannerProps) {
  const { id, name, brandColour, logoFileName } = listing.agency ?? {}

  const openAgency = () =>
    guarded('/AgentInfo/navigateToAgencyProfile', () => {
      if (typeof id !== 'number') return
      NavigationService.push(RouteNames.agencyProfile, { id, resetScroll: true })
      detailPageAdditionalListTrackEvent(listing, AppStrings.viewAgencyProfileEventAction)
    })

  return (
    <AgencyBanner
      logo={getBrandingImage(logoFileName) ?? ''}
      color={brandColour}
      name={name ?? undefined}
      onPress={isLink ? openAgency : undefined}
      style={styles.banner}
      logoStyle={styles.logo}
    />
  )
}

type AgentRowProps = BannerProps & { agent: ListingAgent; saleMethod: string | null }

function AgentRow({ agent, listing, saleMethod, isLink }: AgentRowProps) {
  const { firstName, lastName, agentProfileLink } = agent
  if (!firstName || !lastName) return null
  const agentId = agent.id ?? ''
  const agentNumber = getAgentContact(agent)
  const tracked = { ...listing, agentId, agentNumber }

  const openProfile = () =>
    guarded('/AgentInfo/navigateToAgentProfile', () => {
      listingsViewAgentProfile(tracked, agentId)
      NavigationService.navigate(RouteNames.agentDetail, {
        id: agentId,
        saleMethod: saleMethod ?? '',
      })
    })

  return (
    <Agent
      image={getAgentImage(agent.agentPhotoFileName)}
      name={`${firstName} ${lastName}`}
      agentNumber={agentNumber}
      agentProfileLink={isLink ? agentProfileLink : undefined}
      onPressNavigate={openProfile}
      matamofn={() => callAgentTrackEvent(tracked)}
      canSMSAgent={canText(saleMethod, agentNumber)}
      sendAddressToSMS={getAddressLine(listing)}
      propertyUrl={getPageAddress(listing)}
      smsMatomoFn={() => smsAgentTrackEvent(tracked)}
    />
  )
}

/** The street address stands for the suburb where the street is hidden. */
const getAddressLine = (listing: ListingDetailRecord) =>
  [getStreetAddress(listing), listing.isStreetHidden ? '' : getSuburbNameOnly(listing.suburbName)]
    .filter(Boolean)
    .join(', ')

function getPageAddress(listing: ListingDetailRecord): string | undefined {
  const { id, state, suburbName, postcode, isStreetHidden } = listing
  if (!id) return undefined
  const path = UrlService.ListingDetail.getUrlFromListingDetailData({
    state,
    suburbName,
    postcode,
    isStreetHidden,
    streetAddress: getStreetAddress(listing),
    listingId: id,
  })
  return `${apiConstants.brixApiUrl}${path}`
}

const styles = StyleSheet.create({
  block: { marginVertical: 8, paddingBottom: 32, backgroundColor: AppColors.white },
  banner: { paddingHorizontal: 16 },
  logo: { width: 130, height: 25 },
  body: { gap: 24, padding: 16, paddingTop: 24 },
  message: { height: 130, paddingRight: 10 },
  question: { gap: 8 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
})
