import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { ImageView } from '#/ui/pictures/ImageView'
import { Loader } from '#/ui/states/Loader'
import { KorText } from '#/ui/text/KorText'

type Props = { heading: string; isBusy: boolean; children: ReactNode }

/** What the steps of the sign-in by e-mail share: the logo, a heading and the fields below. */
export function SignInPage({ heading, isBusy, children }: Props) {
  return (
    <View style={styles.page}>
      {isBusy && <Loader />}
      <KeyboardAwareScrollView
        contentContainerStyle={styles.content}
        // The button below the field stays in view.
        bottomOffset={96}
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <ImageView
          imageSource={{ uri: ConstImages.zoduVodudLogo }}
          size="custom"
          style={styles.logo}
          resizeMode="contain"
          aria-label="Tarnwick"
        />
        <KorText text={heading} style={styles.heading} role="heading" />
        <View style={styles.fields}>{children}</View>
      </KeyboardAwareScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 24 },
  logo: { width: 120, height: 32 },
  heading: {
    marginTop: 24,
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    color: AppColors.blackShade1,
  },
  fields: { alignSelf: 'stretch', gap: 16, padding: 24 },
})
