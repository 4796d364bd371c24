import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import {
  EFrequencyType,
  EToastMsg,
  PostSignUpRepositoryImpl,
  SaveIncomeUseCase,
  useSharedService,
} from '#/core'
import { AccessibleSelect } from '#/ui/controls/AccessibleSelect'
import { AmountField } from './AmountField'
import { FormButtons } from './FormButtons'
import { getChanges, getIncomeBody, getSavedMessage, type Income } from './income-changes'
import { useChange } from './use-change'

type Props = { stored: Income; refreshFinances: () => Promise<void> }

const frequencies = [
  { label: 'Annual', value: EFrequencyType.ANNUAL },
  { label: 'Monthly', value: EFrequencyType.MONTHLY },
  { label: 'Fortnightly', value: EFrequencyType.FORTNIGHTLY },
  { label: 'Weekly', value: EFrequencyType.WEEKLY },
]

/** What the user earns and has put by. */
export function IncomeSection({ stored, refreshFinances }: Props) {
  const { httpService, configService, toasterService } = useSharedService()
  const [saved, setSaved] = useState(stored)
  const [income, setIncome] = useState(stored)
  const { isBusy, send } = useChange(refreshFinances)

  const change = (changed: Partial<Income>) => setIncome({ ...income, ...changed })

  const save = async () => {
    Keyboard.dismiss()
    const repository = new PostSignUpRepositoryImpl(httpService, configService)
    const useCase = new SaveIncomeUseCase(repository, toasterService)
    const outcome = await send({
      request: () => useCase.execute(getIncomeBody(income, saved)),
      done: getSavedMessage(income, saved),
      failed: EToastMsg.failedToSaveIncomeDetails,
      refused: () => EToastMsg.failedToSaveIncomeDetails,
      eventName: '/MyFinances/onPressIncomeSavingsSave',
    })
    if (outcome === 'sent') setSaved(income)
  }

  const cancel = () => {
    Keyboard.dismiss()
    setIncome(saved)
  }

  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <View style={styles.amount}>
          <AmountField
            label="My income (before tax)"
            amount={income.incomeAmount}
            onChange={(incomeAmount) => change({ incomeAmount })}
            maxLength={longestAmount}
            editable={!isBusy}
          />
        </View>
        <View style={styles.frequency}>
          <AccessibleSelect
            aria-label="How often"
            dropDownList={frequencies}
            selectedValue={income.incomeFrequency}
            onValueChange={(incomeFrequency) => change({ incomeFrequency })}
            disabled={isBusy}
            minHeight={48}
            fontSize={14}
          />
        </View>
      </View>
      <AmountField
        label="Total savings"
        amount={income.totalSavingsAmount}
        onChange={(totalSavingsAmount) => change({ totalSavingsAmount })}
        maxLength={longestAmount}
        editable={!isBusy}
      />
      <FormButtons
        isDisabled={!getChanges(income, saved).length}
        isBusy={isBusy}
        onSave={save}
        onCancel={cancel}
      />
    </View>
  )
}

/** That of "$999,999,999". */
const longestAmount = 12

const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  amount: { flex: 1 },
  /** As wide as the amount: "Fortnightly" takes one line. */
  frequency: { flex: 1 },
})
