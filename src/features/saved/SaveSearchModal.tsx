import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { ESaveSearchFrequency as SendFrequency } from '#/core/enums'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { RadioGroup } from '#/ui/controls/RadioGroup'
import { ConfirmationModal } from '#/ui/overlays/ConfirmationModal'
import { TextView } from '#/ui/text/TextView'
import { ESaveSearchFrequency } from './alert-frequency'

export type AlertFrequency = SendFrequency | typeof ESaveSearchFrequency.none

const options = Object.values(ESaveSearchFrequency).map((value) => ({
  label: value,
  value,
}))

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
    <ConfirmationModal
      visible
      heading={AppStrings.saveSearchDescription}
      buttonTitle={AppStrings.update}
      onCancel={onClose}
      onConfirm={() => onPressSaveSearch(chosen)}
    >
      {searchLocationText !== '' && (
        <TextView title={searchLocationText} containerStyle={styles.placeBox} style={styles.text} />
      )}
      <TextView title={AppStrings.notificationFrequency} style={styles.text} />
      <RadioGroup
        title={AppStrings.notificationFrequency}
        options={options}
        chosen={chosen}
        onChoose={setChosen}
      />
    </ConfirmationModal>
  )
}

const styles = StyleSheet.create({
  placeBox: { padding: 12, borderRadius: 8, backgroundColor: AppColors.primaryBackgroundColor },
  text: { fontSize: 14, lineHeight: 20 },
})
