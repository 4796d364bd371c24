import { StyleSheet, Text } from 'react-native'
import type { StepperDetails, StepTarget } from '#/core/profile/stepper-progress'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type Props = { stepperDetails: StepperDetails; onPressLink: (target: StepTarget) => void }

/** How far the profile is filled in, with the way to what is missing. */
export function StepProgression({ stepperDetails, onPressLink }: Props) {
  const { title, link, navigateTo } = stepperDetails
  if (!title) return null
  return (
    <Touchable
      style={styles.row}
      accessibilityRole={navigateTo ? 'link' : 'text'}
      disabled={!navigateTo}
      onPress={() => navigateTo && onPressLink(navigateTo)}
    >
      <Icon iconName={iconConstants.checkCircle} size={20} color={AppColors.primary} />
      <TextView
        title={
          <>
            {title}
            <Text style={styles.link}>{link}</Text>
          </>
        }
        containerStyle={styles.sentence}
        style={styles.text}
      />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: AppColors.white,
  },
  sentence: { flex: 1 },
  text: { fontSize: 14, lineHeight: 20 },
  link: { fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.primary },
})
