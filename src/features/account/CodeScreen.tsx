import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { FormField } from '#/ui/FormField'
import { PrimaryButton } from '#/ui/PrimaryButton'
import { signIn } from './session'
import type { SignInRoutes } from './sign-in-routes'

const CODE_LENGTH = 4

export function CodeScreen({ route }: NativeStackScreenProps<SignInRoutes, 'OTP Verify'>) {
  const { email, isKnown } = route.params
  const [code, setCode] = useState('')
  const [firstName, setFirstName] = useState('')
  const [lastName, setLastName] = useState('')
  const [problem, setProblem] = useState('')
  const [isBusy, setIsBusy] = useState(false)

  const isComplete =
    code.length === CODE_LENGTH && (isKnown || (firstName.trim() !== '' && lastName.trim() !== ''))

  const submit = async () => {
    if (!isComplete) return
    setIsBusy(true)
    try {
      const refusal = await signIn({
        email,
        code,
        ...(isKnown ? {} : { firstName: firstName.trim(), lastName: lastName.trim() }),
      })
      setProblem(refusal ?? '')
    } catch {
      setProblem('Something went wrong, please try again!')
    } finally {
      setIsBusy(false)
    }
  }

  return (
    <View style={styles.screen}>
      <Text style={styles.text}>
        We have emailed a verification code to <Text style={styles.email}>{email}</Text>.
      </Text>
      {!isKnown && (
        <>
          <FormField
            label="First name"
            value={firstName}
            onChangeText={setFirstName}
            autoComplete="given-name"
          />
          <FormField
            label="Last name"
            value={lastName}
            onChangeText={setLastName}
            autoComplete="family-name"
          />
        </>
      )}
      <FormField
        label="Verification code"
        value={code}
        onChangeText={(text) => {
          setCode(text.replace(/\D/g, '').slice(0, CODE_LENGTH))
          setProblem('')
        }}
        problem={problem}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        onSubmitEditing={submit}
      />
      <PrimaryButton title="Verify" isBusy={isBusy} isDisabled={!isComplete} onPress={submit} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 20, padding: 24, backgroundColor: AppColors.white },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackColor,
  },
  email: { fontFamily: FONT_FAMILY.SANS_BOLD },
})
