import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { z } from 'zod'
import { useAppDispatch } from '#/shell/store'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { AgencyStrip } from '#/ui/pictures/AgencyStrip'
import { PersonField } from '../fields/EnquiryField'
import { EnquiryForm } from '../fields/EnquiryForm'
import { type OwnerAnswer, OwnerQuestion } from '../fields/OwnerQuestion'
import { UnsubscribeModal } from '../fields/UnsubscribeModal'
import { useEnquiry } from '../fields/use-enquiry'
import { sendRequest } from './estimate-enquiries'

type Props = {
  gnafId: string
  seoSlug: string
  /** Whether the agency that the request may go to is named. */
  showBrandingTab: boolean
  brandColor: string
  brandImage: string
  agencyName: string
  /** Whether the user has said before to own the home. */
  isOwner: boolean
  /** Told when the user has read that the request was sent. */
  onClose?: () => void
  /** Told what was sent. */
  submitMatomoFn?: (firstName: string, phone: string, email: string, isOwner: boolean) => void
  /** The analytics category of the page. */
  eventCategory: string
}

/** The tab of the user's enquiries that lists the appraisals. */
const appraisalTab = 3

/** Asks an agency to appraise a home that is not on the market. */
export function SendRequestForm({
  gnafId,
  seoSlug,
  showBrandingTab,
  brandColor,
  brandImage,
  agencyName,
  isOwner,
  onClose,
  submitMatomoFn,
  eventCategory,
}: Props) {
  const dispatch = useAppDispatch()
  const [ownerAnswer, setOwnerAnswer] = useState<OwnerAnswer>(isOwner ? 'true' : 'false')
  const hasBrand = showBrandingTab && brandImage !== ''

  const enquiry = useEnquiry({
    eventName: '/SendRequestForm/submitForm',
    getRules: (person) => z.object(person),
    getStart: (person) => person,
    fieldOrder: ['firstName', 'lastName', 'email', 'phone'],
    send: async ({ phone, ...person }) => {
      const owner = ownerAnswer === 'true'
      const outcome = await dispatch(
        sendRequest({ ...person, mobile: phone, owner, gnafId, seoSlug, eventCategory }),
      ).unwrap()
      if (outcome.kind === 'sent') submitMatomoFn?.(person.firstName, phone, person.email, owner)
      return outcome
    },
  })

  const close = () => {
    enquiry.hideThanks()
    onClose?.()
  }

  return (
    <View>
      {hasBrand && <AgencyStrip logo={brandImage} color={brandColor} name={agencyName} />}
      <EnquiryForm
        enquiry={enquiry}
        sendTitle={AppStrings.sendMyRequest}
        sendIcon={iconConstants.enquiry}
        style={styles.form}
      >
        <PersonField enquiry={enquiry} name="firstName" />
        <PersonField enquiry={enquiry} name="lastName" />
        <PersonField enquiry={enquiry} name="email" />
        <PersonField enquiry={enquiry} name="phone" text={AppStrings.phoneNo} />
        <OwnerQuestion answer={ownerAnswer} onAnswer={setOwnerAnswer} />
      </EnquiryForm>
      <UnsubscribeModal
        visible={enquiry.isSent}
        toggleModal={close}
        title="Thank you for submitting an appraisal request"
        subTitle={`Your request has been sent to ${hasBrand ? agencyName : 'a local agency'}.`}
        hasConsent={enquiry.consent.showPreferenceCenterLink}
        buttonText={AppStrings.viewAppraisalRequests}
        selectedTab={appraisalTab}
      />
    </View>
  )
}

const styles = StyleSheet.create({ form: { padding: 16, paddingBottom: 0 } })
