import { zodResolver } from '@hookform/resolvers/zod'
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { type Path, useForm } from 'react-hook-form'
import { Keyboard } from 'react-native'
import { z } from 'zod'
import { usePrivacyOptIn } from '#/core'
import { logError } from '#/shell/error-log'
import { useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { decodeHtmlEntities } from '#/ui/text/html-entities'
import { getConsentEmail } from '../consent-record'
import type { SendOutcome } from '../send-outcome'
import { readMissingProfile } from './missing-profile'
import { type Person, type PersonRules, personRules } from './person-rules'

type Options<Values extends Person> = {
  /** Names the sending in the error log. */
  eventName: string
  /** The rules for the person come from here; the form adds those of its own fields. */
  getRules: (person: PersonRules) => z.ZodType<Values, Values>
  /** What the form starts with, again after each enquiry. */
  getStart: (person: Person) => Values
  /** The text fields from top to bottom, as far as the return key leads through them. */
  fieldOrder: readonly NoInfer<Path<Values>>[]
  /** A rejection counts as failed, and is logged. */
  send: (values: Values) => Promise<SendOutcome>
  /** For a form with thanks of its own. */
  onSent?: (values: Values) => void
  /** A refusal goes into the error log as well. */
  logsRefusal?: boolean
  /** The form asks for a consent that is not about the portal's marketing, from whoever it names. */
  hasOwnConsent?: boolean
}

export type Enquiry<Values extends Person> = ReturnType<typeof useEnquiry<Values>>

export type ReturnKeyProps = {
  returnKeyType?: 'next' | 'done'
  submitBehavior?: 'submit'
  onSubmitEditing?: () => void
}

const getStoredEmail = () => (getConsentEmail() || undefined)?.email

/** What all enquiry forms do: start with what is known, ask for consent, send and say thanks. */
export function useEnquiry<Values extends Person>({
  eventName,
  getRules,
  getStart,
  fieldOrder,
  send,
  onSent,
  logsRefusal = false,
  hasOwnConsent = false,
}: Options<Values>) {
  const profile = useAppSelector(({ myAccount }) => myAccount.profileData)
  const [consentEmail, setConsentEmail] = useState(getStoredEmail)
  const { optInConcernData: consent, onEmailBlur, handlePrivacyOpt } = usePrivacyOptIn()
  const [round, setRound] = useState(0)
  const [marked, setMarked] = useState<string>()
  const [isSending, setIsSending] = useState(false)
  const [isSent, setIsSent] = useState(false)
  const [isEmailEdited, setIsEmailEdited] = useState(false)

  // Nobody can correct the account's own address here, so it is taken as it is. What was typed
  // before the profile arrived is not that address.
  const isEmailFixed = Boolean(profile?.email) && !hasOwnConsent && !isEmailEdited
  const { control, getValues, handleSubmit, reset, setFocus } = useForm<Values, unknown, Values>({
    resolver: zodResolver(getRules({ ...personRules, ...(isEmailFixed && { email: z.string() }) })),
    // The profile may arrive while the user types already.
    values: getStart({
      firstName: decodeHtmlEntities(profile?.firstName),
      lastName: decodeHtmlEntities(profile?.lastName),
      phone: profile?.mobile ?? '',
      email: profile?.email || consentEmail || '',
    }),
    resetOptions: { keepDirtyValues: true },
  })

  const mark = (name: string) => {
    // Pages hold forms that few fill in: a failure is told to those who begin to.
    if (!marked) readMissingProfile()
    setMarked(name)
  }

  const checkConsent = () => onEmailBlur(getValues().email)

  // The consent can be withdrawn in the account settings meanwhile.
  const navigation = useNavigation()
  const onFocus = useEffectEvent(checkConsent)
  useEffect(() => navigation.addListener('focus', () => onFocus()), [navigation])

  const getReturnKey = (name: Path<Values>): ReturnKeyProps => {
    const next = fieldOrder
      .slice(fieldOrder.indexOf(name) + 1)
      .find((later) => later !== 'email' || !isEmailFixed)
    if (!next) return { returnKeyType: 'done' }
    return {
      returnKeyType: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () => setFocus(next),
    }
  }

  const thank = (values: Values) => {
    if (!hasOwnConsent) {
      handlePrivacyOpt(values.email)
      setConsentEmail(values.email)
    }
    onSent?.(values)
    reset(undefined, { keepDirtyValues: false })
    setIsEmailEdited(false)
    setRound((last) => last + 1)
    setIsSent(true)
  }

  const submit = async () => {
    const accepted: Values[] = []
    await handleSubmit((values) => {
      accepted.push(values)
    })()
    const [values] = accepted
    if (!values) return

    const storedEmail = getStoredEmail()
    // Another address needs a consent of its own, which the user has not read yet.
    const isOtherEmail = storedEmail && storedEmail !== values.email
    if (!hasOwnConsent && !consent.showDisclaimer && isOtherEmail) return checkConsent()

    if (Keyboard.isVisible()) Keyboard.dismiss()
    setIsSending(true)
    // The second half of a double tap would press something on the thanks.
    const doubleTap = new Promise((resolve) => setTimeout(resolve, 400))
    const outcome = await send(values).catch((error): SendOutcome => {
      logError({ error, eventName })
      return { kind: 'failed' }
    })
    await doubleTap
    setIsSending(false)

    if (outcome.kind === 'sent') return thank(values)
    handleToast(outcome.text, false)
    if (outcome.kind === 'refused' && logsRefusal) logError({ error: outcome.text, eventName })
  }

  return {
    control,
    getReturnKey,
    isEmailFixed,
    onEditEmail: () => setIsEmailEdited(true),
    checkConsent,
    consent,
    /** Changes when the fields are to be drawn afresh. */
    round,
    /** The field that the user is at or has been at last. */
    marked,
    mark,
    submit,
    isSending,
    isSent,
    hideThanks: () => setIsSent(false),
  }
}
