import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import {
  PostSignUpRepositoryImpl,
  SaveSituationGoalsUseCase,
  SaveStateLocationUseCase,
  UpdateProfileUseCase,
  useSharedService,
} from '#/core'
import type { ApiResult, ProfileRecord } from '#/core/profile/records'
import { myProfileSubmitEvent } from '#/features/account/account-analytics'
import {
  getGoals,
  getLocationBody,
  getSituations,
  getStateCode,
} from '#/features/account/search-preferences'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { AppColors } from '#/theme/colors'
import {
  GOAL_SELECTION_ITEMS,
  LOCATION_SELECTION_ITEMS,
  PHONE_NUMBER_CONFIG,
} from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { ChoiceChips } from '#/ui/controls/ChoiceChips'
import { formatPhoneNumber } from '#/ui/display/common-helpers'
import { DividerView } from '#/ui/sections/DividerView'
import { KorText } from '#/ui/text/KorText'
import { FormButtons } from './FormButtons'
import { ProfileField } from './ProfileField'
import {
  changePhone,
  getDetails,
  getProblems,
  getProfileBody,
  isChanged,
  longestName,
  type ProfileDetails,
} from './profile-details'
import { useChange } from './use-change'

type Props = {
  profileData: ProfileRecord
  /** Reads the profile again; never fails. */
  refreshProfile: () => Promise<void>
}

/** Who the user is, where they live and what they want to do. */
export const MyProfileForm = (props: Props) => (
  <KeyboardAwareScrollView
    style={styles.page}
    contentContainerStyle={styles.content}
    bottomOffset={24}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
  >
    {/* Other details from the server start the form anew; the same ones leave it as it is. */}
    <PersonalDetails key={JSON.stringify(getDetails(props.profileData))} {...props} />
    <DividerView containerStyle={styles.divider} />
    <LocationChoice {...props} />
    <DividerView containerStyle={styles.divider} />
    <GoalChoice {...props} />
  </KeyboardAwareScrollView>
)

function PersonalDetails({ profileData, refreshProfile }: Props) {
  const { httpService, configService, toasterService } = useSharedService()
  const [saved, setSaved] = useState(() => getDetails(profileData))
  const [details, setDetails] = useState(saved)
  const [isChecked, setIsChecked] = useState(false)
  const [isPhoneFocused, setIsPhoneFocused] = useState(false)
  const { isBusy, send } = useChange(refreshProfile)
  const problems = isChecked ? getProblems(details) : undefined

  // Autofill changes several fields at once.
  const change = (changed: Partial<ProfileDetails>) =>
    setDetails((last) => ({ ...last, ...changed }))

  const save = async () => {
    Keyboard.dismiss()
    setIsChecked(true)
    if (getProblems(details)) return
    const repository = new PostSignUpRepositoryImpl(httpService, configService)
    const useCase = new UpdateProfileUseCase(repository, toasterService)
    const body = getProfileBody(details)
    const outcome = await send({
      request: () => useCase.execute(body),
      done: AppStrings.userProfilesuccessfull,
      failed: 'Failed to update profile',
      eventName: '/MyProfileForm/updateProfile',
    })
    if (outcome === 'failed') return
    if (outcome === 'sent') {
      setSaved({ ...details, firstName: body.firstName, lastName: body.lastName ?? '' })
    }
    // The tracker counts the attempt, refused or not.
    myProfileSubmitEvent({
      fullName: `${body.firstName} ${body.lastName}`,
      email: profileData.email ?? undefined,
    })
  }

  const cancel = () => {
    Keyboard.dismiss()
    setDetails(saved)
    setIsChecked(false)
  }

  return (
    <View style={styles.section}>
      <ProfileField
        label={AppStrings.firstName}
        isRequired
        value={details.firstName}
        editable={!isBusy}
        onChangeText={(firstName) => change({ firstName })}
        maxLength={longestName}
        autoComplete="given-name"
        problem={problems?.firstName}
      />
      <ProfileField
        label={AppStrings.lastName}
        isRequired
        value={details.lastName}
        editable={!isBusy}
        onChangeText={(lastName) => change({ lastName })}
        maxLength={longestName}
        autoComplete="family-name"
        problem={problems?.lastName}
      />
      <ProfileField label={AppStrings.email} value={profileData.email ?? ''} editable={false} />
      <ProfileField
        label={AppStrings.mobile}
        value={isPhoneFocused ? details.phone : formatPhone(details.phone)}
        onChangeText={(text) => change({ phone: changePhone(text, details.phone) })}
        editable={!isBusy}
        onFocus={() => setIsPhoneFocused(true)}
        onBlur={() => setIsPhoneFocused(false)}
        maxLength={PHONE_NUMBER_CONFIG.MAX_LENGTH + PHONE_NUMBER_CONFIG.ROOM_FOR_BLANKS}
        keyboardType={AppStrings.keyboardTypePhone}
        autoComplete="tel"
        returnKeyType="done"
        problem={problems?.phone}
      />
      <FormButtons
        isDisabled={!isChanged(details, saved)}
        isBusy={isBusy}
        onSave={save}
        onCancel={cancel}
      />
    </View>
  )
}

/** Leaves alone what the layout would drop: the sign before a country's code, or a letter. */
const formatPhone = (phone: string) => (/\D/.test(phone) ? phone : formatPhoneNumber(phone))

function LocationChoice({ profileData, refreshProfile }: Props) {
  const { httpService, configService, toasterService } = useSharedService()
  const state = useSavedChoice({
    profileData,
    getStored: getStateCode,
    save: ([code]) =>
      new SaveStateLocationUseCase(
        new PostSignUpRepositoryImpl(httpService, configService),
        toasterService,
      ).execute(getLocationBody(code)),
    done: 'Location updated successfully!',
    failed: 'Failed to update location',
    eventName: '/MyProfileForm/handleLocationSelect',
    refreshProfile,
  })
  return (
    <View style={styles.section}>
      <Question
        title={AppStrings.locationSelectionModalTitle}
        text={AppStrings.locationSelectionModalSubtitle}
      />
      <ChoiceChips
        items={LOCATION_SELECTION_ITEMS}
        chosen={state.chosen}
        allowMultiple={false}
        isDisabled={state.isBusy}
        onPress={(code) => state.choose(state.chosen.includes(code) ? [] : [code])}
      />
    </View>
  )
}

function GoalChoice({ profileData, refreshProfile }: Props) {
  const { httpService, configService, toasterService } = useSharedService()
  const goals = useSavedChoice({
    profileData,
    getStored: getGoals,
    save: (codes) =>
      new SaveSituationGoalsUseCase(
        new PostSignUpRepositoryImpl(httpService, configService),
        toasterService,
      ).execute({ situations: getSituations(codes) }),
    done: 'Goals updated successfully!',
    failed: 'Failed to update goals',
    eventName: '/MyProfileForm/handleGoalToggle',
    refreshProfile,
  })
  const { chosen } = goals
  return (
    <View style={styles.section}>
      <Question
        title={AppStrings.goalsSelectionModalTitle}
        text={AppStrings.goalsSelectionModalSubtitle}
      />
      <ChoiceChips
        items={GOAL_SELECTION_ITEMS}
        chosen={chosen}
        allowMultiple
        isDisabled={goals.isBusy}
        onPress={(code) =>
          goals.choose(
            chosen.includes(code) ? chosen.filter((one) => one !== code) : [...chosen, code],
          )
        }
      />
    </View>
  )
}

type SavedChoice = Props & {
  getStored: (profile: ProfileRecord) => string[]
  save: (codes: readonly string[]) => Promise<ApiResult>
  done: string
  failed: string
  eventName: string
}

/** A choice that shows and is saved at once, and is taken back if the server refuses it. */
function useSavedChoice({ profileData, refreshProfile, getStored, save, ...texts }: SavedChoice) {
  const [adopted, setAdopted] = useState(profileData)
  const [chosen, setChosen] = useState(() => getStored(profileData))
  const { isBusy, send } = useChange(refreshProfile)

  // What comes while a choice is on its way may not know of it yet.
  if (profileData !== adopted && !isBusy) {
    setAdopted(profileData)
    setChosen(getStored(profileData))
  }

  const choose = async (codes: string[]) => {
    setChosen(codes)
    if ((await send({ request: () => save(codes), ...texts })) !== 'sent') setChosen(chosen)
  }

  return { chosen, isBusy, choose }
}

const Question = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.question}>
    <KorText text={title} style={styles.title} role="heading" />
    <KorText text={text} style={styles.text} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: { padding: 16, paddingBottom: 40 },
  section: { gap: 16 },
  divider: { marginVertical: 24 },
  question: { gap: 4 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 18,
    lineHeight: 24,
    color: AppColors.blackColor,
  },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.grayShade13 },
})
