import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ESaveSearchFrequency } from '#/core/enums'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/Button'
import { TextView } from '#/ui/TextView'
import { Touchable } from '#/ui/Touchable'

export type AlertFrequency = ESaveSearchFrequency | 'Never'

const options: AlertFrequency[] = [ESaveSearchFrequency.daily, 'Never']

type Props = {
  defaultFrequency: AlertFrequency
  searchLocationText: string
  onClose: () => void
  onPressSaveSearch: (frequency: AlertFrequency) => void
}

/** Asks how often to send the new homes of a saved search. */
export function SaveSearchModal({
  defaultFrequency,
  searchLocationText,
  onClose,
  onPressSaveSearch,
}: Props) {
  const [chosen, setChosen] = useState(defaultFrequency)
  return (
    <View style={styles.panel}>
      <TextView title={AppStrings.saveSearchDescription} style={styles.question} role="heading" />
      {searchLocationText !== '' && (
        <TextView
          title={searchLocationText}
          containerStyle={styles.placeBox}
          style={styles.place}
        />
      )}
      <TextView title={AppStrings.notificationFrequency} style={styles.label} />
      <View role="radiogroup" aria-label={AppStrings.notificationFrequency}>
        {options.map((option) => (
          <Touchable
            key={option}
            style={styles.option}
            accessibilityRole="radio"
            aria-checked={option === chosen}
            aria-label={option}
            onPress={() => setChosen(option)}
          >
            <View style={[styles.ring, option === chosen && styles.chosenRing]}>
              {option === chosen && <View style={styles.dot} />}
            </View>
            <TextView title={option} style={styles.label} />
          </Touchable>
        ))}
      </View>
      <View style={styles.buttons}>
        <Button
          buttonTitle={AppStrings.cancel}
          buttonTitleStyle={styles.cancelTitle}
          containerStyle={styles.cancel}
          onPress={onClose}
        />
        <Button buttonTitle={AppStrings.update} onPress={() => onPressSaveSearch(chosen)} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'stretch',
    gap: 12,
    marginHorizontal: 24,
    padding: 20,
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  question: { fontFamily: FONT_FAMILY.GOLOS_SWMI_BOLD, fontSize: 18, lineHeight: 24 },
  placeBox: { padding: 12, borderRadius: 8, backgroundColor: AppColors.primaryBackgroundColor },
  place: { fontSize: 14, lineHeight: 20 },
  label: { fontSize: 14, lineHeight: 20 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 40 },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: AppColors.grayShade3,
  },
  chosenRing: { borderColor: AppColors.primary },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: AppColors.primary },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
  cancel: { borderColor: AppColors.transparent, backgroundColor: AppColors.transparent },
  cancelTitle: { color: AppColors.primary },
})
