import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSharedService } from '#/core'
import { logError } from '#/shell/error-log'
import { isRefusal, refusalText } from '#/shell/refusal'
import { useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { ChoiceChips } from '#/ui/controls/ChoiceChips'
import { NativeModalView } from '#/ui/overlays/NativeModalView'
import { Icon } from '#/ui/pictures/Icon'
import { DividerView } from '#/ui/sections/DividerView'
import { KorText } from '#/ui/text/KorText'
import { SubTitle } from '#/ui/text/SubTitle'
import {
  getDetectedState,
  type PostSignUpStep,
  saveGoals,
  saveState,
  skipGoals,
  skipState,
} from './post-sign-up'

type Props = {
  visible: boolean
  steps: readonly PostSignUpStep[]
  onPressClose: () => void
  /** Told the goals that were saved; the list before them is always empty. */
  onComplete: (none: string[], goals: string[]) => void
}

/** Asks a new user for a state and goals, each of which can be skipped. */
export const PostSignUpModal = ({ visible, ...props }: Props) =>
  visible && props.steps.length ? <OpenQuestions {...props} /> : null

/** Inside the modal, which covers the app's own toasts. */
const warn = (message: string) => handleToast(message, false, false, true)

/** Two presses within this time count as one. */
const PRESS_GUARD_MS = 1000

function OpenQuestions({ steps, onPressClose, onComplete }: Omit<Props, 'visible'>) {
  const services = useSharedService()
  const { detectedUserCountry, detectedUserState } = useAppSelector((state) => state.login.profile)
  const [index, setIndex] = useState(0)
  const [chosen, setChosen] = useState(() =>
    getDetectedState(detectedUserCountry, detectedUserState),
  )
  const [isStateSaved, setIsStateSaved] = useState(false)
  const lastPress = useRef(0)
  const stepsDone = useRef(0)

  const step = steps[index]
  if (!step) return null
  const { items, config } = step
  const isFirst = index === 0

  const choose = (code: string) => {
    if (!config.allowMultiple) return setChosen([code])
    setChosen(chosen.includes(code) ? chosen.filter((one) => one !== code) : [...chosen, code])
  }

  const goOn = () => {
    stepsDone.current = index + 1
    setIndex(Math.min(index + 1, steps.length - 1))
    setChosen([])
  }

  const finish = (goals: string[]) => {
    stepsDone.current = index + 1
    onComplete([], goals)
    onPressClose()
  }

  const save = async () => {
    const answer = await (isFirst ? saveState : saveGoals)(services, chosen)
    if (isFirst && !isRefusal(answer)) setIsStateSaved(true)
    // Another press has ended the step meanwhile.
    if (stepsDone.current > index) return
    if (isRefusal(answer)) return warn(refusalText(answer, AppStrings.somethingWrong))
    if (isFirst) return goOn()
    handleToast(AppStrings.signUpWithPreferences)
    finish(chosen)
  }

  const skip = () => {
    if (isFirst) {
      skipState(services)
      return goOn()
    }
    skipGoals(services)
    if (isStateSaved) handleToast(AppStrings.signUpWithPreferences)
    finish([])
  }

  const onPress = async (handler: () => unknown, eventName: string) => {
    if (Date.now() - lastPress.current < PRESS_GUARD_MS) return
    lastPress.current = Date.now()
    try {
      await handler()
    } catch (error) {
      logError({ error, eventName })
      warn(AppStrings.somethingWrong)
    }
  }

  const close = () => {
    if (isStateSaved) handleToast(AppStrings.signUpWithPreferences)
    onPressClose()
  }

  const saveEvent = `/PostSignUpModal/${isFirst ? 'handleLocationSave' : 'handleGoalSave'}`

  return (
    <NativeModalView visible isSafeArea onRequestClose={onPressClose}>
      <View style={styles.panel}>
        <View style={styles.top}>
          <KorText text={config.stepIndicator} style={styles.indicator} />
          <Icon
            iconName={iconConstants.closeIcon}
            size={20}
            isDisabled={false}
            onPress={close}
            aria-label="Close"
          />
        </View>
        <DividerView containerStyle={styles.divider} />
        <ScrollView bounces={false} style={styles.body} contentContainerStyle={styles.content}>
          <Icon
            iconName={iconConstants.halvoWithOutCom}
            size={130}
            color={AppColors.primary}
            containerStyle={styles.logo}
          />
          <SubTitle title={config.title} style={styles.title} />
          <KorText text={config.subtitle} style={styles.subtitle} />
          <ChoiceChips
            items={items}
            chosen={chosen}
            allowMultiple={config.allowMultiple}
            onPress={choose}
            isCentred
          />
        </ScrollView>
        <View style={styles.buttons}>
          <Button
            buttonTitle={config.skipButton}
            containerStyle={styles.skip}
            buttonTitleStyle={styles.skipText}
            onPress={() => onPress(skip, '/PostSignUpModal/onPressSkip')}
          />
          <Button
            buttonTitle={config.saveButton}
            isDisabled={!chosen.length}
            containerStyle={[styles.save, !chosen.length && styles.disabledSave]}
            buttonTitleStyle={!chosen.length && styles.disabledText}
            onPress={() => onPress(save, saveEvent)}
          />
        </View>
      </View>
    </NativeModalView>
  )
}

const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    alignSelf: 'stretch',
    margin: 16,
    borderRadius: 16,
    backgroundColor: AppColors.white,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  indicator: { fontSize: 14, color: AppColors.subTitleGray },
  divider: { marginVertical: 0 },
  body: { flexGrow: 0 },
  content: { alignItems: 'center', padding: 16, gap: 12 },
  // The drawing fills the middle of its square only.
  logo: { marginVertical: -36 },
  title: { fontSize: 20, lineHeight: 28, textAlign: 'center' },
  subtitle: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: AppColors.subTitleGray },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  skip: { borderColor: AppColors.transparent, backgroundColor: AppColors.transparent },
  skipText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.primary },
  save: { paddingHorizontal: 20 },
  disabledSave: { borderColor: AppColors.grayShade1, backgroundColor: AppColors.grayShade1 },
  disabledText: { color: AppColors.subTitleGray },
})
