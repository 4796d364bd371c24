import { type ReactNode, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import {
  DeletePreApprovalUseCase,
  EPreApprovalType,
  EToastMsg,
  PostSignUpRepositoryImpl,
  SavePreApprovalUseCase,
  useSharedService,
} from '#/core'
import type { PreApprovalBody } from '#/core/profile/post-sign-up-repository'
import type { PreApprovalRecord } from '#/core/profile/records'
import type { Maybe } from '#/core/records/api-record'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { refusalText } from '#/shell/refusal'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { NativeModalView } from '#/ui/overlays/NativeModalView'
import { NavigationHeader } from '#/ui/screen/NavigationHeader'
import { KorText } from '#/ui/text/KorText'
import { BorrowingPower } from './BorrowingPower'
import { PreApprovalSection } from './PreApprovalSection'
import { PreApprovalStatusCard } from './PreApprovalStatusCard'
import { useChange } from './use-change'

type Props = { details: Maybe<PreApprovalRecord>; refreshFinances: () => Promise<void> }

const answers = [
  { label: 'Yes', value: EPreApprovalType.approved },
  { label: 'No', value: EPreApprovalType.unapproved },
  { label: 'Prefer not to say', value: EPreApprovalType.undisclosed },
]

/** The user's pre-approval, or the question whether there is one. */
export function PreApproval({ details, refreshFinances }: Props) {
  const { httpService, configService, toasterService } = useSharedService()
  const repository = new PostSignUpRepositoryImpl(httpService, configService)
  const { isBusy, send } = useChange(refreshFinances)
  const stored = {
    amount: details?.preApprovalAmount ? String(details.preApprovalAmount) : '',
    expiryDate: details?.preApprovalExpiryDate ?? '',
  }
  const [answer, setAnswer] = useState(details?.hasPreApproval)
  const [draft, setDraft] = useState(stored)
  const [isUpdating, setIsUpdating] = useState(false)
  const openings = useRef(0)

  // Other values from the server start the form anew, in the sheet too while that is open.
  const source = JSON.stringify(details)
  const [adopted, setAdopted] = useState(source)
  if (source !== adopted) {
    setAdopted(source)
    setAnswer(details?.hasPreApproval)
    setDraft(stored)
    if (details?.hasPreApproval !== EPreApprovalType.approved) setIsUpdating(false)
  }

  const openSheet = () => {
    openings.current += 1
    setIsUpdating(true)
  }

  const save = (body: PreApprovalBody) =>
    new SavePreApprovalUseCase(repository, toasterService).execute(body)

  const saveDraft = async () => {
    Keyboard.dismiss()
    const opening = openings.current
    const outcome = await send({
      request: () =>
        save({
          hasPreApproval: EPreApprovalType.approved,
          ...(draft.amount && { preApprovalAmount: Number(draft.amount) }),
          ...(draft.expiryDate && { preApprovalExpiryDate: draft.expiryDate }),
        }),
      done: EToastMsg.preapprovalSaved,
      failed: EToastMsg.preapprovalFailedToSave,
      eventName: '/MyFinances/savePreApproval',
    })
    // The user may have closed the sheet meanwhile, and opened it again.
    if (outcome === 'sent' && opening === openings.current) setIsUpdating(false)
  }

  /** A pre-approval has details, which are saved with it; the other answers are saved at once. */
  const choose = async (value: EPreApprovalType) => {
    setAnswer(value)
    if (value === EPreApprovalType.approved) return
    const outcome = await send({
      request: () => save({ hasPreApproval: value }),
      done: EToastMsg.preapprovalSaved,
      failed: 'Failed to update pre-approval status',
      refused: (refusal) => refusalText(refusal, 'Failed to update preapproval details'),
      eventName: '/MyFinances/onPressSelectedOption',
    })
    if (outcome !== 'sent') setAnswer(answer)
  }

  const remove = () =>
    send({
      request: () =>
        new DeletePreApprovalUseCase(repository, toasterService).execute({ id: details?.id ?? 0 }),
      done: EToastMsg.preapprovalDeleted,
      failed: EToastMsg.preapprovalFailedToDelete,
      eventName: '/MyFinances/onPressDeletePreApproval',
    })

  const isStored = Boolean(stored.amount || stored.expiryDate)
  const isSame = draft.amount === stored.amount && draft.expiryDate === stored.expiryDate
  const form = (
    <PreApprovalSection
      draft={draft}
      onChange={setDraft}
      isDisabled={isStored && isSame}
      isBusy={isBusy}
      onSave={saveDraft}
      onCancel={() => setDraft(stored)}
    />
  )

  if (details?.hasPreApproval === EPreApprovalType.approved) {
    return (
      <>
        <PreApprovalStatusCard
          {...stored}
          preApprovalStatus={details.preApprovalStatus ?? ''}
          onPressUpdate={openSheet}
          onPressDelete={remove}
          isBusy={isBusy}
        />
        <UpdateSheet isOpen={isUpdating} onClose={() => setIsUpdating(false)}>
          {form}
        </UpdateSheet>
      </>
    )
  }

  return (
    <View style={styles.block}>
      <View style={styles.question}>
        <KorText text={AppStrings.doYouHavePreApproval} style={styles.title} role="heading" />
        <KorText text={AppStrings.doYouHavePreApprovalDescription} style={styles.text} />
      </View>
      <View style={styles.answers} role="radiogroup">
        {answers.map(({ label, value }) => (
          <OptionButton
            key={value}
            label={label}
            isSelected={value === answer}
            isDisabled={isBusy}
            onPress={() => choose(value)}
          />
        ))}
      </View>
      {answer === EPreApprovalType.approved && form}
      {answer === EPreApprovalType.unapproved && <BorrowingPower />}
    </View>
  )
}

type OptionProps = {
  label: string
  isSelected: boolean
  isDisabled: boolean
  onPress: () => void
}

const OptionButton = ({ label, isSelected, isDisabled, onPress }: OptionProps) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isSelected}
    disabled={isDisabled}
    activeOpacity={0.9}
    style={[styles.option, isSelected && styles.selectedOption]}
    onPress={onPress}
  >
    <KorText text={label} style={[styles.optionText, isSelected && styles.selectedText]} />
  </Touchable>
)

type SheetProps = { isOpen: boolean; onClose: () => void; children: ReactNode }

const UpdateSheet = ({ isOpen, onClose, children }: SheetProps) => (
  <NativeModalView
    visible={isOpen}
    onRequestClose={onClose}
    presentationStyle="fullScreen"
    animationType="slide"
    backdropColor={AppColors.white}
    backdropOpacity={1}
    closeOnBackdropPress={false}
  >
    <View style={styles.sheet}>
      <NavigationHeader
        title={AppStrings.NavigateToBackText}
        shouldNavigate={false}
        onBackPress={onClose}
      />
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        bottomOffset={40}
        contentContainerStyle={styles.sheetContent}
      >
        {children}
      </KeyboardAwareScrollView>
    </View>
  </NativeModalView>
)

const styles = StyleSheet.create({
  block: { gap: 16 },
  question: { gap: 4 },
  title: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackColor,
  },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.grayShade13 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  option: {
    paddingHorizontal: 20,
    paddingVertical: 11,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: AppColors.grayShade3,
    backgroundColor: AppColors.white,
  },
  selectedOption: { borderColor: AppColors.primary, backgroundColor: AppColors.primary },
  optionText: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.grayShade7,
  },
  selectedText: { color: AppColors.white },
  sheet: { flex: 1, alignSelf: 'stretch' },
  sheetContent: { padding: 16, paddingBottom: 40 },
})
