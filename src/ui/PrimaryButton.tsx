import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'

type Props = { title: string; isBusy?: boolean; isDisabled?: boolean; onPress: () => void }

export function PrimaryButton({ title, isBusy = false, isDisabled = false, onPress }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={title}
      aria-busy={isBusy}
      disabled={isBusy || isDisabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, (pressed || isDisabled) && styles.faded]}
    >
      {isBusy ? (
        <ActivityIndicator color={AppColors.white} />
      ) : (
        <Text style={styles.title}>{title}</Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: AppColors.primary,
  },
  faded: { opacity: 0.5 },
  title: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 16, color: AppColors.white },
})
