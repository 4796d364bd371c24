import { zodResolver } from '@hookform/resolvers/zod'
import { useState } from 'react'
import { Controller, type UseFormReturn, useForm } from 'react-hook-form'
import { ActivityIndicator, StyleSheet, TextInput, View } from 'react-native'
import { z } from 'zod'
import { AutoCompleteChip } from '#/features/search/LocationSearch'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { guarded } from '#/shell/guarded'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { REGEX } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { NavigationHeader } from '#/ui/screen/NavigationHeader'
import { KorText } from '#/ui/text/KorText'
import {
  addFriendsEmailAddress,
  removeFriendEmailAddress,
  sendFriendsInvitation,
} from './msp-slice'

const MOST_ADDRESSES = 5

const address = z.string().regex(REGEX.EMAIL, AppStrings.invalidEmail)
const firstAddress = z.object({ email: z.string().min(1, AppStrings.emailRequired).pipe(address) })
const furtherAddress = z.object({ email: z.literal('').or(address) })

/** Collects the e-mail addresses of friends and invites all of them at once. */
export function AddFriends({ onCloseModal }: { onCloseModal: () => void }) {
  const dispatch = useAppDispatch()
  const addresses = useAppSelector(({ MSP }) => MSP.addFriendEmailAddresses)
  const [isSending, setIsSending] = useState(false)
  const isDisabled = addresses.length === 0
  const color = isDisabled ? AppColors.outOf : AppColors.white

  const form = useForm({
    mode: 'onTouched',
    resolver: zodResolver(addresses.length ? furtherAddress : firstAddress),
    defaultValues: { email: '' },
  })

  /** Gives whether the typed address, if there is one, is among the others now. */
  const enter = ({ email }: { email: string }): boolean => {
    if (!email) return true
    const hasRoom = addresses.length < MOST_ADDRESSES
    if (hasRoom) dispatch(addFriendsEmailAddress(email))
    else handleToast(`You cannot add more than ${MOST_ADDRESSES} emails`, false, false, true)
    form.reset()
    return hasRoom
  }

  /** An address that still stands in the field goes along. */
  const send = form.handleSubmit((typed) =>
    guarded('/AddFriendsSection/onHandlePress', async () => {
      if (!enter(typed)) return
      setIsSending(true)
      await dispatch(sendFriendsInvitation())
      onCloseModal()
      setIsSending(false)
    }),
  )

  return (
    <View style={styles.page}>
      <NavigationHeader
        title={AppStrings.NavigateToBackText}
        onBackPress={onCloseModal}
        shouldNavigate={false}
        containerStyle={styles.header}
      />
      <KeyboardAwareScrollView
        bottomOffset={140}
        bounces={false}
        keyboardShouldPersistTaps="handled"
      >
        <View style={styles.body}>
          <KorText text={AppStrings.addFriendHeadingText} style={styles.heading} role="heading" />
          <KorText text={AppStrings.addFriendDescription} style={styles.text} />
          <AddressBox
            addresses={addresses}
            form={form}
            isBusy={isSending}
            onEnter={form.handleSubmit(enter)}
          />
          <Button
            buttonTitle={AppStrings.share}
            buttonTitleStyle={[styles.shareTitle, { color }]}
            containerStyle={[styles.share, isDisabled && styles.disabled]}
            rightIconName={iconConstants.userPlus01}
            rightIconColor={color}
            isDisabled={isDisabled}
            onPress={send}
          />
        </View>
      </KeyboardAwareScrollView>
      {isSending && (
        <View style={styles.sending} role="progressbar" aria-label="Sending">
          <ActivityIndicator aria-label="Loading" size="large" color={AppColors.primary} />
        </View>
      )}
    </View>
  )
}

type BoxProps = {
  addresses: readonly string[]
  form: UseFormReturn<{ email: string }>
  /** What is typed now would not be sent. */
  isBusy: boolean
  onEnter: () => void
}

/** The entered addresses with the field for the next one. */
function AddressBox({ addresses, form, isBusy, onEnter }: BoxProps) {
  const { control, getValues } = form
  const dispatch = useAppDispatch()
  const [isLastMarked, setIsLastMarked] = useState(false)

  const removeAt = (index: number) => {
    const removed = addresses[index]
    if (removed) dispatch(removeFriendEmailAddress(removed))
  }

  /** The first Backspace in the empty field marks the last address, the next one removes it. */
  const handleKeyPress = (key: string) => {
    const isBackspace = key === 'Backspace'
    if (isBackspace && isLastMarked) removeAt(addresses.length - 1)
    setIsLastMarked(isBackspace && !isLastMarked && !getValues('email'))
  }

  return (
    <Controller
      control={control}
      name="email"
      render={({ field, fieldState }) => (
        <>
          <View style={styles.box}>
            {addresses.map((item, index) => (
              <AutoCompleteChip
                // The same address may be there twice, and a chip holds nothing of its own.
                // biome-ignore lint/suspicious/noArrayIndexKey: see above
                key={index}
                item={item}
                index={index}
                arrayCount={addresses.length}
                isSelected={isLastMarked}
                onPressClose={removeAt}
              />
            ))}
            <TextInput
              ref={field.ref}
              editable={!isBusy}
              value={field.value}
              onChangeText={field.onChange}
              onBlur={field.onBlur}
              onKeyPress={({ nativeEvent }) => handleKeyPress(nativeEvent.key)}
              onSubmitEditing={onEnter}
              blurOnSubmit={false}
              placeholder={AppStrings.enterFriendMail}
              placeholderTextColor={AppColors.placeholderColor}
              aria-label={AppStrings.enterFriendMail}
              keyboardType="email-address"
              inputMode="email"
              autoCapitalize="none"
              autoComplete="off"
              autoCorrect={false}
              autoFocus
              style={styles.input}
            />
          </View>
          <KorText text={AppStrings.addFriendPressReturnKey} style={styles.hint} />
          {fieldState.error && (
            <KorText text={fieldState.error.message} style={styles.problem} role="alert" />
          )}
        </>
      )}
    />
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'stretch' },
  header: { paddingTop: 0 },
  body: { gap: 12, padding: 16 },
  heading: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 20, lineHeight: 28 },
  text: { fontSize: 14, lineHeight: 20 },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    padding: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: AppColors.divider,
  },
  input: {
    flexGrow: 1,
    minWidth: 180,
    minHeight: 34,
    paddingHorizontal: 4,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    color: AppColors.blackColor,
    // Browsers heed the width of solid outlines only.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  hint: { fontSize: 12, lineHeight: 16, color: AppColors.subTitleGray },
  problem: { fontSize: 12, lineHeight: 16, color: AppColors.redColor },
  share: { alignSelf: 'stretch', justifyContent: 'center', gap: 8, marginTop: 12 },
  shareTitle: { fontSize: 16 },
  disabled: { borderColor: AppColors.whiteShade2, backgroundColor: AppColors.whiteShade2 },
  sending: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.blackShade2,
  },
})
