import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import { apiConstants } from '#/shell/configuration'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { FormField } from '#/ui/FormField'
import { PrimaryButton } from '#/ui/PrimaryButton'
import { sendCode } from './session'
import type { SignInRoutes } from './sign-in-routes'

const EMAIL = /^[a-zA-Z0-9]+(?:[._-][a-zA-Z0-9]+)*@[a-zA-Z0-9-]+(?:\.[a-zA-Z]{2,3})+$/

export function SignInScreen({ navigation }: NativeStackScreenProps<SignInRoutes, 'Sign In'>) {
  const [email, setEmail] = useState('')
  const [problem, setProblem] = useState('')
  const [isBusy, setIsBusy] = useState(false)

  const submit = async () => {
    if (!EMAIL.test(email.trim())) {
      setProblem('Please enter a valid email address.')
      return
    }
    setIsBusy(true)
    try {
      const answer = await sendCode(email.trim())
      if (answer.success) {
        navigation.navigate('OTP Verify', { email: email.trim(), isKnown: answer.isUserExists })
      } else {
        setProblem(answer.message)
      }
    } catch {
      setProblem('Something went wrong, please try again!')
    } finally {
      setIsBusy(false)
    }
  }

  return (
    <View style={styles.screen}>
      <Image
        source={{ uri: `${apiConstants.cdnPath}/images/tarnwick.png` }}
        style={styles.logo}
        resizeMode="contain"
        accessibilityLabel="Tarnwick"
      />
      <Text style={styles.heading} role="heading">
        Sign in to your account.
      </Text>
      <FormField
        label="Email address"
        value={email}
        onChangeText={(text) => {
          setEmail(text)
          setProblem('')
        }}
        problem={problem}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        onSubmitEditing={submit}
      />
      <PrimaryButton title="Continue with email" isBusy={isBusy} onPress={submit} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', gap: 20, padding: 24 },
  logo: { width: 121, height: 40, alignSelf: 'center' },
  heading: {
    fontFamily: FONT_FAMILY.GOLOS_BOLD,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    color: AppColors.blackShade1,
  },
})
